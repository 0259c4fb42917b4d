import type { updates as phone } from './updates';

/** A browser loads the newest script with the page. */
export const updates: typeof phone = {
  check: async () => null,
  download: async () => undefined,
  install: async () => undefined,
};
