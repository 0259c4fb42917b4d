import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { onEscape } from '../../platform/escape';

/** False for a screen that another one covers: what is open there waits with it. */
export const SightContext = createContext(true);

/**
 * Android's back button, or a browser's escape key, closes what is open over the screen, or takes
 * its steps back.
 */
export function useEscape(isOpen: boolean, close: () => void) {
  const leave = useEffectEvent(close);
  const isHeard = useContext(SightContext) && isOpen;
  useEffect(() => (isHeard ? onEscape(() => leave()) : undefined), [isHeard]);
}
