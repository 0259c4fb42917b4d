import { type ComponentType, use } from 'react';

/** A screen that is fetched when it is first needed. */
export interface LazyScreen {
  Screen?: ComponentType;
  fetch(): Promise<void>;
}

export function lazy(load: () => Promise<{ default: ComponentType }>): LazyScreen {
  let loading: Promise<void> | undefined;
  async function start() {
    try {
      lazyScreen.Screen = (await load()).default;
    } finally {
      loading = undefined; // what failed is tried again
    }
  }
  const lazyScreen: LazyScreen = {
    fetch() {
      loading ??= start();
      return loading;
    },
  };
  return lazyScreen;
}

/** Unlike React's own lazy components, a screen that is there is drawn at once. */
export function Lazily({ screen }: { screen: LazyScreen }) {
  if (!screen.Screen) use(screen.fetch());
  return screen.Screen && <screen.Screen />;
}

/** Fetches screens one after the other, with time for touches in between. Gives what ends it. */
export function fetchAhead(screens: LazyScreen[]) {
  const waiting = [...screens];
  let timer = setTimeout(next, 1000);
  async function next() {
    // One that fails is fetched again when it opens.
    await waiting
      .shift()
      ?.fetch()
      .catch(() => undefined);
    if (waiting.length > 0) timer = setTimeout(next, 50);
  }
  return () => {
    waiting.length = 0;
    clearTimeout(timer);
  };
}
