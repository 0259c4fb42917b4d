import type { PermissionStatus } from '../platform/permissions';
import { defineSlice } from './kit/slice';

/** What the back-end sets from afar. */
export interface RemoteConfig {
  /** How many keys a request offers at first. */
  bid?: { defaultPoints?: { friends: number; noFriends: number } };
}
/** Whether the service runs, and what members read when it doesn't. */
export interface AppStatus {
  active: boolean;
  message: string;
  loading?: boolean;
}
/** What the back-end learns of the permissions that the member gave. */
export type Permissions = { [name in 'location' | 'notification']?: PermissionStatus };

const initialState = {
  /** The start has ended: screens may show. */
  isRehydrated: false,
  isShowSplash: true,
  remoteConfig: {} as RemoteConfig,
  /** Where requests go in place of the configured address. */
  apiEndpoint: null as string | null,
  status: { active: true, message: 'Todo en orden.', loading: false } as AppStatus,
};

const slice = defineSlice('SYSTEM_', initialState, ({ optional, put, patch, command }) => ({
  ...patch({
    rehydratated: { isRehydrated: true },
    disableSplash: { isShowSplash: false },
  }),
  setRemoteConfig: optional('remoteConfig', 'config'),
  setApiEndpoint: optional('apiEndpoint'),
  setAppStatus: put('status'),

  startup: command(),
  checkVersion: command(),
  /** Any answer ends what the client holds for a lost connection. */
  probeConnection: command(),
  cleanStore: command(),
  initFirstSession: command(),
  savePermissions: command((permissions: Permissions) => ({ permissions })),
  fireInitialActionsIfIsLogged: command(),
  navigationHook: command(),
  acceptTerms: command(),
  registerSession: command(),
  pendingRating: command(),
  getAppStatus: command(),
  initHome: command(),
  closeSplashScreen: command(),
}));
export const { types: SystemTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
