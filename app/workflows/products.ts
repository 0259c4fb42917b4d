import { analytics } from '../core/analytics/analytics';
import { isLive } from '../core/exchange';
import global, { FLAG_STATUS } from '../core/global';
import { type Id, sameId } from '../core/records';
import myProducts from '../state/myProducts';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import products from '../state/products';
import wishes from '../state/wishes';
import writing, { formOf } from '../state/writing';
import {
  deleteItem,
  dropFromLists,
  gift,
  leaveGone,
  loadItem,
  reactivate,
  reactivateAll,
  says,
  takeFlag,
  tellRefusal,
  toggleLike,
  updateHeld,
} from './shared/items';
import { insist, NOT_FOUND, settle } from './shared/lostAnswers';
import { loadPage, nearby, type Which } from './shared/pagedLists';
import { bind, busy, delivering, overlaid, type Steps } from './shared/steps';

const { events, trackEvent } = analytics;

/** Another gift's list may lie open by the time of the answer: its requests stay. */
const loadRequests = (steps: Steps, productId: Id) =>
  busy(steps, products, 'RequestsFetching', async () => {
    const { api, dispatch, getState, wait } = steps;
    const { ok, data } = await wait(api.products.requestList(productId));
    if (!ok || !data) return false;
    const others = getState().products.requests.filter(
      ({ chat }) => !sameId(chat.subject.product.id, productId),
    );
    dispatch(products.setRequests([...others, ...data]));
    return true;
  });

/** The member's request for a gift, unless it has ended. */
async function requestFor({ api }: Steps, productId: Id, message: string) {
  const { ok, data } = await api.products.get(productId);
  const request = ok && data?.myRequest;
  const isSent = request && request.status !== 'offering' && isLive(request.status);
  return isSent && says(message, request) && request;
}

function loadNearby(steps: Steps, which: Which, filters?: { myFriends: true }) {
  const { api, getState } = steps;
  return loadPage(
    steps,
    products,
    which,
    () => getState().products.pagination,
    (query) => nearby(steps, api.products.search, { ...filters, ...query }),
  );
}

export const productsWorkers = bind(
  products,
  {
    get(steps) {
      steps.dispatch(products.clean());
      return loadNearby(steps, 'first');
    },
    loadMore(steps) {
      const { myFriends } = steps.getState().searchProducts.search.filters;
      return loadNearby(steps, 'next', myFriends ? { myFriends } : undefined);
    },

    getProduct: (steps, { productId, isIdSlug }) => loadItem(steps, gift, productId, isIdSlug),
    toggleLike: (steps, { productId }) => toggleLike(steps, gift, productId),

    report: (steps, { productId, message }) =>
      delivering(steps, { [formOf('product report', productId)]: message }, async () => {
        const { api, dispatch, wait } = steps;
        const { ok, status } = await wait(api.products.report({ productId, params: { message } }));
        if (status === NOT_FOUND) return leaveGone(steps, gift, productId);
        dispatch(products.removeProduct(productId));
        if (ok) dropFromLists(steps, gift, productId);
        trackEvent(events.product.report, { product: productId });
        return ok;
      }),
    async flagAsIncomplete({ api, dispatch, wait }, { productId, message }) {
      const { ok } = await wait(api.products.flagAsIncomplete({ productId, message }));
      trackEvent(events.product.incomplete, { product: productId });
      if (ok) dispatch(products.cleanFlagAsIncomplete());
      return ok;
    },

    request: (steps, { productId, message, bid }) =>
      overlaid(steps, () =>
        busy(steps, products, 'Fetching', async () => {
          const { api, dispatch } = steps;
          const answer = await settle(
            steps,
            api.products.requestProduct({ productId, params: { message, bid } }),
            () => requestFor(steps, productId, message),
          );
          if (answer.status === NOT_FOUND) return leaveGone(steps, gift, productId);
          if (!answer.ok || !answer.data?.chat?.id) return tellRefusal(steps, answer);
          const { data } = answer;
          trackEvent(events.request.request, { product: data.product?.id });
          dispatch(writing.forget(formOf('request', productId), message));
          updateHeld(steps, gift, productId, { myRequest: data });
          // It may have been offered for a wish of the member's.
          if (data.wishId) dispatch(wishes.getOffers(data.wishId));
          dispatch(myProfile.get());
          return data.chat.id;
        }),
      ),

    getRequests: (steps, { productId }) => loadRequests(steps, productId),
    approveAllRequests: (steps, { productId }) =>
      overlaid(steps, async () => {
        const { api, wait } = steps;
        const { ok } = await insist(steps, () => api.products.approveAllRequests(productId));
        await loadRequests(steps, productId);
        const product = await wait(api.products.get(productId));
        if (product.ok && product.data) updateHeld(steps, gift, productId, product.data);
        return ok;
      }),
    updateBlockedRequests: (steps, { blockedRequests }) =>
      overlaid(steps, async () => {
        const { api, dispatch, getState } = steps;
        const { product } = getState().products;
        if (!product) return false;
        const { id, name, description, condition, photos, category, location } = product;
        const { urgent, shipping, visibleForFriends, visibleForGroups } = product;
        const { ok } = await insist(steps, () =>
          api.products.edit({
            id,
            name,
            category_id: category.id,
            description,
            condition,
            photos,
            location_name: location.address,
            location_lat: location.latitude,
            location_lng: location.longitude,
            urgent,
            shipping,
            visibleForFriends,
            visibleForGroups,
            blockedRequests,
          }),
        );
        if (ok && sameId(getState().products.product?.id, id)) {
          dispatch(products.setProductBlockedRequests(blockedRequests));
        }
        return ok;
      }),

    delete: (steps, { productId }) => deleteItem(steps, gift, productId),
    async unListProduct(steps, { productId }) {
      const { api, dispatch } = steps;
      const { ok, data } = await insist(steps, () => api.products.unList(productId));
      const isDone = ok && data !== null;
      if (isDone) {
        trackEvent(events.product.unList, { product: productId });
        dispatch(global.setTrue('unListProductSuccess'));
      }
      return isDone;
    },
    async republish(steps, { productId }) {
      const { api, dispatch, follow } = steps;
      const isFromList = takeFlag(steps, gift.listFlag);
      const { ok, data } = await insist(steps, () => api.products.repost(productId));
      trackEvent(events.product.repost, { product: productId });
      if (!ok || !data) return false;
      if (isFromList) dispatch(gift.reloadList());
      else follow(navigation.product({ product: data }));
      return true;
    },
    reactivate: (steps, { productId }) => reactivate(steps, gift, productId),
    reactivateAll: (steps) => reactivateAll(steps, gift),
    async privatize(steps, { productId, value }) {
      const { api, dispatch } = steps;
      const isFromList = takeFlag(steps, FLAG_STATUS.PRIVATIZE_PRODUCT);
      const params = { private: value };
      const { ok } = await insist(steps, () => api.products.privatize({ productId, params }));
      if (ok && isFromList) {
        trackEvent(events.product.privatize, { product: productId, private: value });
        dispatch(myProducts.setPrivate(productId, value));
      }
      return ok;
    },
  },
  {
    once: [
      'request',
      'toggleLike',
      'report',
      'flagAsIncomplete',
      'delete',
      'republish',
      'reactivate',
    ],
    apart: { getRequests: 'productId', unListProduct: 'productId', privatize: 'productId' },
  },
);
