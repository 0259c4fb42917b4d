import { analytics } from '../core/analytics/analytics';
import { isLive } from '../core/exchange';
import { navigate } from '../core/navigator/navigator';
import { type Id, sameId } from '../core/records';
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
  wish,
} from './shared/items';
import { insist, isGone, NOT_FOUND, settle } from './shared/lostAnswers';
import { loadPage, nearby, type Which } from './shared/pagedLists';
import { bind, busy, delivering, fail, type Steps } from './shared/steps';

const { events, trackEvent } = analytics;

function loadNearby(steps: Steps, which: Which) {
  const { api, getState } = steps;
  return loadPage(
    steps,
    wishes,
    which,
    () => getState().wishes.pagination,
    (query) => nearby(steps, api.wishes.search, query),
  );
}

/** The offer of a gift for a wish, unless it has ended: the member's own gift lists it. */
async function offerOf({ api }: Steps, productId: Id, wishId: Id, message: string) {
  const { ok, data } = await api.products.get(productId);
  return (
    ok &&
    data?.requests?.find(
      (offer) => sameId(offer.wishId, wishId) && isLive(offer.status) && says(message, offer),
    )
  );
}

export const wishesWorkers = bind(
  wishes,
  {
    get(steps) {
      steps.dispatch(wishes.clean());
      return loadNearby(steps, 'first');
    },
    loadMore: (steps) => loadNearby(steps, 'next'),

    getWish: (steps, { wishId, isIdSlug }) => loadItem(steps, wish, wishId, isIdSlug),
    toggleLike: (steps, { wishId }) => toggleLike(steps, wish, wishId),
    report: (steps, { wishId, message }) =>
      delivering(steps, { [formOf('wish report', wishId)]: message }, async () => {
        const { api, wait } = steps;
        const { ok, status } = await wait(api.wishes.report({ wishId, params: { message } }));
        if (status === NOT_FOUND) return leaveGone(steps, wish, wishId);
        if (ok) dropFromLists(steps, wish, wishId);
        trackEvent(events.wish.report, { wish: wishId });
        return ok;
      }),

    getOffers: (steps, { wishId }) =>
      busy(steps, wishes, 'Fetching', async () => {
        const { api, dispatch, getState, wait } = steps;
        const { ok, data } = await wait(api.wishes.offers(wishId));
        if (!ok || !data) return false;
        const others = getState().wishes.offers.filter((offer) => !sameId(offer.wishId, wishId));
        dispatch(wishes.setOffers([...others, ...data]));
        return true;
      }),
    offer: (steps, { wishId, productId, message }) =>
      busy(steps, wishes, 'Fetching', async () => {
        const { api, dispatch, follow, wait } = steps;
        const params = { product_id: productId, message };
        const answer = await settle(steps, api.wishes.offer({ wishId, params }), () =>
          offerOf(steps, productId, wishId, message),
        );
        if (answer.status === NOT_FOUND) {
          const isWishGone = await wait(isGone(api.wishes.get(wishId)));
          return isWishGone ? leaveGone(steps, wish, wishId) : leaveGone(steps, gift, productId);
        }
        if (!answer.ok || !answer.data?.chat?.id) return tellRefusal(steps, answer);
        dispatch(writing.forget(formOf('offer', wishId), message));
        const { id: chatId } = answer.data.chat;
        // The chat opens over the wish.
        follow(navigate('MainTab'));
        follow(navigate('Wish', { wish: { id: wishId } }));
        follow(navigate('Chat', { chatId }));
        trackEvent(events.wish.offer, { wish: wishId });
        return chatId;
      }),

    delete: (steps, { wishId }) => deleteItem(steps, wish, wishId),
    async unList(steps, { wishId }) {
      const { ok } = await insist(steps, () => steps.api.wishes.unList(wishId));
      trackEvent(events.wish.unList, { wish: wishId });
      return ok || fail(steps);
    },
    async repost(steps, { wishId }) {
      const isFromList = takeFlag(steps, wish.listFlag);
      const { ok } = await insist(steps, () => steps.api.wishes.repost(wishId));
      trackEvent(events.wish.repost, { wish: wishId });
      if (isFromList) steps.dispatch(wish.reloadList());
      return ok;
    },
    reactivate: (steps, { wishId }) => reactivate(steps, wish, wishId),
    reactivateAll: (steps) => reactivateAll(steps, wish),
    async privatize(steps, { wishId, value }) {
      const params = { private: value };
      const { ok } = await insist(steps, () => steps.api.wishes.privatize({ wishId, params }));
      trackEvent(events.wish.privatize, { wish: wishId, private: value });
      return ok;
    },
  },
  {
    once: ['offer', 'toggleLike', 'report', 'delete', 'repost', 'reactivate'],
    apart: { getOffers: 'wishId', unList: 'wishId', privatize: 'wishId' },
  },
);
