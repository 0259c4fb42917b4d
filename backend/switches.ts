import { type Fields, isOn, numberOf, textOf } from './http';

/** What tests have the back-end answer instead of the truth. */
interface Planned {
  method: string;
  /** `*` stands for any part between two slashes. */
  path: RegExp;
  status?: number;
  body?: unknown;
  /** The back-end does what it is asked for first: only its answer gets lost or spoiled. */
  isDone: boolean;
  delay: number;
  times: number;
}

/** The answers planned by `POST /_test/next`, each for the next call or calls that it fits. */
export class Switches {
  private planned: Planned[] = [];
  private unused = new Map<Planned, string>();

  plan(fields: Fields) {
    const { method, path, status, body, isDone, delay, times } = fields;
    const escaped = textOf(path).replace(/[.+?^${}()|[\]\\]/g, '\\$&');
    // Without a status or body the true answer comes, only later, or gets lost.
    const usual = isOn(isDone) ? 0 : undefined;
    const plan = {
      method: textOf(method).toUpperCase(),
      path: new RegExp(`^${escaped.replaceAll('*', '[^/]+')}$`),
      status: status === undefined && body === undefined ? usual : numberOf(status, 200),
      body,
      isDone: isOn(isDone),
      delay: numberOf(delay),
      times: numberOf(times, 1),
    };
    this.planned.push(plan);
    this.unused.set(plan, textOf(path));
  }
  take(method: string, path: string): Planned | undefined {
    const found = this.planned.find(
      (one) => (!one.method || one.method === method) && one.path.test(path),
    );
    if (!found) return;
    found.times -= 1;
    this.unused.delete(found);
    this.planned = this.planned.filter(({ times }) => times > 0);
    return found;
  }
  /** The paths that no call has fitted: a test that plans such an answer tries something else. */
  unusedPaths = () => [...this.unused.values()];
  clear() {
    this.planned = [];
    this.unused.clear();
  }
}
