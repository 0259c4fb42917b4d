import type { setBadge as phone } from './badge';

export const setBadge: typeof phone = async (count) =>
  globalThis.navigator?.setAppBadge?.(count).catch(() => undefined);
