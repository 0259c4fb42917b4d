import { useEffect, useState } from 'react';

/** As long as the two touches of a double tap may lie apart, in milliseconds. */
export const doubleTap = 300;

/**
 * False at first: what comes up under the finger isn't meant by the second touch of a double tap.
 * Until then, `pointerEvents` should be "box-only".
 */
export function useSettled() {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setSettled, doubleTap, true);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}
