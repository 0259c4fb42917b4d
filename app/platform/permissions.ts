import { Linking } from 'react-native';
import { errand } from './errands';

export type PermissionName = 'location' | 'notification' | 'camera' | 'photo';
export type PermissionStatus = 'authorized' | 'denied' | 'restricted' | 'undetermined';

const services = {
  async location() {
    const service = await import('expo-location');
    return [service.getForegroundPermissionsAsync, service.requestForegroundPermissionsAsync];
  },
  async notification() {
    const service = await import('expo-notifications');
    return [service.getPermissionsAsync, service.requestPermissionsAsync];
  },
  async camera() {
    const service = await import('expo-image-picker');
    return [service.getCameraPermissionsAsync, service.requestCameraPermissionsAsync];
  },
  async photo() {
    const service = await import('expo-image-picker');
    return [service.getMediaLibraryPermissionsAsync, service.requestMediaLibraryPermissionsAsync];
  },
};

async function ask(name: PermissionName, isRequest: boolean): Promise<PermissionStatus> {
  const [check, request] = await services[name]();
  const answer = await (isRequest ? request : check)?.();
  return answer?.granted ? 'authorized' : (answer?.status as 'denied' | 'undetermined');
}

export const permissions = {
  /** Asks nobody. */
  check: (name: PermissionName) => ask(name, false),
  request: errand((name: PermissionName) => ask(name, true)),
  /** The application's page in the system's settings. */
  openSettings: (): Promise<void> => Linking.openSettings(),
};
