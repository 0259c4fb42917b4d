import { pageMetaHelpers } from '../core/pagination';
import type { Page, ProductSummary, WishSummary } from '../core/records';
import searchProducts from '../state/searchProducts';
import { chosen, searchQuery } from './shared/items';
import { isBusy, loadPage, type Which } from './shared/pagedLists';
import { bind, type Steps } from './shared/steps';

function load(steps: Steps, which: Which, isWishesSearch = false) {
  const { api, getState } = steps;
  const { text, filters, ...area } = getState().searchProducts.search;
  const { category, condition, ...switches } = filters;
  const turnedOn = Object.entries(switches).filter(([, isOn]) => isOn);
  return loadPage<ProductSummary | WishSummary, Page<ProductSummary | WishSummary>>(
    steps,
    searchProducts,
    which,
    () => getState().searchProducts.pagination,
    (query) =>
      (isWishesSearch ? api.wishes : api.products).search({
        ...searchQuery(steps, area, searchProducts.updateAddress, query),
        text: text || null,
        category_id: chosen(category.id),
        condition: chosen(condition.id),
        ...Object.fromEntries(turnedOn),
      }),
    () => isBusy(getState().searchProducts),
  );
}

export const searchProductsWorkers = bind(searchProducts, {
  async get(steps, { isWishesSearch }) {
    const page = await load(steps, 'first', isWishesSearch);
    if (!page) return false;
    steps.dispatch(searchProducts.setSearchType('Search'));
    if (pageMetaHelpers.isFirstPage(page.meta)) {
      const { getNearbyDistance, getNearbyResults } = pageMetaHelpers;
      steps.dispatch(searchProducts.setNearbyResults(getNearbyResults(page.meta)));
      steps.dispatch(searchProducts.setNearbyDistance(getNearbyDistance(page.meta) ?? 0));
    }
    return true;
  },
  loadMore: (steps) => load(steps, 'next'),
});
