import type { confirm as phone } from './confirm';

/** The browser's window has its own captions, so the question tells what agreeing does. */
export const confirm: typeof phone = async (title, text, ok) =>
  globalThis.confirm?.(`${title}\n\n${text}\n\n${ok}`) ?? false;
