import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Dimensions, Platform } from 'react-native';

export interface Device {
  os: 'ios' | 'android' | 'web';
  /** The system's version: "17.4" on iOS, the API level on Android. */
  version: string;
  isPad: boolean;
  isTV: boolean;
  /** In points, when the application started. */
  windowWidth: number;
  windowHeight: number;
  statusBarHeight: number;
  /** Stays the same as long as the application is installed. */
  uniqueId: () => Promise<string>;
}

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  version: String(Platform.Version),
  isPad: Platform.OS === 'ios' && Platform.isPad,
  isTV: Platform.isTV,
  windowWidth: Dimensions.get('window').width,
  windowHeight: Dimensions.get('window').height,
  statusBarHeight: Constants.statusBarHeight,
  uniqueId: async () =>
    (Platform.OS === 'ios'
      ? await Application.getIosIdForVendorAsync()
      : Application.getAndroidId()) ?? '',
};
