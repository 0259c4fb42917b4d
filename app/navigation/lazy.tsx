import { type FunctionComponent, useEffect, useState } from 'react';
import { Loading } from '../components/basics/Loading';

/** A screen that is fetched when it is first needed. */
export interface LazyScreen<Props = object> {
  Screen?: FunctionComponent<Props>;
  fetch(): Promise<void>;
}

export function lazy<Props = object>(
  load: () => Promise<{ default: FunctionComponent<Props> }>,
): LazyScreen<Props> {
  let loading: Promise<void> | undefined;
  async function start() {
    try {
      lazyScreen.Screen = (await load()).default;
    } finally {
      loading = undefined; // what failed is tried again
    }
  }
  const lazyScreen: LazyScreen<Props> = {
    fetch() {
      loading ??= start();
      return loading;
    },
  };
  return lazyScreen;
}

/**
 * Draws a screen as soon as it is there, where React's own lazy components would keep it back for a
 * third of a second.
 */
export function Lazily<Props extends object>({
  screen: { Screen, fetch },
  ...props
}: Props & { screen: LazyScreen<Props> }) {
  const [tries, setTries] = useState(0);
  useEffect(() => {
    const draw = () => setTries(tries + 1);
    if (!Screen) fetch().then(draw, () => setTimeout(draw, 1000 * tries));
  }, [Screen, fetch, tries]);
  return Screen ? <Screen {...(props as unknown as Props)} /> : <Loading active />;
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
