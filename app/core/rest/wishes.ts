import type {
  ActivityItem,
  Id,
  ItemSearchQuery,
  ProductRequest,
  ShareTo,
  Wish,
  WishBody,
  WishSummary,
} from '../records';
import {
  del,
  getByIdOrSlug,
  getList,
  getPage,
  post,
  postRecord,
  put,
  putRecord,
  whole,
} from './endpoint';
import { type ItemsFilter, ofState } from './products';

/** `params` for one wish. */
type For<Params> = { wishId: Id; params: Params };

export const wishes = {
  delete: del<Id>('/api/wish/:id'),
  edit: putRecord<Partial<WishBody> & { id: Id }, Wish>('/api/wish/:id', whole),
  get: getByIdOrSlug<Wish>('/api/wish'),
  like: post<For<{ liked: boolean }>>('/api/wish/:wishId/like'),
  list: getList<Id, ActivityItem>('/api/user/:userId/wishes/list'),
  getWishes: getList<ItemsFilter, ActivityItem>('/api/user/:userId/wishes', ofState),
  offer: postRecord<For<{ product_id: Id; message: string }>, ProductRequest>(
    '/api/wish/:wishId/offer',
  ),
  offers: getList<Id, ProductRequest>('/api/wish/:id/offers'),
  privatize: put<For<{ private: boolean }>>('/api/wish/:wishId/private'),
  publishWish: postRecord<WishBody, Wish>('/api/wish'),
  report: post<For<{ message: string }>>('/api/wish/:wishId/report'),
  repost: post<Id>('/api/wish/:id/repost'),
  reactivate: putRecord<Id, Wish>('/api/wish/:id/reactivate'),
  reactivateAll: put('/api/wishes/reactivate'),
  search: getPage<ItemSearchQuery, WishSummary>('/api/wish/search'),
  share: put<For<{ to: ShareTo; notifyMatches?: boolean }>>('/api/wish/:wishId/share'),
  unList: put<Id>('/api/wish/:id/un-list'),
};
