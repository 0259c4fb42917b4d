import { useRef } from 'react';

/** Lets a press through unless another came less than half a second before it. */
export function usePressGuard<Given extends unknown[]>(onPress?: (...given: Given) => void) {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return (...given: Given) => {
    const now = performance.now();
    const isFirst = now - last.current >= 500;
    last.current = now;
    if (isFirst) onPress?.(...given);
  };
}
