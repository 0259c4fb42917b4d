import type { onEscape as phone } from './escape';

export const onEscape: typeof phone = (listener) => {
  const press = ({ key }: KeyboardEvent) => key === 'Escape' && listener();
  globalThis.addEventListener?.('keydown', press);
  return () => globalThis.removeEventListener?.('keydown', press);
};
