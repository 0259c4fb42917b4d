import type { crashes as phone } from './crashes';

/** The browser's console shows what goes wrong. */
export const crashes: typeof phone = {
  start() {},
  log() {},
  record: (error) => console.error(error),
  onUncaught: (handler) => globalThis.addEventListener?.('error', ({ error }) => handler(error)),
};
