import { useEffect, useEffectEvent } from 'react';

/** Runs `begin` once, as the screen opens, whether it is in sight or not. */
export function useStart(begin: () => unknown) {
  const start = useEffectEvent(begin);
  useEffect(() => void start(), []);
}
