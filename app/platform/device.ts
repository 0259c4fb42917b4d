import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export interface Device {
  os: 'ios' | 'android' | 'web';
  /** The system's version: "17.4" on iOS, the API level on Android. */
  version: string;
  isPad: boolean;
  isTV: boolean;
  /** In points, when the application started; without what `AboveBars` keeps free. */
  windowWidth: number;
  windowHeight: number;
  statusBarHeight: number;
  /** Stays the same as long as the application is installed. */
  uniqueId: () => Promise<string>;
}

const isIos = Platform.OS === 'ios';
const insets = initialWindowMetrics?.insets;
const foot = isIos ? 0 : (insets?.bottom ?? 0);

export const device: Device = {
  os: isIos ? 'ios' : 'android',
  version: String(Platform.Version),
  isPad: Platform.OS === 'ios' && Platform.isPad,
  isTV: Platform.isTV,
  // Android keeps no application upright on a tablet: there it's a column, as in a browser.
  windowWidth: Math.min(Dimensions.get('window').width, 480),
  windowHeight: Dimensions.get('window').height - foot,
  // Built with Xcode 27, an iPhone's application is told no number by `Constants`.
  statusBarHeight: isIos ? (insets?.top ?? 20) : Constants.statusBarHeight,
  uniqueId: async () =>
    (isIos ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '',
};
