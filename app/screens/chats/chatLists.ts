import type { ActivityItem } from '../../core/records';
import { trans } from '../../core/texts/trans';
import chat from '../../state/chat';
import type { Side } from '../../state/shared/requestLists';

/** The older lists hold a row for each chat, the newer ones a tile for each gift or wish. */
export const chatLists = {
  ProductsChats: { slice: 'requests', side: 'Products', refresh: chat.refreshProducts },
  WishesChats: { slice: 'requests', side: 'Wishes', refresh: chat.refreshWishes },
  ProductsChatsV2: { slice: 'requestsV2', side: 'Products', refresh: chat.refreshProductsV2 },
  WishesChatsV2: { slice: 'requestsV2', side: 'Wishes', refresh: chat.refreshWishesV2 },
} as const;
export type ChatList = (typeof chatLists)[keyof typeof chatLists];

/** Whom an item concerns, as its tile says. */
export const detailOf = ({ numRequests, name }: ActivityItem, side: Side) =>
  side === 'Products' ? trans('myActivity.gifts.requests', { count: numRequests }) : name;

/** What a touch opens: all who are in touch about the item, or the only chat that matters. */
export function targetOf(item: ActivityItem, side: Side) {
  const { type, multiple, primaryRequestStatus, activeRequests = 0 } = item;
  if (side === 'Products')
    return multiple || primaryRequestStatus !== 'completed' ? 'RequestList' : 'Chat';
  return type === 'wish' && activeRequests > 1 ? 'OffersList' : 'Chat';
}
