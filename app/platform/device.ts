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

const foot = Platform.OS === 'android' ? (initialWindowMetrics?.insets.bottom ?? 0) : 0;

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  version: String(Platform.Version),
  isPad: Platform.OS === 'ios' && Platform.isPad,
  isTV: Platform.isTV,
  windowWidth: Dimensions.get('window').width,
  windowHeight: Dimensions.get('window').height - foot,
  statusBarHeight: Constants.statusBarHeight,
  uniqueId: async () =>
    (Platform.OS === 'ios'
      ? await Application.getIosIdForVendorAsync()
      : Application.getAndroidId()) ?? '',
};
