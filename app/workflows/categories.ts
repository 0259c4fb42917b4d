import categories, { getNormalizedCategories } from '../state/categories';
import { bind } from './shared/steps';

export const categoriesWorkers = bind(categories, {
  get({ dispatch }) {
    const { ids, byId } = getNormalizedCategories();
    dispatch(categories.set(ids, byId));
  },
});
