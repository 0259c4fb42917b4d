import type { Id, ItemSearchQuery, ShareTo, WishBody } from '../records';
import { del, post, put, whole } from './endpoint';
import { type ItemsFilter, ofState } from './products';
import { activity, request, wish, wishCard } from './readers';

/** `params` for one wish. */
type For<Params> = { wishId: Id; params: Params };

export const wishes = {
  delete: del<Id>('/api/wish/:id'),
  edit: wish.put<Partial<WishBody> & { id: Id }>('/api/wish/:id', whole),
  get: wish.getByIdOrSlug('/api/wish'),
  like: post<For<{ liked: boolean }>>('/api/wish/:wishId/like'),
  list: activity.list<Id>('/api/user/:userId/wishes/list'),
  getWishes: activity.list<ItemsFilter>('/api/user/:userId/wishes', ofState),
  offer: request.post<For<{ product_id: Id; message: string }>>('/api/wish/:wishId/offer'),
  offers: request.list<Id>('/api/wish/:id/offers'),
  privatize: put<For<{ private: boolean }>>('/api/wish/:wishId/private'),
  publishWish: wish.post<WishBody>('/api/wish'),
  report: post<For<{ message: string }>>('/api/wish/:wishId/report'),
  repost: post<Id>('/api/wish/:id/repost'),
  reactivate: wish.change<Id>('/api/wish/:id/reactivate'),
  reactivateAll: put('/api/wishes/reactivate'),
  search: wishCard.page<ItemSearchQuery>('/api/wish/search'),
  share: put<For<{ to: ShareTo; notifyMatches?: boolean }>>('/api/wish/:wishId/share'),
  unList: put<Id>('/api/wish/:id/un-list'),
};
