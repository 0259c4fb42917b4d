import { useEffect, useRef } from 'react';

/**
 * For the end of a list: `load` runs at most once in `pause` ms. A list tells only once that its end
 * is reached, so what comes too early waits.
 */
export function useNextPage(load: () => void, pause = 1500) {
  const newest = useRef(load);
  const last = useRef(Number.NEGATIVE_INFINITY);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    newest.current = load;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  function run() {
    last.current = performance.now();
    newest.current();
  }
  return () => {
    clearTimeout(timer.current);
    const wait = last.current + pause - performance.now();
    if (wait > 0) timer.current = setTimeout(run, wait);
    else run();
  };
}
