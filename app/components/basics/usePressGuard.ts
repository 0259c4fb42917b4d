import { useRef } from 'react';

/** Lets a press through unless another came less than `rest` ms before it. */
export function usePressGuard<Given extends unknown[]>(
  onPress?: (...given: Given) => void,
  rest = 500,
) {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return (...given: Given) => {
    const now = performance.now();
    const isFirst = now - last.current >= rest;
    last.current = now;
    if (isFirst) onPress?.(...given);
  };
}
