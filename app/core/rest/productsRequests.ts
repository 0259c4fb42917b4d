import type { ConditionId, Id, ProblemReport, RejectData, RequestListEntry } from '../records';
import { del, getList, type PageQuery, post, put, whole } from './endpoint';
import { activity, giftInProcess, request } from './readers';

/** `params` for one request. */
type For<Params> = { requestId: Id; params: Params };
type RequestsPageQuery = PageQuery & { simple: true; type: 'PRODUCTS' | 'WISHES' };

export const productsRequests = {
  list: getList<RequestsPageQuery, RequestListEntry>('/api/product-request/list/v2'),
  pendings: request.list('/api/product-request/pending-rating'),
  /** The request that has waited longest for the member's rating, if any. */
  pending: request.get('/api/product-request/pending-rating/first'),
  get: request.get<Id>('/api/product-request/:id/v2', () => ({ simple: true })),
  accept: request.put<Id>('/api/product-request/:id/accept'),
  seen: put<Id>('/api/product-request/:id/seen'),
  cancel: del<Id>('/api/product-request/:id/cancel'),
  reject: request.del<{ requestId: Id; params?: RejectData }>('/api/product-request/:requestId'),
  confirm: request.put<Id>('/api/product-request/:id/confirm-delivery'),
  enableAward: post<{ requestId: Id }>('/api/product-request/:requestId/enable-award', whole),
  rate: request.post<For<{ stars: number; condition?: ConditionId | null; text?: string }>>(
    '/api/product-request/:requestId/rate',
  ),
  thanks: request.post<For<{ badges: number[]; text: string; extraPoints: number | string }>>(
    '/api/product-request/:requestId/thank',
  ),
  noThanks: request.post<For<{ reason: string }>>('/api/product-request/:requestId/no-thank'),
  reportProblem: post<For<ProblemReport>>('/api/product-request/:requestId/report'),
  listProducts: giftInProcess.list<RequestsPageQuery>('/api/product/inprocess'),
  listWishes: activity.list<RequestsPageQuery>('/api/wish/inprocess'),
};
