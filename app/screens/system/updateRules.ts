import type { AppStateStatus } from 'react-native';
import type { Device } from '../../platform/device';

/** Acts once each time that the member comes back, which a phone may tell twice. */
export function atReturns(act: () => void) {
  let last: AppStateStatus | undefined;
  return (now: AppStateStatus) => {
    if (now === 'active' && last !== 'active') act();
    last = now;
  };
}

/** iOS 10 doesn't tell reliably when the member comes back to the application. */
export const missesReturns = ({ os, version }: Pick<Device, 'os' | 'version'>) =>
  os === 'ios' && Number.parseInt(version, 10) === 10;
