import type { Device } from './device';

const key = 'deviceId';

export const device: Device = {
  os: 'web',
  version: '',
  isPad: false,
  isTV: false,
  // On a wide screen the application is a column as wide as a large phone.
  windowWidth: Math.min(globalThis.innerWidth ?? 375, 480),
  windowHeight: globalThis.innerHeight ?? 667,
  statusBarHeight: 0,
  async uniqueId() {
    const id = localStorage.getItem(key) ?? `browser-${Math.random().toString(36).slice(2)}`;
    localStorage.setItem(key, id);
    return id;
  },
};
