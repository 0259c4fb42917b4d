import { type Fields, numberOf, textOf } from './http';

/** What tests have the back-end answer instead of the truth. */
interface Planned {
  method: string;
  /** `*` stands for any part between two slashes. */
  path: RegExp;
  status?: number;
  body?: unknown;
  delay: number;
  times: number;
}

/** The answers planned by `POST /_test/next`, each for the next call or calls that it fits. */
export class Switches {
  private planned: Planned[] = [];

  plan(fields: Fields) {
    const { method, path, status, body, delay, times } = fields;
    const escaped = textOf(path).replace(/[.+?^${}()|[\]\\]/g, '\\$&');
    this.planned.push({
      method: textOf(method).toUpperCase(),
      path: new RegExp(`^${escaped.replaceAll('*', '[^/]+')}$`),
      // Without a status the true answer comes, only later; a body alone comes with a 200.
      status: status === undefined && body === undefined ? undefined : numberOf(status, 200),
      body,
      delay: numberOf(delay),
      times: numberOf(times, 1),
    });
  }
  take(method: string, path: string): Planned | undefined {
    const found = this.planned.find(
      (one) => (!one.method || one.method === method) && one.path.test(path),
    );
    if (found) found.times -= 1;
    this.planned = this.planned.filter(({ times }) => times > 0);
    return found;
  }
  clear() {
    this.planned = [];
  }
}
