import promotion from '../state/promotion';
import { NOT_FOUND } from './shared/lostAnswers';
import { bind } from './shared/steps';

export const promotionWorkers = bind(promotion, {
  fetch({ api, dispatch, during, wait }, { id }) {
    dispatch(promotion.clean()); // It may have been another.
    return during(promotion.setFetching(true), promotion.setFetching(false), async () => {
      const { ok, data, status } = await wait(api.promotion.fetch({ id }));
      if (status === NOT_FOUND) return 'gone';
      if (!ok || !data) return false;
      dispatch(promotion.setPromotion(data));
      return 'there';
    });
  },
});
