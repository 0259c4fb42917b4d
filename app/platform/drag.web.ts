import type { dropClick as phoneDrop, scrollByMouse as phoneScroll } from './drag';

/** A browser makes a click of the end of a drag: it must not press what was dragged. */
export const dropClick: typeof phoneDrop = () => {
  const drop = (click: Event) => click.stopPropagation();
  globalThis.addEventListener?.('click', drop, true);
  setTimeout(() => globalThis.removeEventListener?.('click', drop, true));
};

/** What scrolls sideways around an element. */
function scrollerOf(element: Element | null): HTMLElement | undefined {
  if (!element || element.matches('input, textarea')) return undefined;
  const isWide = element.scrollWidth > element.clientWidth;
  return isWide && getComputedStyle(element).overflowX === 'auto'
    ? (element as HTMLElement)
    : scrollerOf(element.parentElement);
}

function drag(list: HTMLElement, from: number) {
  const start = list.scrollLeft;
  const hasPages = getComputedStyle(list).scrollSnapType !== 'none';
  const end = new AbortController();
  const options = { capture: true, signal: end.signal };
  let way = 0;
  const move = (event: PointerEvent) => {
    if (!way && Math.abs(from - event.clientX) < 5) return;
    way = from - event.clientX;
    list.style.scrollSnapType = 'none';
    list.scrollLeft = start + way;
    // What the list lies in is not to follow.
    event.stopPropagation();
  };
  const release = () => {
    end.abort();
    if (!way) return;
    dropClick();
    if (!hasPages) return;
    const page = Math.round((start + 2 * way) / list.clientWidth);
    list.scrollBy({ left: page * list.clientWidth - list.scrollLeft, behavior: 'smooth' });
    setTimeout(() => list.style.removeProperty('scroll-snap-type'), 500);
  };
  addEventListener('pointermove', move, options);
  addEventListener('pointerup', release, options);
}

export const scrollByMouse: typeof phoneScroll = () =>
  globalThis.addEventListener?.('pointerdown', ({ pointerType, target, clientX }) => {
    const list = pointerType === 'mouse' && scrollerOf(target as Element);
    if (list) drag(list, clientX);
  });
