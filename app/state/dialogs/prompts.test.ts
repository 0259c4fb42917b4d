import { deviceHelpers } from '../../core/device';
import {
  type Confirmation,
  type InteractionPage,
  type ModalRequest,
  perform,
} from '../../core/dialogs/dialog';
import { devicePermissions } from '../../core/permissions';
import { type PermissionStatus, permissions } from '../../platform/permissions';
import { promptAllowLocate, promptAllowPushNotifications, showGroupWelcomeHelp } from './prompts';

const events: string[] = [];
const log = (event: string) => () => void events.push(event);
/** The member, who answers what is asked. */
const answer = jest.fn<unknown, [ModalRequest]>();
const dispatch = jest.fn(({ requestData }) => answer(requestData));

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
  answer.mockReset();
});

test('who allows push messages, perhaps only now, just goes on', async () => {
  checkAgain.mockResolvedValue('authorized');
  await promptAllowPushNotifications(dispatch);
  expect(dispatch).not.toHaveBeenCalled();
});

test.each([
  [0, ['asked', 'closed']],
  [1, ['closed']],
])('the first question ends with its button %i, its page closed', async (at, expected) => {
  checkAgain.mockResolvedValue('undetermined');
  answer.mockImplementation((page) => {
    (page as InteractionPage).buttons?.[at]?.onPress?.(log('closed'));
  });
  await promptAllowPushNotifications(dispatch);
  expect(events).toEqual(expected);
});

test('it also ends when its page makes way for another one', async () => {
  checkAgain.mockResolvedValue('undetermined');
  answer.mockImplementation((page) => perform(dispatch, page.callback));
  await promptAllowPushNotifications(dispatch);
  expect(dispatch).toHaveBeenCalledTimes(1);
});

test.each([
  ['action', ['settings']],
  ['callback', []],
] as const)(
  'who refuses can go to the settings, and goes on after the %s',
  async (way, expected) => {
    checkAgain.mockResolvedValue('denied');
    answer.mockImplementation((question) => perform(dispatch, (question as Confirmation)[way]));
    await promptAllowPushNotifications(dispatch);
    expect(events).toEqual(expected);
  },
);

test.each<[PermissionStatus, boolean, boolean, string[]]>([
  ['authorized', true, false, []],
  ['authorized', true, true, ['asks']],
  ['denied', true, false, ['asks']],
  ['undetermined', false, false, ['asks']],
  ['denied', false, false, ['leads to the settings']],
  ['denied', false, true, ['asks']],
])('a position %s, on Android %p, forced %p: %j', async (status, isAndroid, force, expected) => {
  check.mockResolvedValue(status);
  jest.replaceProperty(deviceHelpers, 'isAndroid', isAndroid);
  answer.mockImplementation((request) => {
    events.push(request.isInteraction ? 'asks' : 'leads to the settings');
    if (!request.isInteraction) return perform(dispatch, request.callback);
    return (request.contentProps as { endCallback(): void }).endCallback();
  });
  await promptAllowLocate(dispatch, async () => ({ default: () => null }), force);
  expect(events).toEqual(expected);
});

test('a group is explained once', async () => {
  const group = { groupId: 7, navTitle: 'Vecinos' };
  await showGroupWelcomeHelp(dispatch, group);
  await showGroupWelcomeHelp(dispatch, group);
  await showGroupWelcomeHelp(dispatch, { groupId: 8 });
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(answer.mock.lastCall?.[0].text).toContain('Vecinos');
});
