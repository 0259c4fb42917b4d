import type {
  GiftToOffer,
  Id,
  ItemSearchQuery,
  ItemsSummary,
  Photo,
  ProductBody,
  ShareTo,
} from '../records';
import { del, get, getList, type PageQuery, post, put, reading, whole } from './endpoint';
import { activity, gift, giftCard, request } from './readers';

/** `params` for one gift. */
type For<Params> = { productId: Id; params: Params };

export interface ItemsFilter extends Partial<PageQuery> {
  userId: Id;
  /** "all", "giving", "wishing", "process", "handshakes" or "expired". */
  filter?: string;
}
export const ofState = ({ filter = 'all', page = 1, perPage = 10_000 }: ItemsFilter) => ({
  state: filter,
  page,
  perPage,
});
const simple = () => ({ simple: true });

export const products = {
  delete: del<Id>('/api/product/:id'),
  edit: gift.put<Partial<ProductBody> & { id: Id; blockedRequests?: boolean }>(
    '/api/product/:id',
    whole,
  ),
  flagAsIncomplete: post(
    '/api/product/:productId/flag-as-incomplete',
    ({ message }: { productId: Id; message: string }) => ({ message }),
  ),
  get: gift.getByIdOrSlug('/api/product'),
  giveList: activity.list<Id>('/api/user/:userId/give-list', simple),
  getGifts: activity.list<ItemsFilter>('/api/user/:userId/gifts', ofState),
  /** They come as in the searches or, with a `title`, as in the member's other lists. */
  giveListAvailable: reading(
    getList<{ userId: Id; params: { simple: true } }, GiftToOffer & { title?: string }>(
      '/api/user/:userId/give-available-list',
    ),
    (gifts): GiftToOffer[] =>
      gifts.map(({ title = '', ...gift }) => ({ ...gift, name: gift.name ?? title })),
  ),
  like: post<For<{ liked: boolean }>>('/api/product/:productId/like'),
  privatize: put<For<{ private: boolean }>>('/api/product/:productId/private'),
  publishProduct: gift.post<ProductBody>('/api/product'),
  report: post<For<{ message: string }>>('/api/product/:productId/report'),
  repost: gift.post<Id>('/api/product/:id/repost'),
  reactivate: gift.change<Id>('/api/product/:id/reactivate'),
  reactivateAll: put('/api/products/reactivate'),
  requestList: request.list<Id>('/api/product/:id/request/pending'),
  approveAllRequests: post<Id>('/api/product/:id/request/approve'),
  requestProduct: request.post<For<{ message: string; bid: number }>>(
    '/api/product/:productId/request',
  ),
  search: giftCard.page<ItemSearchQuery>('/api/product/search'),
  share: put<For<{ to: ShareTo }>>('/api/product/:productId/share'),
  unList: post<Id, object>('/api/product/:id/un-list'),
  reList: post<Id>('/api/product/:id/re-list'),
  /** The picture is a data address. */
  uploadImage: post<{ picture: string }, Photo>('/api/product/image'),
  wishList: giftCard.list<Id>('/api/user/:userId/wish-list'),
  wishListArchive: giftCard.list<Id>('/api/user/:userId/wish-list/archive', simple),
  favoritesGifts: activity.page<PageQuery>('/api/product/favorites'),
  favoritesWishes: activity.page<PageQuery>('/api/wish/favorites'),
  favoritesSummary: get<void, { products: number; wishes: number }>('/api/favorites/summary'),
  mySummary: get<Id, { summary: ItemsSummary }>('/api/user/:userId/summary'),
  requestShipping: post<{ productId: Id; params?: object }>(
    '/api/product/:productId/shipping/request',
  ),
};
