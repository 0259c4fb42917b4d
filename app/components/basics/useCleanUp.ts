import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

/** Of a slice's actions, the one that takes it back to its beginning. */
export type Clean = (() => UnknownAction) & { type: string };

/** How many screens use what each of these takes away. */
const users = new Map<string, number>();

/**
 * Takes away what a screen has loaded, once it has closed: `useCleanUp(groups.clean)`. While it
 * slides out, another of its kind may be open already, and what is there now belongs to that one.
 */
export function useCleanUp(clean: Clean, isNeeded = () => false) {
  const dispatch = useDispatch();
  const { type } = clean;
  const leave = useEffectEvent(() => isNeeded() || dispatch(clean()));
  useEffect(() => {
    users.set(type, (users.get(type) ?? 0) + 1);
    return () => {
      const others = (users.get(type) ?? 1) - 1;
      users.set(type, others);
      if (!others) leave();
    };
  }, [type]);
}
