import type { UnknownAction } from '@reduxjs/toolkit';
import type { RouteParams } from '../../core/navigator/params';
import type { PagedRows } from '../../core/pagination';
import type { Group, Id, ProductSummary, WishSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import discover from '../../state/discover';
import handshakes from '../../state/handshakes';
import navigation from '../../state/navigation';
import type { RootState } from '../../state/root';
import { type Feed, gifts, type Item, wishes } from './feeds';

/** What one kind of items has of its own in the feeds of a group, and of the member's friends. */
export interface GroupFeed<Row extends Item> {
  /** What the store calls the list. */
  type: 'gifts' | 'wishes';
  select: (state: RootState) => PagedRows<Row>;
  /** What the list can be narrowed to; "all" stands for everything. */
  filters: ('all' | 'active' | 'completed')[];
  drop: (id: Id) => UnknownAction;
  open: Feed<Row, never>['open'];
  publish: (params: RouteParams['PublishWishIndex']) => UnknownAction;
}

export const groupGifts: GroupFeed<ProductSummary> = {
  type: 'gifts',
  select: (state) => state.discover.group.gifts,
  filters: ['all', 'active', 'completed'],
  drop: (id) => discover.dropGroupProduct('gifts', id),
  /** What has been given away tells how that ended. */
  open: (gift, refresh) =>
    gift.completed && gift.handshakes?.givenId
      ? handshakes.get({ id: gift.handshakes.givenId })
      : gifts.open(gift, refresh),
  publish: (params) => navigation.publishProduct(undefined, params),
};

export const groupWishes: GroupFeed<WishSummary> = {
  type: 'wishes',
  select: (state) => state.discover.group.wishes,
  filters: [],
  drop: (id) => discover.dropGroupProduct('wishes', id),
  open: wishes.open,
  publish: (params) => navigation.publishWish(undefined, params),
};

/** Whose feed it is. */
interface Circle {
  myFriends: boolean;
  group?: Pick<Partial<Group>, 'status'> | null;
  isGone?: boolean;
}

/** What stands in the place of an empty list. Only who belongs to the group is asked to begin. */
export function nothingIn(
  type: 'gifts' | 'wishes',
  filter: string,
  { myFriends, group, isGone }: Circle,
) {
  if (isGone) return { title: trans('noResultsTitle'), text: trans('noResultsText') };
  const isCompleted = type === 'gifts' && filter === 'completed';
  const texts = myFriends
    ? (`discover.emptyList.friends.${type}` as const)
    : (`discover.emptyList.group.${isCompleted ? 'giftsCompleted' : type}` as const);
  const isMember = !myFriends && group?.status === 'accepted';
  return {
    title: trans(`${texts}.title`),
    text: isMember ? trans(`${texts}.text`) : undefined,
    button: isMember ? trans(`${texts}.btn`) : undefined,
  };
}
