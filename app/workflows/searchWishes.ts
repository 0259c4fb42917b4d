import searchWishes from '../state/searchWishes';
import { chosen, searchQuery } from './shared/items';
import { isBusy, loadPage, type Which } from './shared/pagedLists';
import { bind, type Steps } from './shared/steps';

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
    () => isBusy(getState().searchWishes),
  );
}

export const searchWishesWorkers = bind(searchWishes, {
  async get(steps) {
    const page = await load(steps, 'first');
    if (page) steps.dispatch(searchWishes.setSearchType('Search'));
    return page;
  },
  loadMore: (steps) => load(steps, 'next'),
});
