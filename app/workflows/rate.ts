import { analytics } from '../core/analytics/analytics';
import { navigate } from '../core/navigator/navigator';
import type { ProductRequest } from '../core/records';
import myProfile from '../state/myProfile';
import rate from '../state/rate';
import requests from '../state/requests';
import type { RootState } from '../state/root';
import { settleStep } from './shared/requestLists';
import { bind, busy, type Steps } from './shared/steps';

const { events, trackEvent } = analytics;

/** Leads to the page that says so. */
function showSuccess({ dispatch, follow }: Steps, request: ProductRequest) {
  dispatch(requests.updateRequest(request));
  dispatch(myProfile.get());
  follow(navigate('RateSuccess', { request }));
  return true;
}

const requestOf = ({ rate: { request } }: RootState) => request?.id;

export const rateWorkers = bind(
  rate,
  {
    async get({ api, dispatch, wait }, { requestId }) {
      const { ok, data } = await wait(api.productsRequests.get(requestId));
      if (!ok || !data) return false;
      dispatch(rate.set(data));
      return true;
    },

    sendRate: (steps) =>
      busy(steps, rate, 'Sending', async () => {
        const { api, getState } = steps;
        const { request, rate: written } = getState().rate;
        if (!request) return true; // It has been sent while the button was pressed again.
        const requestId = request.id;
        const params = { stars: written.stars, text: written.text || undefined };
        const rated = await settleStep(
          steps,
          requestId,
          api.productsRequests.rate({ requestId, params }),
          ({ giverRating }) => giverRating?.stars === params.stars,
        );
        if (!rated?.ok || !rated.data) return false;
        trackEvent(events.rate.rate, { request: requestId });
        return showSuccess(steps, rated.data);
      }),

    send: (steps, { noThanks }) =>
      busy(steps, rate, 'Sending', async () => {
        const { api, getState } = steps;
        const { request, rate: written, thankyou } = getState().rate;
        if (!request) return true; // It has been sent while the button was pressed again.
        const requestId = request.id;
        const { stars, text, quality } = written;
        const rating = { stars, text: text || undefined, condition: quality };
        const rated = await settleStep(
          steps,
          requestId,
          api.productsRequests.rate({ requestId, params: rating }),
          ({ receiverRating }) => receiverRating?.stars === stars,
        );
        if (!rated?.ok) return false;

        const isThanked = ({ receiverThankYou, receiverNoThankYou }: ProductRequest) =>
          noThanks ? receiverNoThankYou : receiverThankYou;
        // An earlier try may have got through: the keys in it must not be given twice.
        if (rated.data && isThanked(rated.data)) return showSuccess(steps, rated.data);
        trackEvent(noThanks ? events.rate.noThanks : events.rate.thanks, { request: requestId });
        const { badges, text: thanks, reason, extraPoints } = thankyou;
        const thanked = await settleStep(
          steps,
          requestId,
          noThanks
            ? api.productsRequests.noThanks({ requestId, params: { reason } })
            : api.productsRequests.thanks({
                requestId,
                params: { badges, text: thanks, extraPoints: extraPoints || 0 },
              }),
          isThanked,
        );
        if (!thanked?.ok || !thanked.data) return false;
        trackEvent(events.rate.thanksPoints, { request: requestId });
        return showSuccess(steps, thanked.data);
      }),
  },
  { once: ['send', 'sendRate'], apart: { send: requestOf, sendRate: requestOf } },
);
