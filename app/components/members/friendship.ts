import type { UserSummary } from '../../core/records';

type Member = Pick<UserSummary, 'friendshipStatus' | 'isFriend' | 'isOnList'>;

const add = { icon: 'addfriend', does: 'follow', label: 'spoken.addFriend' } as const;
const remove = { icon: 'isfriend', does: 'remove', label: 'spoken.removeFriend' } as const;
const friend = { icon: 'isfriend', does: undefined, label: 'spoken.friend' } as const;
const waiting = {
  icon: 'pending-friendship',
  does: undefined,
  label: 'spoken.pendingFriend',
} as const;
// The same for the members of a group.
const pick = { ...add, label: 'profile.addToGroup' } as const;
const picked = { ...waiting, label: 'profile.addedToGroup' } as const;

/**
 * How a member's card shows the friendship, and what a press on it does. While the members of a
 * group are picked, `isOnList` says who has been.
 */
export function friendshipSign(
  { friendshipStatus: status, isFriend, isOnList }: Member,
  can: { follow?: boolean; remove?: boolean },
) {
  if (status === 'blocked' || status === 'blocker') return undefined;
  if (isOnList) return picked;
  if (isOnList === false && can.follow) return pick;
  if (isFriend) return can.remove ? remove : friend;
  if (status === 'requested' || status === 'pending') return waiting;
  return can.follow ? add : undefined;
}
