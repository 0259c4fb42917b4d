/*
 * Builds the full pages of a gift and of a wish by laying shared page details over the summary
 * from the lists. What a page holds depends on who calls: description and pictures need the right
 * to see the item, and the requests for a gift go to its owner alone. Later spreads override
 * earlier ones, so the order of the fields matters.
 */
import type { Product, Wish } from '../../app/core/records';
import type { Call } from '../http';
import { canSee, exchangesOf, isExpired, isOpen, primaryOf } from '../rules/items';
import { isLive } from '../rules/keys';
import { isBlockBetween, isGroupVisible } from '../rules/relations';
import type { Item } from '../state';
import { requestView } from './exchanges';
import {
  categories,
  giftSummary,
  locationView,
  progressOf,
  slugOf,
  wishSummary,
} from './itemCards';
import { timeOf } from './members';

/** Who may not see an item gets its name, and whose it is, to ask for more. */
const isVisible = ({ state, me }: Call, item: Item) => canSee(state, me, item);

/** What the pages of gifts and of wishes tell alike. */
function pageView(call: Call, item: Item) {
  const { state, me, address } = call;
  // Names only those of the item's groups that the caller may see, so a group hidden from them
  // doesn't show up here.
  return {
    description: isVisible(call, item) ? item.description : '',
    category: { id: item.categoryId, name: categories[item.categoryId] ?? '' },
    condition: item.condition,
    location: locationView(call, item),
    rejected: item.rejected,
    expired: !primaryOf(state, item) && isExpired(state, item),
    priceReason: item.priceReason,
    private: item.private,
    visibleForFriends: item.visibleForFriends,
    visibleForGroups: state.groups
      .filter((group) => item.visibleForGroups.includes(group.id) && isGroupVisible(group, me.id))
      .map(({ id, name }) => ({ id, name })),
    shipping: item.shipping,
    likes: item.likedBy.size,
    liked: item.likedBy.has(me.id),
    url: address(`/yb/${item.kind === 'wish' ? 'w' : 'g'}/${slugOf(item)}`),
    idSlug: slugOf(item),
  };
}
const isOpenFor = ({ state, me }: Call, item: Item) =>
  isOpen(state, item) && !isBlockBetween(state, item.ownerId, me.id);

export function giftView(call: Call, gift: Item): Product {
  const { state, me } = call;
  const exchanges = exchangesOf(state, gift);
  // The latest request counts, whatever its stage: who cancelled one and asked again gets the new
  // one, and who only cancelled still gets that.
  const mine = exchanges.findLast(({ receiverId }) => receiverId === me.id);
  const isOwner = gift.ownerId === me.id;
  const primary = primaryOf(state, gift);
  const wishId = exchanges.find(({ stage }) => stage === 'offering')?.wishId;
  // The pictures are taken out of the summary so that spreading it can't carry them to someone who
  // may not see the gift; they are put back below only for those who may.
  const { photos = [], photo, overRequested = false, ...summary } = giftSummary(call, gift);
  // For anyone but the owner the list of requests is missing rather than empty, and primaryRequest
  // is null even when the gift is promised.
  return {
    ...summary,
    ...pageView(call, gift),
    ...(isVisible(call, gift) ? { photos, photo: photo as string } : { photos: [] }),
    available_at: timeOf(gift.availableAt),
    openForRequests: !isOwner && isOpenFor(call, gift) && !gift.visibleOnlyForOffers,
    visibleOnlyForOffers: gift.visibleOnlyForOffers,
    ...(wishId && { wish: { id: wishId } }),
    ...(isOwner && { requests: exchanges.filter(isLive).map((one) => requestView(call, one)) }),
    overRequested,
    blockedRequests: gift.blockedRequests,
    myRequest: mine ? requestView(call, mine) : null,
    primaryRequest: primary && isOwner ? requestView(call, primary) : null,
  };
}

export function wishView(call: Call, wish: Item): Wish {
  const summary = wishSummary(call, wish);
  // The photo has to come after the summary, which already holds the pictures; placed before it,
  // the empty list would be overwritten.
  return {
    ...summary,
    ...pageView(call, wish),
    photo: isVisible(call, wish) ? summary.photo : [],
    status: progressOf(call.state, wish),
    openForOffers: isOpenFor(call, wish),
    numOffers: exchangesOf(call.state, wish).filter(isLive).length,
    notifyMatches: wish.notifyMatches,
  };
}
