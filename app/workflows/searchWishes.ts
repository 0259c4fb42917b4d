import searchWishes from '../state/searchWishes';
import { chosen, searchQuery } from './items';
import { loadPage, type Which } from './pages';
import { bind, type Steps } from './steps';

function load(steps: Steps, which: Which) {
  const { api, getState } = steps;
  const { search } = getState().searchWishes;
  return loadPage(
    steps,
    searchWishes,
    which,
    () => getState().searchWishes.pagination,
    (query) =>
      api.wishes.search({
        ...searchQuery(steps, search, searchWishes.updateAddress, query),
        text: search.text,
        category_id: chosen(search.category.id),
      }),
  );
}

export const searchWishesWorkers = bind(searchWishes, {
  get: (steps) => load(steps, 'first'),
  loadMore: (steps) => load(steps, 'next'),
});
