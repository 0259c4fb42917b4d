import { day, type Item, type Kind, type Member, type State } from '../state';
import { isLive } from './keys';
import { areFriends, groupsOf, isBlockBetween } from './relations';

export const exchangesOf = ({ exchanges }: State, { id }: Item) =>
  exchanges.filter(({ giftId, wishId }) => giftId === id || wishId === id);

/** The exchange that has the item, if any; a gift with several alike is free again after each. */
export const primaryOf = (state: State, item: Item) =>
  exchangesOf(state, item).findLast(
    ({ stage, completedAt }) => stage === 'accepted' && !(item.multiple && completedAt),
  );

/** Whether the gift has been given away, or the wish fulfilled. */
export const hasEnded = (state: State, item: Item) => Boolean(primaryOf(state, item)?.completedAt);

export const lifetime = 60 * day;
export const isExpired = (state: State, { publishedAt }: Item) =>
  state.now() - publishedAt > lifetime;

/** Whether the item stands in the lists, reserved or not. */
export const isOnOffer = (state: State, item: Item) =>
  item.isListed &&
  !item.isDeleted &&
  !item.rejected &&
  !isExpired(state, item) &&
  !hasEnded(state, item);

/**
 * Whether it takes new requests, or offers. A wish does until one of them has fulfilled it, and a gift
 * with several alike while there are more.
 */
export const isOpen = (state: State, item: Item) =>
  isOnOffer(state, item) &&
  !item.blockedRequests &&
  (item.kind === 'wish' || item.multiple || !primaryOf(state, item));

export function canSee(state: State, me: Member, item: Item): boolean {
  if (item.ownerId === me.id) return true;
  if (isBlockBetween(state, item.ownerId, me.id)) return false;
  const myGroups = new Set(groupsOf(state, me.id).map(({ id }) => id));
  return (
    !item.private ||
    (item.visibleForFriends && areFriends(state, item.ownerId, me.id)) ||
    item.visibleForGroups.some((id) => myGroups.has(id)) ||
    exchangesOf(state, item).some(({ receiverId }) => receiverId === me.id)
  );
}

export const liveRequests = (state: State, gift: Item) =>
  exchangesOf(state, gift).filter((one) => isLive(one) && one.stage !== 'offering');

export const blankItem = (state: State, kind: Kind, ownerId: number): Item => ({
  id: state.newId(),
  kind,
  ownerId,
  title: '',
  description: '',
  categoryId: 7,
  condition: 'GOOD',
  photos: [],
  place: { name: '', lat: Number.NaN, lng: Number.NaN },
  publishedAt: state.now(),
  availableAt: state.now(),
  price: 0,
  priceReason: null,
  urgent: false,
  multiple: false,
  shipping: false,
  shipmentRequested: false,
  private: false,
  visibleForFriends: false,
  visibleForGroups: [],
  visibleOnlyForOffers: false,
  blockedRequests: false,
  notifyMatches: false,
  likedBy: new Set(),
  reportedBy: new Set(),
  rejected: false,
  isListed: true,
  isDeleted: false,
});
