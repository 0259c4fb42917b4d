import { listen, startedWith } from './browser';
import type { links as phone } from './links';

export const links: typeof phone = {
  async open(url) {
    if (!/^(https?|mailto|tel):/.test(url) || !globalThis.open) return false;
    globalThis.open(url, '_blank', 'noopener');
    return true;
  },
  initial: async () => startedWith('link'),
  onOpen: (listener) => listen('link', listener),
};
