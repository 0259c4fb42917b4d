import type { Id, MonthlyExchangeCount, UserSummary } from '../records';
import { get, getList, type MemberPageQuery, type PageQuery, post, whole } from './endpoint';
import { handshake } from './readers';

type Liking = { handshakeId: Id; params: { liked: boolean } };

const ofMember = (path: string) =>
  handshake.list<MemberPageQuery>(`/api/user/:userId/${path}`, whole);
/** By month, the oldest first. */
const monthly = (path: string) =>
  getList<{ userId: Id }, MonthlyExchangeCount>(`/api/user/:userId/${path}`, whole);

export const handshakes = {
  get: handshake.getByIdOrSlug('/api/handshake'),
  getGiftList: handshake.list<Id>('/api/product/:productId/given-handshakes'),
  getList: ofMember('handshakes'),
  getRatings: ofMember('handshakes/ratings'),
  getThanks: ofMember('handshakes/thanks'),
  getMonthlyHandshakes: monthly('handshakes/monthly'),
  getMonthlyGroupshakes: monthly('groupshakes/monthly'),
  like: post<Liking>('/api/handshake/:handshakeId/like'),
  ranking: getList<PageQuery, UserSummary>('/api/user/friend/handshake/ranking'),
  summary: get<void, { total: number; products: number; wishes: number }>(
    '/api/user/friend/handshake/summary',
  ),
};
