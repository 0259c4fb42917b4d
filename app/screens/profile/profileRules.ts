import type { FriendshipStatus, ItemsSummary, UserProfile } from '../../core/records';
import { filterName, type ItemsTab, openFilter } from './activityRules';

// The lists of a profile

/** On their own profile members first see what waits for them. */
export const firstFilter = (tab: ItemsTab, isMine: boolean, summary?: ItemsSummary) =>
  isMine && summary && summary[tab].inProcess > 0 ? 'process' : openFilter[tab];

/** How many items each tab lists, now and in the past; the back-end may leave counts out. */
export function countsOf(member: Partial<UserProfile>) {
  const { giving = 0, wishing = 0 } = member.activity ?? {};
  const { byProduct = 0, byWish = 0 } = member.handshakes ?? {};
  const { presents = 0, wishes = 0 } = member.inProcess?.products ?? {};
  return {
    gifts: { process: presents, now: giving, done: byProduct },
    wishes: { process: wishes, now: wishing, done: byWish },
  };
}
type Counts = ReturnType<typeof countsOf>;

/** The filters of a tab. What runs and what has expired concerns only its owner. */
export function filtersOf(
  tab: ItemsTab,
  counts: Counts,
  isMine: boolean,
  summary: ItemsSummary | undefined,
) {
  const { inProcess = 0, expired = 0 } = (isMine && summary?.[tab]) || {};
  const { process, now, done } = counts[tab];
  const filters = [
    { filter: 'process', count: process, isShown: inProcess > 0 },
    { filter: openFilter[tab], count: now, isShown: true },
    { filter: 'handshakes', count: done, isShown: true },
    { filter: 'expired', count: expired, isShown: expired > 0 },
  ] as const;
  return filters
    .filter(({ isShown }) => isShown)
    .map(({ filter, count }) => ({ filter, label: `${filterName(tab, filter)} • ${count}` }));
}

// How the signed-in member stands to another one

export const isBlocked = (status?: FriendshipStatus) =>
  status === 'blocked' || status === 'blocker' || status === 'mutuallyBlocked';

const strangers = ['block', 'report'] as const;
const byStatus = {
  accepted: ['remove', ...strangers],
  rejected: strangers,
  pending: strangers,
  requested: strangers,
  received: strangers,
  blocker: ['block'],
  blocked: ['unblock'],
  mutuallyBlocked: ['unblock'],
} as const satisfies Record<NonNullable<FriendshipStatus>, readonly string[]>;
/**
 * What the menu of another member's profile offers. Null is no friendship yet; where the back-end
 * says nothing, there is none to be had.
 */
export function menuOf(status: FriendshipStatus | undefined) {
  const options = status === null ? (['add', ...strangers] as const) : status && byStatus[status];
  return [...(options ?? []), 'giveKeys'] as const;
}

/** The member as the sign of friendship reads it: by nothing but how the two stand. */
export const friendOf = <Member extends UserProfile>(member: Member): Member => {
  const { friendshipStatus: status } = member;
  // Who was turned down isn't told so.
  const friendshipStatus = status === 'rejected' ? 'pending' : status;
  return { ...member, isFriend: status === 'accepted', friendshipStatus };
};
