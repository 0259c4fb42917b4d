import { deviceHelpers } from '../core/device';
import { device } from '../platform/device';

/**
 * Sizes are points of a screen 375 wide and 667 high, scaled to the window that the application
 * started in.
 */
const { windowWidth: width, windowHeight: height } = device;
const horizontal = (points: number) => (width * points) / 375;
const vertical = (points: number) => (height * points) / 667;
const baseSpacing = horizontal(16);

const { isIOS, ifIphoneX, hasNotch } = deviceHelpers;
const notchPadding = isIOS && hasNotch() ? 20 : 0;

export const Metrics = {
  scale: {
    horizontal,
    vertical,
    percentage: {
      horizontal: (percent: number) => (width * percent) / 100,
      vertical: (percent: number) => (height * percent) / 100,
    },
  },
  grid: {
    /** The standard gap. */
    baseSpacing,
    spacing: (count: number) => count * baseSpacing,
    columnsWidth: (count: number) => count * horizontal(44) + (count - 1) * baseSpacing,
  },
  /** The steps of the margin and padding names of texts. */
  layout: {
    spacings: {
      absolute: [0, 1, 2, 3, 4, 5, 10, 15, 20, 25, 30, 40, 50, 60, 70],
      spacing: [1, 2, 3],
    },
  },
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),
  navBarHeight: isIOS ? ifIphoneX(74, 64) : 54,
  appBarHeight: isIOS ? 44 : 54,
  /**
   * What the system covers of a page that begins at the top edge. The newest phones have taller bars
   * than the design knew.
   */
  statusBarHeight: Math.max(isIOS ? ifIphoneX(30, 20) : 0, device.statusBarHeight),
  iPhoneXBottomKeyboardSpacing: ifIphoneX(2, 0),
  /** Elsewhere the application ends above what the system draws at its foot. */
  notchPadding,
  icons: { tiny: 15, small: 20, medium: 30, large: 45, xl: 60 },
  borderRadius: 4,
  borderWidth: 1,
  marginHorizontal: 10,
  marginVertical: 10,
  section: 25,
  horizontalLineHeight: 1,
} as const;
