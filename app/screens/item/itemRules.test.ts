import type { UserSummary } from '../../core/records';
import { PRODUCT } from '../../core/statuses';
import { headerButtonsOf, type Item, labelOf, viewOf } from './itemRules';

const me = { id: 1, anonymous: false };
const groups = [{ id: 7 }];
const owner = (id: number, isFriend = false) => ({ id, isFriend }) as UserSummary;
const item = (changes: Partial<Item>): Item => ({
  user: owner(2),
  status: PRODUCT.OPEN,
  rejected: false,
  expired: false,
  private: false,
  visibleForFriends: false,
  visibleForGroups: [],
  urgent: false,
  ...changes,
});
const isPrivate = { private: true };
const forMyGroup = { private: true, visibleForGroups: [{ id: '7', name: 'Vecinos' }] };
const forFriends = { private: true, visibleForFriends: true };

test.each<[string, Partial<Item>, string, string[]]>([
  ['of another member', {}, 'page', ['menu']],
  ['of the member', { user: owner(1) }, 'page', ['edit', 'delete']],
  ['taken out', { rejected: true }, 'missing', []],
  ['private', isPrivate, 'private', []],
  [
    'private, but the member has asked for it',
    { ...isPrivate, myRequest: {} as never },
    'page',
    [],
  ],
  ['for a group of the member', forMyGroup, 'page', ['menu']],
  ['for friends', forFriends, 'private', []],
  ['for friends, of a friend', { ...forFriends, user: owner(2, true) }, 'page', []],
  [
    'for friends, of a member who was only asked to be one',
    { ...forFriends, user: { ...owner(2, true), friendshipStatus: 'pending' } },
    'private',
    [],
  ],
  ['expired', { expired: true }, 'page', []],
  ['expired, of the member', { expired: true, user: owner(1) }, 'page', ['reactivate', 'delete']],
  ['refused, of the member', { status: PRODUCT.REJECTED, user: owner(1) }, 'page', ['delete']],
  ['closed', { status: PRODUCT.ARCHIVED }, 'page', []],
])('an item %s', (_, changes, view, buttons) => {
  const shown = item(changes);
  expect(viewOf(shown, { me, groups })).toBe(view);
  expect(headerButtonsOf(shown, { me, groups }, shown.status === PRODUCT.ARCHIVED)).toEqual(
    buttons,
  );
});

test('a guest has no buttons', () => {
  const guest = { me: { id: 1, anonymous: true }, groups };
  expect(headerButtonsOf(item({}), guest, false)).toEqual([]);
});

test.each<[Partial<Item>, string | undefined]>([
  [{}, undefined],
  [{ requiredPoints: 1 }, undefined],
  [{ requiredPoints: 0 }, 'product.keysLess'],
  [{ requiredPoints: 0, urgent: true }, 'product.urgent'],
  [{ urgent: true, reserved: true }, 'product.reserved'],
  [{ urgent: true, reserved: true, multiple: true }, 'product.urgent'],
])('the photo of %o is labelled %s', (changes, text) => {
  expect(labelOf(item(changes))?.text).toBe(text);
});
