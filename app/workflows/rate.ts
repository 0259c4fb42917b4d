import { analytics } from '../core/analytics/analytics';
import { navigate } from '../core/navigator/navigator';
import type { ProductRequest } from '../core/records';
import myProfile from '../state/myProfile';
import rate from '../state/rate';
import requests from '../state/requests';
import { bind, busy, type Steps } from './shared/steps';

const { events, trackEvent } = analytics;

/** Leads to the page that says so. */
function showSuccess({ dispatch }: Steps, request: ProductRequest) {
  dispatch(requests.updateRequest(request));
  dispatch(myProfile.get());
  dispatch(navigate('RateSuccess', { request }));
  return true;
}

export const rateWorkers = bind(rate, {
  async get({ api, dispatch, wait }, { requestId }) {
    const { ok, data } = await wait(api.productsRequests.get(requestId));
    if (!ok || !data) return false;
    dispatch(rate.set(data));
    return true;
  },

  sendRate: (steps) =>
    busy(steps, rate, 'Sending', async () => {
      const { api, getState, wait } = steps;
      const { request, rate: written } = getState().rate;
      if (!request) return false;
      const params = { stars: written.stars, text: written.text || undefined };
      const { ok, data } = await wait(api.productsRequests.rate({ requestId: request.id, params }));
      if (!ok || !data) return false;
      trackEvent(events.rate.rate, { request: request.id });
      return showSuccess(steps, data);
    }),

  send: (steps, { noThanks }) =>
    busy(steps, rate, 'Sending', async () => {
      const { api, getState, wait } = steps;
      const { request, rate: written, thankyou } = getState().rate;
      if (!request) return false;
      const requestId = request.id;
      const { stars, text, quality } = written;
      const rating = { stars, text: text || undefined, condition: quality };
      const rated = await wait(api.productsRequests.rate({ requestId, params: rating }));
      if (!rated.ok) return false;

      trackEvent(noThanks ? events.rate.noThanks : events.rate.thanks, { request: requestId });
      const { badges, text: thanks, reason, extraPoints } = thankyou;
      const { ok, data } = await wait(
        noThanks
          ? api.productsRequests.noThanks({ requestId, params: { reason } })
          : api.productsRequests.thanks({
              requestId,
              params: { badges, text: thanks, extraPoints: extraPoints || 0 },
            }),
      );
      if (!ok || !data) return false;
      trackEvent(events.rate.thanksPoints, { request: requestId });
      return showSuccess(steps, data);
    }),
});
