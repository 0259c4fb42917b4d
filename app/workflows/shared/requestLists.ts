/*
 * Builds the workers for exchange requests, for whichever of the two slices is passed in. The chat
 * lists are loaded through a `ChatList`, which hides where each side keeps its rows and cursor.
 * Accepting, rejecting and confirming share one path: the call goes to `advance`, which lets
 * `settleStep` find out whether the step was taken although its answer failed, and then updates
 * profile and chat. Each worker gives a truthy result only on success, and the names in
 * `requestsOnce` are those that must not run twice.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import { isLive, type Role, roleIn } from '../../core/exchange';
import global from '../../core/global';
import type { PagePagination } from '../../core/pagination';
import {
  type Id,
  type ProblemReport,
  type ProductRequest,
  type RejectData,
  type RequestStatus,
  sameId,
} from '../../core/records';
import type { Api } from '../../core/rest/api';
import type { ApiResponse } from '../../core/rest/client';
import type { PageQuery } from '../../core/rest/endpoint';
import chat from '../../state/chat';
import { errorModals } from '../../state/dialogs/errors';
import { modalCatalogue } from '../../state/dialogs/questions';
import myProfile from '../../state/myProfile';
import navigation from '../../state/navigation';
import products from '../../state/products';
import type requests from '../../state/requests';
import type requestsV2 from '../../state/requestsV2';
import type { RootState } from '../../state/root';
import type { Side } from '../../state/shared/requestLists';
import wishes from '../../state/wishes';
import { formOf } from '../../state/writing';
import { tellRefusal } from './items';
import { found, insist, settle } from './lostAnswers';
import { busy, busyWith, delivering, fail, overlaid, type Steps } from './steps';

const { events, trackEvent } = analytics;

type Slice = typeof requests | typeof requestsV2;

/** One side of the chat lists: how it is asked for and kept. */
export interface ChatList<Row = unknown> {
  slice: Slice;
  /**
   * Becomes part of creator names, as in `setNoMore` plus the side, so its values have to match
   * the names in the slice.
   */
  side: Side;
  ask(api: Api, query: PageQuery & { simple: true }): Promise<ApiResponse<Row[]>>;
  /** Where the list is, and how many rows it holds. */
  read(state: RootState): { pagination: PagePagination; count: number };
  /**
   * `set` takes the rows of a refresh, `load` those of a further page.
   */
  set(rows: Row[]): UnknownAction;
  load(rows: Row[]): UnknownAction;
}

/** Loads all the rows anew that the list has by now. */
export const refreshList = (steps: Steps, { slice, side, ...list }: ChatList) =>
  busyWith(steps, slice[`set${side}Fetching`], async () => {
    const { api, dispatch, getState, wait } = steps;
    dispatch(global.cleanIntervals());
    const { pagination, count } = list.read(getState());
    // One request covers all that is shown: with 30 rows held and a page size of 10, it asks for
    // page 1 with 30. A shorter list still asks for a full page.
    const perPage = Math.max(count, pagination.perPage);
    const { ok, data } = await wait(list.ask(api, { page: 1, perPage, simple: true }));
    if (!ok || !data) return false;
    dispatch(list.set(data));
    // The larger size must be kept with the rows. After a refresh of 30, page 2 has to mean rows
    // 31 to 60; with the old size of 10 it would bring 11 to 20 again.
    dispatch(slice[`set${side}PerPage`](perPage));
    dispatch(slice[`incrementPage${side}`]());
    return true;
  });

/** Any page that brings nothing ends the list until its next refresh. */
const loadMore = (steps: Steps, { slice, side, ...list }: ChatList) =>
  busyWith(steps, slice[`set${side}FetchingLoadmore`], async () => {
    const { api, dispatch, getState, wait } = steps;
    // The object itself is remembered, since the check after the request compares by identity.
    // That relies on reducers putting a new object in place whenever the cursor changes.
    const { pagination } = list.read(getState());
    const { page, perPage } = pagination;
    const { ok, data } = await wait(list.ask(api, { page, perPage, simple: true }));
    // Refreshed meanwhile.
    if (list.read(getState()).pagination !== pagination) return false;
    if (!ok || !data?.length) {
      dispatch(slice[`setNoMore${side}`](true));
      // An empty page is a success and a failed one is not, though both stop the paging.
      return ok;
    }
    dispatch(list.load(data));
    dispatch(slice[`incrementPage${side}`]());
    return true;
  });

