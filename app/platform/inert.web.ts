import type { inert as phone } from './inert';

/** Where the keyboard was when a view was covered; it goes on from there. */
const left = new WeakMap<HTMLElement, Element | null>();

export const inert: typeof phone = (isCovered) => (view) => {
  const element = view as unknown as HTMLElement | null;
  if (!element || element.inert === isCovered) return;
  if (isCovered) left.set(element, document.activeElement);
  element.inert = isCovered;
  if (!isCovered) (left.get(element) as HTMLElement | undefined)?.focus({ preventScroll: true });
};
