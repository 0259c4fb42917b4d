import type { Device } from '../../platform/device';

/** iOS 10 doesn't tell reliably when the member comes back to the application. */
export const missesReturns = ({ os, version }: Pick<Device, 'os' | 'version'>) =>
  os === 'ios' && Number.parseInt(version, 10) === 10;
