import { getPercentageBar } from '../../core/exchange';
import type { ActivityItem } from '../../core/records';
import { type TextKey, trans } from '../../core/texts/trans';

export type ItemsTab = 'gifts' | 'wishes';
/** What a list of a member's items is of, and who looks at it. */
export interface ListOf {
  tab: ItemsTab;
  filter: string;
  isMine: boolean;
}

/** What a tab shows unless another filter is chosen: what is on offer, or wished for, now. */
export const openFilter = { gifts: 'giving', wishes: 'wishing' } as const;
export const filterName = (
  tab: ItemsTab,
  filter: 'giving' | 'wishing' | 'process' | 'handshakes' | 'expired',
) =>
  trans(
    filter === 'handshakes' && tab === 'wishes' ? 'filters.handshakesWishes' : `filters.${filter}`,
  );

export const isGift = ({ type }: ActivityItem) => type === 'product';
/** In a list of wishes, gifts are those that the member asked for. */
const requestOf = ({ requestStatus, primaryRequestStatus }: ActivityItem) =>
  requestStatus ?? primaryRequestStatus;

/** How an item stands while nobody has it. */
function openStatus(item: ActivityItem, tab: ItemsTab) {
  if (tab === 'gifts' && item.isOffer) return 'offering';
  if (item.expired) return 'expired';
  if (item.private) return 'private';
  if (tab === 'wishes') return isGift(item) ? 'product' : 'wish';
  return item.visibleOnlyForOffers ? 'onlyOffers' : 'processed';
}

/** Only the owner is told which side has confirmed the hand-over. */
const confirmed = {
  gifts: { confirmed_by_giver: 'rated', confirmed_by_receiver: 'pendingDelivering' },
  wishes: { confirmed_by_giver: 'pendingDelivering', confirmed_by_receiver: 'delivered' },
};
function statusOf(item: ActivityItem, { tab, isMine }: ListOf) {
  const status = requestOf(item);
  if (!status || status === 'cancelled' || status === 'rejected') return openStatus(item, tab);
  if (status === 'completed') return 'completedGiver';
  if (status === 'confirmed_by_giver' || status === 'confirmed_by_receiver') {
    return isMine ? confirmed[tab][status] : 'accepted';
  }
  return status;
}

/** The tag of an item. Some states have no name, and so no tag. */
export function tagOf(item: ActivityItem, list: ListOf) {
  const { tab } = list;
  const status = statusOf(item, list);
  const key = `myActivity.${tab}.status.${status}`;
  const text = trans(key as TextKey);
  if (text === key) return undefined;
  const isOver = item.expired && requestOf(item) !== 'completed';
  const isTaken = tab === 'gifts' && status === 'accepted';
  const color = isOver || isTaken ? 'darkgray' : tab === 'gifts' ? 'orange' : 'pink';
  return { text, color } as const;
}

/** How far the exchange of an item has come. */
export const progressOf = (item: ActivityItem) => getPercentageBar(item.primaryRequestStatus);

export type Tool = 'delete' | 'reactivate' | 'edit';
/** What the owner can do with an item right in the list. */
export function toolsOf(item: ActivityItem, { tab, isMine }: ListOf): Tool[] {
  const isOthers = tab === 'wishes' && isGift(item);
  if (!isMine || isOthers || item.primaryRequestStatus === 'completed') return [];
  return ['delete', item.expired ? 'reactivate' : 'edit'];
}

/** How many are after an item, or how often it was given, as far as it is worth a line. */
export function interestIn(item: ActivityItem, { tab, filter }: ListOf) {
  const { numRequests, numOffers, handshakes } = item;
  if (tab === 'wishes' && numOffers > 0) return { of: 'offers', count: numOffers } as const;
  if (filter !== 'handshakes') {
    return numRequests > 0 && ({ of: 'requests', count: numRequests } as const);
  }
  const times = (tab === 'gifts' && handshakes?.total) || 0;
  return times > 1 && ({ of: 'handshakes', count: times } as const);
}

/** The same for the owner, who is led on from there. */
export function drawerOf(item: ActivityItem, list: ListOf) {
  const interest = list.isMine && interestIn(item, list);
  if (!interest) return false;
  if (interest.of !== 'requests') return interest;
  // Once somebody has the gift, the others are out of the running.
  return list.tab === 'gifts' && !item.primaryRequestStatus && interest;
}

/** What a list of all of a member's items leaves under each filter. */
export function keeps(item: ActivityItem, { tab, filter }: ListOf) {
  const { primaryRequestStatus, isOffer, expired, handshakes } = item;
  if (filter === 'expired') return Boolean(expired);
  if (filter === 'handshakes') return Boolean(handshakes);
  if (filter !== 'process') return true;
  if (tab === 'wishes') return isGift(item) || item.numOffers > 0;
  return Boolean(primaryRequestStatus || isOffer || item.numRequests > 0);
}
