import { type ComponentType, lazy as reactLazy } from 'react';

interface Module {
  default: ComponentType;
}

/** As React's own, but a screen that was fetched before is drawn at once, not a moment later. */
export function lazy(load: () => Promise<Module>) {
  let fetched: Module | undefined;
  const fetch = async () => {
    fetched = await load();
    return fetched;
  };
  const now = { then: (draw: (module?: Module) => void) => draw(fetched) } as Promise<Module>;
  return Object.assign(
    reactLazy(() => (fetched ? now : fetch())),
    { fetch },
  );
}
/** The screens that are there, by the routes that show them. */
export type LazyScreen = ReturnType<typeof lazy>;

/** Fetches screens one after the other, with time for touches in between. Gives what ends it. */
export function fetchAhead(screens: LazyScreen[]) {
  const waiting = [...screens];
  let timer = setTimeout(next, 1000);
  async function next() {
    // One that fails is fetched again when it opens.
    await waiting.shift()?.fetch().catch(() => undefined);
    if (waiting.length > 0) timer = setTimeout(next, 50);
  }
  return () => {
    waiting.length = 0;
    clearTimeout(timer);
  };
}