/** Whether a step has been taken, perhaps some time ago. */
type Done = (status: RequestStatus, role: Role) => boolean;
/**
 * A request that still reads `offering` or `requested` has not been accepted. Later live statuses
 * count, as the exchange may have moved on before anyone looks.
 */
const isAccepted: Done = (status) => isLive(status) && !['offering', 'requested'].includes(status);
/**
 * Serves both as the test for a rejection and, in `settleStep`, as the sign that the other member
 * has ended the exchange.
 */
const isOver = (status: RequestStatus) => ['rejected', 'cancelled', 'closed'].includes(status);
/**
 * A confirmation by the other role alone doesn't count.
 */
const isConfirmed: Done = (status, role) =>
  [`confirmed_by_${role}`, 'delivered', 'rated', 'completed'].includes(status);

/**
 * Settles what a member has sent about an exchange. The other one may have ended it meanwhile: then
 * the member is told so, and it gives nothing.
 */
export async function settleStep(
  steps: Steps,
  requestId: Id,
  call: Promise<ApiResponse<ProductRequest>>,
  isDone: (request: ProductRequest) => unknown,
) {
  // Written only by the look that `settle` makes after a failed answer. It stays false when the
  // call succeeds or when the look fails too.
  let isEnded = false;
  const answer = await settle(steps, call, () =>
    found(steps.api.productsRequests.get(requestId), (request) => {
      // Noted before `isDone` decides. If a confirmation fails and the request reads `cancelled`,
      // `isDone` is false, `settle` gives back the failed answer, and this flag explains why.
      isEnded = isOver(request.status);
      return isDone(request);
    }),
  );
  // Success is checked first because a rejection wants the request to be over: there `isEnded` is
  // true and the step is still done.
  if (answer.ok || !isEnded) return answer;
  fail(steps, errorModals.REQUEST_ENDED);
  // Differs from a failed answer so that the caller knows the member has been told and shows no
  // second message.
  return undefined;
}

/** Takes a step of the exchange and shows where it stands then. */
async function advance(
  steps: Steps,
  requestId: Id,
  event: AnalyticsEvent,
  call: Promise<ApiResponse<ProductRequest>>,
  isDone: Done,
) {
  const { dispatch, getState } = steps;
  const me = getState().auth.user?.id;
  const answer = await settleStep(steps, requestId, call, (request) =>
    isDone(request.status, roleIn(request, me)),
  );
  if (!answer) return false;
  const { ok, data } = answer;
  if (!ok || !data) return tellRefusal(steps, answer);
  // Also reached when the answer got lost but the look showed the step as taken, so such a step is
  // reported too.
  trackEvent(event, { request: requestId });
  dispatch(myProfile.get());
  dispatch(chat.updateStatus(data.chat?.id, data.status));
  return true;
}

/** Brings the list up to date that a request was answered from. */
function reloadItem({ dispatch }: Steps, { productId, wishId }: RejectData = {}) {
  // Without `data` nothing is reloaded; with both ids, both lists are.
  if (productId) dispatch(products.getRequests(productId));
  if (wishId) dispatch(wishes.getOffers(wishId));
}

/** Takes an answered request off the list at once. */
function dropRequest(
  { dispatch, getState }: Steps,
  requestId: Id,
  { productId, wishId }: RejectData,
) {
  const others = (list: ProductRequest[]) => list.filter(({ id }) => !sameId(id, requestId));
  if (productId) dispatch(products.setRequests(others(getState().products.requests)));
  if (wishId) dispatch(wishes.setOffers(others(getState().wishes.offers)));
}

/**
 * When the call fails, the request that the slice holds is left as it was.
 */
const load =
  (slice: Slice) =>
  (steps: Steps, { requestId }: { requestId: Id }) =>
    busyWith(steps, slice.setFetching, async () => {
      const { ok, data } = await steps.wait(steps.api.productsRequests.get(requestId));
      if (!ok || !data) return false;
      steps.dispatch(slice.setRequest(data));
      return true;
    });

