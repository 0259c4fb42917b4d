/*
 * Keeps the paged gifts that a search found, together with its words, address, radius and filters
 * in the nested `search`. The update handlers change that object alone and leave the rows in
 * place. The three cleaning handlers all empty the list and differ in how much of the query they
 * keep: all of it, the category alone, or nothing.
 */
import { defineSlice } from '../core/kit/slice';
import type { Address, ProductSummary } from '../core/records';
import { type Category, categoryAll } from './categories';
import { type Condition, conditionAll } from './conditions';
import { emptyList, type PagedList, pagedList } from './shared/lists';
import { within } from './shared/tableLines';

export interface GiftFilters {
  category: Category;
  condition: Condition;
  recent: boolean;
  noReserved: boolean;
  expiring: boolean;
  keysLess: boolean;
  requestsLess: boolean;
  /**
   * While this is on, the handlers below let only `recent` differ from the initial filters:
   * switching it either way resets the others, and choosing any of those others switches it off.
   */
  myFriends: boolean;
}
/**
 * The initial state, `resetFilters` and the friends switch all start from this one object, so
 * handlers must copy it and never write into it.
 */
export const initialFilters: GiftFilters = {
  category: categoryAll,
  condition: conditionAll,
  recent: false,
  noReserved: false,
  expiring: false,
  keysLess: false,
  requestsLess: false,
  myFriends: false,
};

interface SearchProductsState extends PagedList<ProductSummary> {
  /** False when the gifts found lie farther away: `nearbyDistance` metres. */
  nearbyResults: boolean;
  nearbyDistance: number;
  searchType: string | null;
  search: {
    text: string;
    /** Empty stands for the member's main address. */
    address: Partial<Address> | null;
    /** In kilometres; 3000 is no limit. */
    radius: number;
    filters: GiftFilters;
  };
}
const initialState: SearchProductsState = {
  ...emptyList(20),
  nearbyResults: true,
  nearbyDistance: 0,
  searchType: null,
  search: { text: '', address: {}, radius: 3000, filters: initialFilters },
};

/**
 * What follows the spread of `pagedList` replaces entries of the same name: `get` takes an
 * argument here, and `clean` keeps the query, which the shared one would drop. The spread
 * therefore has to stay first.
 */
const slice = defineSlice('SEARCH_PRODUCTS_', initialState, (kit) => ({
  ...pagedList(kit, initialState),
  get: kit.command((isWishesSearch?: boolean) => ({ isWishesSearch })),
  setNearbyResults: kit.put('nearbyResults'),
  setNearbyDistance: kit.put('nearbyDistance'),
  setSearchType: kit.put('searchType'),

  ...within(kit, 'search', ({ on, put, patch }) => {
    // Choosing any of these ends a search among friends.
    const filter = <Name extends keyof GiftFilters>(name: Name) =>
      on(
        (value: GiftFilters[Name]) => ({ [name]: value }),
        (search, change) => ({
          ...search,
          filters: { ...search.filters, myFriends: false, ...change },
        }),
      );
    // In each of these the change is spread last, so the chosen value wins. From `recent` and
    // `myFriends` both on, `updateKeysLess(true)` keeps `recent`, sets `keysLess` and clears
    // `myFriends`. `updateMyFriends(true)` builds on the initial filters instead, so `recent` is
    // lost.
    return {
      updateText: put('text'),
      updateAddress: put('address'),
      updateRadius: put('radius'),
      updateCategory: filter('category'),
      updateCondition: filter('condition'),
      updateNoReserved: filter('noReserved'),
      updateExpiring: filter('expiring'),
      updateKeysLess: filter('keysLess'),
      updateRequestsLess: filter('requestsLess'),
      updateRecent: on(
        (recent: boolean) => ({ recent }),
        (search, change) => ({ ...search, filters: { ...search.filters, ...change } }),
      ),
      updateMyFriends: on(
        (myFriends: boolean) => ({ myFriends }),
        (search, change) => ({ ...search, filters: { ...initialFilters, ...change } }),
      ),
      ...patch({ resetFilters: { filters: initialFilters } }),
    };
  }),

  clean: kit.on(({ search }) => ({ ...initialState, search })),
  // Nothing sends these yet.
  cleanDeep: kit.on(() => initialState),
  cleanSearch: kit.on(({ search: { filters } }) => ({
    ...initialState,
    search: {
      ...initialState.search,
      filters: { ...initialFilters, category: filters.category },
    },
  })),
}));
export const { types: SearchProductsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
