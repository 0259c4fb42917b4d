import { listen, startedWith } from './browser';
import { device } from './device';
import type { push as phone } from './push';

/** Nobody sends messages here but the page itself: see `browser.ts`. */
export const push: typeof phone = {
  token: device.uniqueId,
  onToken: (listener) => listen('push-token', listener),
  onMessage: (listener) => listen('push', listener),
  onOpened: (listener) => listen('push-opened', listener),
  initial: async () => JSON.parse(startedWith('push') ?? 'null'),
  ignoreInBackground() {},
};
