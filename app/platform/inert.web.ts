import type { inert as phone } from './inert';

/** What the keyboard was on last: a button may have been disabled since, to wait for its work. */
let last: HTMLElement | undefined;
globalThis.addEventListener?.('focusin', ({ target }) => {
  last = target as HTMLElement;
});
/** Where the keyboard goes on when a view is uncovered. */
const left = new WeakMap<HTMLElement, HTMLElement | undefined>();

export const inert: typeof phone = (isCovered) => ({
  'aria-hidden': isCovered,
  ref(view) {
    const element = view as unknown as HTMLElement | null;
    if (!element || element.inert === isCovered) return;
    element.inert = isCovered;
    if (isCovered) left.set(element, last);
    else left.get(element)?.focus({ preventScroll: true });
  },
});
