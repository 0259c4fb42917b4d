import { friendshipSign } from './friendship';

const stranger = { friendshipStatus: null, isFriend: false };
const friend = { friendshipStatus: 'accepted', isFriend: true } as const;
const requested = { friendshipStatus: 'requested', isFriend: false } as const;
const both = { follow: true, remove: true };

test.each([
  ['a stranger', stranger, both, 'addfriend', 'follow'],
  ['a stranger who can only be looked at', stranger, {}, undefined, undefined],
  ['a friend', friend, both, 'isfriend', 'remove'],
  ['a friend of somebody else', friend, {}, 'isfriend', undefined],
  ['who was asked', requested, both, 'pending-friendship', undefined],
  ['who blocked', { ...friend, friendshipStatus: 'blocker' } as const, both, undefined, undefined],
  ['who was picked', { ...friend, isOnList: true }, both, 'pending-friendship', undefined],
  ['a friend to be picked', { ...friend, isOnList: false }, both, 'addfriend', 'follow'],
  ['who was asked, to be picked', { ...requested, isOnList: false }, both, 'addfriend', 'follow'],
  ['who was asked, seen by others', requested, {}, 'pending-friendship', undefined],
])('the card of %s', (_, member, can, icon, does) => {
  const sign = friendshipSign(member, can);
  expect([sign?.icon, sign?.does]).toEqual([icon, does]);
});
