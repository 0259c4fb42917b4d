import type { connectivity as phone } from './connectivity';

const isConnected = () => globalThis.navigator?.onLine !== false;

export const connectivity: typeof phone = {
  isConnected: async () => isConnected(),
  onChange(listener) {
    const tell = () => listener(isConnected());
    for (const event of ['online', 'offline']) globalThis.addEventListener?.(event, tell);
    tell();
    return () => {
      for (const event of ['online', 'offline']) globalThis.removeEventListener?.(event, tell);
    };
  },
};
