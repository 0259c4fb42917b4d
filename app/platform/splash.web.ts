import type { splash as phone } from './splash';

/** A browser has none. */
export const splash: typeof phone = { keep() {}, hide() {} };
