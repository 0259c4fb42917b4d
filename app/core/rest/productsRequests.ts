import type {
  ActivityItem,
  ConditionId,
  Id,
  ProblemReport,
  ProductRequest,
  ProductSummary,
  RejectData,
  RequestListEntry,
} from '../records';
import {
  del,
  delRecord,
  getList,
  getRecord,
  type PageQuery,
  post,
  postRecord,
  put,
  putRecord,
  whole,
} from './endpoint';

/** `params` for one request. */
type For<Params> = { requestId: Id; params: Params };
type RequestsPageQuery = PageQuery & { simple: true; type: 'PRODUCTS' | 'WISHES' };

export const productsRequests = {
  list: getList<RequestsPageQuery, RequestListEntry>('/api/product-request/list/v2'),
  pendings: getList<void, ProductRequest>('/api/product-request/pending-rating'),
  /** The request that has waited longest for the member's rating, if any. */
  pending: getRecord<void, ProductRequest>('/api/product-request/pending-rating/first'),
  get: getRecord<Id, ProductRequest>('/api/product-request/:id/v2', () => ({ simple: true })),
  accept: putRecord<Id, ProductRequest>('/api/product-request/:id/accept'),
  seen: put<Id>('/api/product-request/:id/seen'),
  cancel: del<Id>('/api/product-request/:id/cancel'),
  reject: delRecord<{ requestId: Id; params?: RejectData }, ProductRequest>(
    '/api/product-request/:requestId',
  ),
  confirm: putRecord<Id, ProductRequest>('/api/product-request/:id/confirm-delivery'),
  enableAward: post<{ requestId: Id }>('/api/product-request/:requestId/enable-award', whole),
  rate: postRecord<
    For<{ stars: number; condition?: ConditionId | null; text?: string }>,
    ProductRequest
  >('/api/product-request/:requestId/rate'),
  thanks: postRecord<
    For<{ badges: number[]; text: string; extraPoints: number | string }>,
    ProductRequest
  >('/api/product-request/:requestId/thank'),
  noThanks: postRecord<For<{ reason: string }>, ProductRequest>(
    '/api/product-request/:requestId/no-thank',
  ),
  reportProblem: post<For<ProblemReport>>('/api/product-request/:requestId/report'),
  listProducts: getList<RequestsPageQuery, ActivityItem & ProductSummary>('/api/product/inprocess'),
  listWishes: getList<RequestsPageQuery, ActivityItem>('/api/wish/inprocess'),
};
