import { useEffect, useEffectEvent } from 'react';
import { onEscape } from '../../platform/escape';

/** Android's back button, or a browser's escape key, closes what is open over the screen. */
export function useEscape(isOpen: boolean, close: () => void) {
  const leave = useEffectEvent(close);
  useEffect(() => (isOpen ? onEscape(() => leave()) : undefined), [isOpen]);
}
