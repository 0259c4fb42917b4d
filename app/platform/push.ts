import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import { permissions } from './permissions';
import { unlessRestarted } from './restart';
import { storage } from './storage';

export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  /** Each field a record or its JSON text. */
  data?: Record<string, unknown>;
  /** What some messages have in its place. */
  _data?: Record<string, unknown>;
}
type Listener<Value> = (value: Value) => void;

/** The application's own pages ask on iOS only, so Android asks once, with the first token. */
async function askOnAndroid() {
  if (Platform.OS !== 'android' || (await storage.get('PUSH_ASKED'))) return;
  await storage.set('PUSH_ASKED', 'true');
  await permissions.request('notification');
}

const allowed: number[] = [AuthorizationStatus.AUTHORIZED, AuthorizationStatus.PROVISIONAL];
const isAllowed = async () => allowed.includes(await hasPermission(getMessaging()));

/** Messages from the back-end. The `on…` functions give the function that ends listening. */
export const push = {
  /**
   * The address of this device for messages, null while the member doesn't want any. It fails
   * without a network, and on an iPhone until Apple has answered.
   */
  async token(): Promise<string | null> {
    await askOnAndroid();
    return (await isAllowed()) ? getToken(getMessaging()) : null;
  },
  /** A new address, null for a member who doesn't want messages: those get one too. */
  onToken: (listener: Listener<string | null>): (() => void) =>
    onTokenRefresh(getMessaging(), async (token) => listener((await isAllowed()) ? token : null)),
  /** A message while the application is open. */
  onMessage: (listener: Listener<PushMessage>): (() => void) => onMessage(getMessaging(), listener),
  /** A message whose touch brought the application back. */
  onOpened: (listener: Listener<PushMessage>): (() => void) =>
    onNotificationOpenedApp(getMessaging(), listener),
  /** The message whose touch started the application. */
  initial: (): Promise<PushMessage | null> =>
    unlessRestarted(() => getInitialNotification(getMessaging())),
  /** The system shows what arrives while the application is closed. */
  ignoreInBackground: () => setBackgroundMessageHandler(getMessaging(), async () => {}),
};