/** What both versions of the chat lists answer alike. */
export const requestWorkers = (slice: Slice, gifts: ChatList, wants: ChatList) => ({
  listProducts: (steps: Steps) => refreshList(steps, gifts),
  listWishes: (steps: Steps) => refreshList(steps, wants),
  loadMoreProducts: (steps: Steps) => loadMore(steps, gifts),
  loadMoreWishes: (steps: Steps) => loadMore(steps, wants),

  get: load(slice),
  check: load(slice),

  async seen({ api, wait }: Steps, { requestId }: { requestId: Id }) {
    return (await wait(api.productsRequests.seen(requestId))).ok;
  },
  accept: (steps: Steps, { requestId, data }: { requestId: Id; data?: RejectData }) =>
    busy(steps, slice, 'Sending', async () => {
      // The request is sent here, once; `advance` gets the running promise and, if it fails, only
      // reads the request.
      const call = steps.api.productsRequests.accept(requestId);
      const isDone = await advance(steps, requestId, events.request.accept, call, isAccepted);
      // Done whether or not the step succeeded, since a refusal can mean that the list shown is
      // out of date.
      reloadItem(steps, data);
      return isDone;
    }),
  reject: (steps: Steps, { requestId, data }: { requestId: Id; data?: RejectData }) =>
    busy(steps, slice, 'Sending', () =>
      overlaid(steps, async () => {
        const call = steps.api.productsRequests.reject({ requestId, params: data });
        const isDone = await advance(steps, requestId, events.request.reject, call, isOver);
        // Only after success, or a request that still stands would vanish from the list. The
        // reload below then brings what the back-end holds.
        if (isDone && data) dropRequest(steps, requestId, data);
        reloadItem(steps, data);
        return isDone;
      }),
    ),
  confirm: (steps: Steps, { requestId }: { requestId: Id }) =>
    busy(steps, slice, 'Sending', () => {
      const call = steps.api.productsRequests.confirm(requestId);
      return advance(steps, requestId, events.request.confirmDelivery, call, isConfirmed);
    }),

  /** Reminds the member of a rating that is due. */
  showPending({ dispatch, getState }: Steps, { request }: { request: ProductRequest }) {
    // The request may be absent at run time despite its type.
    if (!request?.id) return false;
    dispatch(slice.setPendings([request]));
    const me = getState().auth.user?.id;
    const { id: chatId, starter, recipient, subject } = request.chat;
    const { name: product, user_id: giverId } = subject.product;
    const { name: user } = sameId(recipient.id, me) ? starter : recipient;
    // Who gives depends on whose product it is, not on who started the chat. If the product
    // belongs to 9, member 7 gets the receiver's question.
    const remind = sameId(giverId, me)
      ? modalCatalogue.RATE_PENDING_GIVER
      : modalCatalogue.RATE_PENDING_RECEIVER;
    const question = remind({ user, points: request.bid, product });
    const action = navigation.pendingRate({ request, chatId });
    dispatch(global.modalRequest({ ...question, action }));
    return true;
  },

  requestShipping: (steps: Steps, { productId }: { productId: Id }) =>
    busyWith(steps, slice.setFetching, async () => {
      // Passed as a function because `insist` may have to send it a second time when no answer
      // comes.
      const { ok } = await insist(steps, () => steps.api.products.requestShipping({ productId }));
      if (ok) steps.dispatch(slice.setShipping(productId));
      return ok;
    }),
  // The form key holds the request id, so reports on different requests are kept apart.
  reportProblem: (steps: Steps, { requestId, params }: { requestId: Id; params: ProblemReport }) =>
    delivering(steps, { [formOf('request report', requestId)]: params }, async () => {
      const { api, wait } = steps;
      const { ok } = await wait(api.productsRequests.reportProblem({ requestId, params }));
      trackEvent(events.request.reportProblem, { request: requestId });
      return ok;
    }),
});
/** What must not happen twice. */
export const requestsOnce: (keyof ReturnType<typeof requestWorkers>)[] = [
  'accept',
  'reject',
  'confirm',
  'requestShipping',
  'reportProblem',
];
