import type { onEscape as phone } from './escape';

const listeners: (() => void)[] = [];

/** As on a phone, only the newest listener hears it: what lies on top. False when there is none. */
export function pressEscape() {
  const top = listeners.at(-1);
  top?.();
  return top !== undefined;
}
globalThis.addEventListener?.('keydown', ({ key }) => key === 'Escape' && pressEscape());

export const onEscape: typeof phone = (listener) => {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};
