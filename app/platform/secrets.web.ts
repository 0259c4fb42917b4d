import type { secrets as phone } from './secrets';

// A browser has no protected storage; only development and tests sign in here.
const at = (key: string) => `secret:${key}`;

export const secrets: typeof phone = {
  get: async (key) => localStorage.getItem(at(key)),
  set: async (key, value) => localStorage.setItem(at(key), value),
  remove: async (key) => localStorage.removeItem(at(key)),
};
