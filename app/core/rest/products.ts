import type {
  ActivityItem,
  GiftToOffer,
  Id,
  ItemSearchQuery,
  ItemsSummary,
  Photo,
  Product,
  ProductBody,
  ProductRequest,
  ProductSummary,
  ShareTo,
} from '../records';
import {
  del,
  get,
  getByIdOrSlug,
  getList,
  getPage,
  type PageQuery,
  post,
  postRecord,
  put,
  putRecord,
  reading,
  whole,
} from './endpoint';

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
  edit: putRecord<Partial<ProductBody> & { id: Id; blockedRequests?: boolean }, Product>(
    '/api/product/:id',
    whole,
  ),
  flagAsIncomplete: post(
    '/api/product/:productId/flag-as-incomplete',
    ({ message }: { productId: Id; message: string }) => ({ message }),
  ),
  get: getByIdOrSlug<Product>('/api/product'),
  giveList: getList<Id, ActivityItem>('/api/user/:userId/give-list', simple),
  getGifts: getList<ItemsFilter, ActivityItem>('/api/user/:userId/gifts', ofState),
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
  publishProduct: postRecord<ProductBody, Product>('/api/product'),
  report: post<For<{ message: string }>>('/api/product/:productId/report'),
  repost: postRecord<Id, Product>('/api/product/:id/repost'),
  reactivate: putRecord<Id, Product>('/api/product/:id/reactivate'),
  reactivateAll: put('/api/products/reactivate'),
  requestList: getList<Id, ProductRequest>('/api/product/:id/request/pending'),
  approveAllRequests: post<Id>('/api/product/:id/request/approve'),
  requestProduct: postRecord<For<{ message: string; bid: number }>, ProductRequest>(
    '/api/product/:productId/request',
  ),
  search: getPage<ItemSearchQuery, ProductSummary>('/api/product/search'),
  share: put<For<{ to: ShareTo }>>('/api/product/:productId/share'),
  unList: post<Id, object>('/api/product/:id/un-list'),
  reList: post<Id>('/api/product/:id/re-list'),
  /** The picture is a data address. */
  uploadImage: post<{ picture: string }, Photo>('/api/product/image'),
  wishList: getList<Id, ProductSummary>('/api/user/:userId/wish-list'),
  wishListArchive: getList<Id, ProductSummary>('/api/user/:userId/wish-list/archive', simple),
  favoritesGifts: getPage<PageQuery, ActivityItem>('/api/product/favorites'),
  favoritesWishes: getPage<PageQuery, ActivityItem>('/api/wish/favorites'),
  favoritesSummary: get<void, { products: number; wishes: number }>('/api/favorites/summary'),
  mySummary: get<Id, { summary: ItemsSummary }>('/api/user/:userId/summary'),
  requestShipping: post<{ productId: Id; params?: object }>(
    '/api/product/:productId/shipping/request',
  ),
};
