import { useRef } from 'react';

/** For the end of a list, which is reached many times over: `load` runs once in `pause` ms. */
export function useNextPage(load: () => void, pause = 1500) {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    if (now - last.current < pause) return;
    last.current = now;
    load();
  };
}
