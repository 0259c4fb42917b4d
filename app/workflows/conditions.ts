import conditions, { getNormalizedConditions } from '../state/conditions';
import { bind } from './shared/steps';

export const conditionsWorkers = bind(conditions, {
  get({ dispatch }) {
    const { ids, byId } = getNormalizedConditions();
    dispatch(conditions.set(ids, byId));
  },
});
