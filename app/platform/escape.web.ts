import type { onEscape as phone, whileSheet as phoneSheet } from './escape';

const listeners: (() => void)[] = [];
const watchers = new Set<() => void>();
const tell = () => {
  for (const watcher of watchers) watcher();
};

/** How many layers can be left, and who hears when that changes. */
export const escapes = {
  count: () => listeners.length,
  subscribe(watcher: () => void) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
};

/** As on a phone, only the newest listener hears it: what lies on top. False when there is none. */
export function pressEscape() {
  const top = listeners.at(-1);
  top?.();
  return top !== undefined;
}
globalThis.addEventListener?.('keydown', ({ key }) => key === 'Escape' && pressEscape());

export const onEscape: typeof phone = (listener) => {
  listeners.push(listener);
  tell();
  return () => {
    const at = listeners.indexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
    tell();
  };
};

/** The sheet listens to the document; from there the event comes no further. */
export const whileSheet: typeof phoneSheet = () =>
  onEscape(() => document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })));
