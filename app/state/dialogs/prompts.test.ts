import { deviceHelpers } from '../../core/device';
import { type Confirmation, type InteractionPage, perform } from '../../core/dialogs/dialog';
import { devicePermissions } from '../../core/permissions';
import { type PermissionStatus, permissions } from '../../platform/permissions';
import { promptAllowLocate, promptAllowPushNotifications, showGroupWelcomeHelp } from './prompts';

const events: string[] = [];
const log = (event: string) => () => void events.push(event);
const dispatch = jest.fn();
const raised = () => dispatch.mock.lastCall?.[0].requestData;

const check = jest.spyOn(devicePermissions, 'check');
const checkAgain = jest.spyOn(devicePermissions, 'requestIfDenied');
jest.spyOn(devicePermissions, 'request').mockImplementation(async () => {
  events.push('asked');
  return 'denied';
});
jest.spyOn(permissions, 'openSettings').mockImplementation(async () => log('settings')());

beforeEach(() => {
  events.length = 0;
  dispatch.mockClear();
});

test('who allows push messages, perhaps only now, just goes on', async () => {
  checkAgain.mockResolvedValue('authorized');
  await promptAllowPushNotifications(dispatch, log('done'));
  expect(events).toEqual(['done']);
  expect(dispatch).not.toHaveBeenCalled();
});

test('the first question goes on after either answer, its page closed', async () => {
  checkAgain.mockResolvedValue('undetermined');
  await promptAllowPushNotifications(dispatch, log('done'));
  const [yes, notNow] = (raised() as InteractionPage).buttons ?? [];
  await yes?.onPress?.(log('closed'));
  await notNow?.onPress?.(log('closed'));
  expect(events).toEqual(['asked', 'closed', 'done', 'closed', 'done']);
});

test('who refuses can go to the settings, and goes on in any case', async () => {
  checkAgain.mockResolvedValue('denied');
  await promptAllowPushNotifications(dispatch, log('done'));
  const { action, callback }: Confirmation = raised();
  await perform(dispatch, action);
  await perform(dispatch, callback);
  expect(events).toEqual(['settings', 'done', 'done']);
});

test.each<[PermissionStatus, boolean, boolean, string]>([
  ['authorized', true, false, 'goes on'],
  ['authorized', true, true, 'asks'],
  ['denied', true, false, 'asks'],
  ['undetermined', false, false, 'asks'],
  ['denied', false, false, 'leads to the settings'],
  ['denied', false, true, 'asks'],
])('a position %s, on Android %p, forced %p: %s', async (status, isAndroid, force, outcome) => {
  check.mockResolvedValue(status);
  jest.replaceProperty(deviceHelpers, 'isAndroid', isAndroid);
  await promptAllowLocate(dispatch, log('goes on'), force);
  if (raised()) events.push(raised().isInteraction ? 'asks' : 'leads to the settings');
  expect(events).toEqual([outcome]);
});

test('a group is explained once', async () => {
  const group = { groupId: 7, navTitle: 'Vecinos' };
  await showGroupWelcomeHelp(dispatch, group);
  await showGroupWelcomeHelp(dispatch, group);
  await showGroupWelcomeHelp(dispatch, { groupId: 8 });
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(raised().text).toContain('Vecinos');
});
