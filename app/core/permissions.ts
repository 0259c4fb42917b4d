import { type PermissionName, type PermissionStatus, permissions } from '../platform/permissions';
import type { Analytics } from './analytics/analytics';
import { deviceHelpers } from './device';
import { log } from './log';

interface PermissionType {
  name: PermissionName;
  androidSupport: boolean;
  iOSSupport: boolean;
}

const TYPES = {
  LOCATION: { name: 'location', androidSupport: true, iOSSupport: true },
  CAMERA: { name: 'camera', androidSupport: true, iOSSupport: true },
  PHOTOS: { name: 'photo', androidSupport: true, iOSSupport: true },
  PUSH_NOTIFICATIONS: { name: 'notification', androidSupport: false, iOSSupport: true },
} satisfies Record<string, PermissionType>;

const RESULTS = {
  AUTHORIZED: 'authorized',
  DENIED: 'denied',
  RESTRICTED: 'restricted',
  UNDETERMINED: 'undetermined',
} satisfies Record<string, PermissionStatus>;

const isSupported = ({ androidSupport, iOSSupport }: PermissionType) =>
  deviceHelpers.isIOS ? iOSSupport : androidSupport;

/** A permission that the phone fails to tell counts as denied, so that every caller goes on. */
function denied(error: unknown): PermissionStatus {
  log('Permissions check error', error);
  return RESULTS.DENIED;
}

export const devicePermissions = {
  TYPES,
  RESULTS,
  /** Without asking the member. What the system has no permission for is allowed. */
  check: async (type: PermissionType): Promise<PermissionStatus> =>
    isSupported(type) ? permissions.check(type.name).catch(denied) : RESULTS.AUTHORIZED,

  async request(type: PermissionType, analytics?: Analytics, onDone?: () => void) {
    if (!isSupported(type)) return RESULTS.AUTHORIZED;
    const track = (text: string) => {
      const event = analytics?.events.permissions.request;
      if (event) analytics?.trackEvent({ ...event, action: event.action + text });
    };
    track(type.name);
    const answer = await permissions.request(type.name).catch(denied);
    track(`${type.name} - ${answer}`);
    onDone?.();
    return answer;
  },

  /** Asks only who has refused before; `onResult` gets the state when nobody was asked. */
  async requestIfDenied(type: PermissionType, onResult: (status?: PermissionStatus) => void) {
    const status = await devicePermissions.check(type);
    if (status !== RESULTS.UNDETERMINED && status !== RESULTS.AUTHORIZED) {
      return devicePermissions.request(type, undefined, onResult);
    }
    onResult(status);
    return status;
  },
};
