import promotion from '../state/promotion';
import { bind } from './shared/steps';

export const promotionWorkers = bind(promotion, {
  fetch({ api, dispatch, during, wait }, { id }) {
    dispatch(promotion.clean()); // It may have been another.
    return during(promotion.setFetching(true), promotion.setFetching(false), async () => {
      const { ok, data } = await wait(api.promotion.fetch({ id }));
      if (ok && data) dispatch(promotion.setPromotion(data));
      return ok;
    });
  },
});
