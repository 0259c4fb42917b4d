/*
 * Fills two paged lists that share one slice, products and wishes. Each list has an object that
 * gives its own actions the general names loadPage works with, so one paging routine serves both,
 * and both requests pass through nearby with the same radius.
 */
import friendsProducts from '../state/friendsProducts';
import { loadPage, nearby, type Which } from './shared/pagedLists';
import { bind, type Steps } from './shared/steps';

/**
 * The four keys must stay below the spread: the later key wins, so these replace whatever the
 * slice has under the same names.
 */
const gifts = {
  ...friendsProducts,
  set: friendsProducts.setProducts,
  load: friendsProducts.loadProducts,
  setNoMore: friendsProducts.setNoMoreProducts,
  incrementPage: friendsProducts.incrementPageProducts,
};
const wishes = {
  ...friendsProducts,
  set: friendsProducts.setWishes,
  load: friendsProducts.loadWishes,
  setNoMore: friendsProducts.setNoMoreWishes,
  incrementPage: friendsProducts.incrementPageWishes,
};

/** Friends may live anywhere. */
const radius = 10_000;

const loadGifts = (which: Which) => (steps: Steps) =>
  loadPage(
    steps,
    gifts,
    which,
    () => steps.getState().friendsProducts.products.pagination,
    (page) => nearby(steps, steps.api.friends.searchProducts, { radius, ...page }),
  );
const loadWishes = (which: Which) => (steps: Steps) =>
  loadPage(
    steps,
    wishes,
    which,
    () => steps.getState().friendsProducts.wishes.pagination,
    (page) => nearby(steps, steps.api.friends.searchWishes, { radius, ...page }),
  );

/**
 * The first pages and the next ones come from the same two factories, so a change there reaches
 * both.
 */
export const friendsProductsWorkers = bind(friendsProducts, {
  getProducts: loadGifts('first'),
  getWishes: loadWishes('first'),
  loadMoreProducts: loadGifts('next'),
  loadMoreWishes: loadWishes('next'),
});
