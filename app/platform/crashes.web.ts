import type { crashes as phone } from './crashes';

/** The browser's console shows what goes wrong, as if nobody had caught it. */
export const crashes: typeof phone = {
  start() {},
  log() {},
  record: (error) => reportError(error),
  // Some of the browser's own notices come as errors too, but without a value.
  onUncaught: (handler) =>
    globalThis.addEventListener?.('error', ({ error }) => error && handler(error)),
};
