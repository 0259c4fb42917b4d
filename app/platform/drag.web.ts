import type { dropClick as phone } from './drag';

/** A browser makes a click of the end of a drag: it must not press what was dragged. */
export const dropClick: typeof phone = () => {
  const drop = (click: Event) => click.stopPropagation();
  globalThis.addEventListener?.('click', drop, true);
  setTimeout(() => globalThis.removeEventListener?.('click', drop, true));
};
