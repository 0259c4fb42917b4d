import type { FriendshipStatus } from '../../app/core/records';
import type { Friendship, Member, State, StoredGroup } from '../state';

export const friendshipOf = ({ friendships }: State, one: number, other: number) =>
  friendships.find(
    ({ from, to }) => (from === one && to === other) || (from === other && to === one),
  );

const hasBlocked = ({ blocks }: State, by: number, who: number) =>
  blocks.some((block) => block.by === by && block.who === who);

export const isBlockBetween = (state: State, one: number, other: number) =>
  hasBlocked(state, one, other) || hasBlocked(state, other, one);

/** A block lets a friendship rest, and a request for one, until it is taken back. */
export const areFriends = (state: State, one: number, other: number) =>
  friendshipOf(state, one, other)?.state === 'accepted' && !isBlockBetween(state, one, other);

/** How `other` stands towards `me`. */
export function friendshipStatus(state: State, me: number, other: number): FriendshipStatus {
  const [mine, theirs] = [hasBlocked(state, me, other), hasBlocked(state, other, me)];
  if (mine || theirs) return mine && theirs ? 'mutuallyBlocked' : mine ? 'blocked' : 'blocker';
  const friendship = friendshipOf(state, me, other);
  if (friendship?.state !== 'pending') return friendship?.state ?? null;
  return friendship.from === me ? 'pending' : 'received';
}

export const friendsOf = (state: State, member: number): Member[] =>
  state.members.filter(({ id }) => areFriends(state, member, id));

export function befriend(state: State, one: number, other: number) {
  const present = friendshipOf(state, one, other);
  if (present) present.state = 'accepted';
  else state.friendships.push({ from: one, to: other, state: 'accepted', reason: '' });
}

/** The friend requests that wait for this member's answer. */
export const requestsTo = (state: State, member: number): Friendship[] =>
  state.friendships.filter(
    ({ from, to, state: stage }) =>
      to === member && stage === 'pending' && !isBlockBetween(state, from, to),
  );

export const membershipOf = (group: StoredGroup, member: number) =>
  group.members.find(({ id }) => id === member)?.status;
export function enterGroup(group: StoredGroup, member: number) {
  const others = group.members.filter(({ id }) => id !== member);
  group.members = [...others, { id: member, status: 'accepted' }];
}
/** A private group is there only for its members and those invited. */
export const isGroupVisible = (group: StoredGroup, member: number) =>
  !group.private || membershipOf(group, member) !== undefined;
export const groupsOf = ({ groups }: State, member: number) =>
  groups.filter((group) => membershipOf(group, member) === 'accepted');
