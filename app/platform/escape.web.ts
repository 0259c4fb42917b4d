import type { onEscape as phone } from './escape';

const listeners: (() => void)[] = [];
globalThis.addEventListener?.('keydown', ({ key }) => key === 'Escape' && listeners.at(-1)?.());

/** As on a phone, only the newest hears it: what lies on top. */
export const onEscape: typeof phone = (listener) => {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};
