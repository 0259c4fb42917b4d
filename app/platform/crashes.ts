import {
  getCrashlytics,
  log,
  recordError,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics';

/** Crash reports. The service itself records uncaught errors and the phone's own crashes. */
export const crashes = {
  start: (isOn: boolean) => void setCrashlyticsCollectionEnabled(getCrashlytics(), isOn),
  log: (text: string) => log(getCrashlytics(), text),
  record: (error: Error) => recordError(getCrashlytics(), error),
  /** Hands over whatever nobody caught, before the system deals with it. */
  onUncaught(handler: (value: unknown) => void) {
    const previous = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((value, isFatal) => {
      handler(value);
      previous(value, isFatal);
    });
  },
};
