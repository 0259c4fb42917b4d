import * as messaging from '@react-native-firebase/messaging';
import { push } from './push';

jest.mock('./storage', () => jest.requireActual('./storage.web'));
jest.mock('@react-native-firebase/messaging', () => ({
  AuthorizationStatus: { DENIED: 0, AUTHORIZED: 1, PROVISIONAL: 2 },
  getMessaging: () => ({}),
  hasPermission: jest.fn(),
  onTokenRefresh: jest.fn(),
}));

test.each([
  ['nobody for who refused messages', 'DENIED', null],
  ['the device for who wants them', 'AUTHORIZED', 'new'],
] as const)('a new token stands for %s', async (_, status, expected) => {
  jest.mocked(messaging.hasPermission).mockResolvedValue(messaging.AuthorizationStatus[status]);
  const listener = jest.fn();
  push.onToken(listener);
  const [, refresh] = jest.mocked(messaging.onTokenRefresh).mock.lastCall ?? [];
  await (refresh as (token: string) => void)('new');
  expect(listener.mock.calls).toEqual([[expected]]);
});
