import type { isCharged as phone } from './cardService';

// It remembers, also when the page is loaded anew.
const at = (token: string) => `charged:${token}`;

export const isCharged: typeof phone = async ({ token }) =>
  localStorage.getItem(at(token)) !== null;
/** Takes no money. */
export const charge = (token: string) => localStorage.setItem(at(token), '');
