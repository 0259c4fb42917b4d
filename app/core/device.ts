import { device } from '../platform/device';
import { links } from '../platform/links';
import { config } from './config';

const isIOS = device.os === 'ios';
/** A tall iPhone, with a notch. */
const isIphoneX = isIOS && !device.isPad && !device.isTV && device.windowHeight >= 812;
const { stores } = config.settings;

export const deviceHelpers = {
  isIOS,
  isAndroid: !isIOS,
  isIphoneX,
  isSlowAndroid: true,
  version: device.version,
  /** As the back-end names the system. */
  os: isIOS ? ('iOS' as const) : ('Android' as const),
  /** A status bar is this high only beside a notch. */
  hasNotch: () => device.statusBarHeight > 24,
  ifIphoneX: <A, B>(value: A, other: B) => (isIphoneX ? value : other),
  buildStoreRatingLink: () => (isIOS ? stores.iosRating : stores.android),
  goToStore: () => void links.open(deviceHelpers.buildStoreRatingLink()),
};
