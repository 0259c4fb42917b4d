/*
 * Keeps the paged wishes that a search found, with the query in the nested `search`. No choice
 * excludes another here: each update handler is bound to one field, and `myFriends` may stay on
 * beside any category. `clean` is the one of the shared paged list, so it drops the query along
 * with the rows, unlike its namesake for gifts.
 */
import { defineSlice } from '../core/kit/slice';
import type { Address, WishSummary } from '../core/records';
import { type Category, categoryAll } from './categories';
import { emptyList, type PagedList, pagedList } from './shared/lists';
import { within } from './shared/tableLines';

interface SearchWishesState extends PagedList<WishSummary> {
  nearbyResults: boolean;
  searchType?: string;
  search: {
    text: string;
    category: Category;
    /** Empty stands for the member's main address. */
    address: Partial<Address> | null;
    /** In kilometres; 3000 is no limit. */
    radius: number;
    /** The friends switch of the feed; the search doesn't send it. */
    myFriends: boolean;
  };
}
/**
 * `searchType` is left out, so it is undefined until set, and going back to this state removes it
 * again.
 */
const initialState: SearchWishesState = {
  ...emptyList(20),
  nearbyResults: true,
  search: { text: '', category: categoryAll, address: {}, radius: 3000, myFriends: false },
};

const slice = defineSlice('SEARCH_WISHES_', initialState, (kit) => ({
  ...pagedList(kit, initialState),
  setSearchType: kit.put('searchType'),
  ...within(kit, 'search', ({ put }) => ({
    updateText: put('text'),
    updateCategory: put('category'),
    updateAddress: put('address'),
    updateRadius: put('radius'),
    updateMyFriends: put('myFriends'),
  })),

  // Nothing sends these yet.
  setNearbyResults: kit.put('nearbyResults'),
  cleanDeep: kit.on(() => initialState),
  cleanSearch: kit.on(({ search: { category } }) => ({
    ...initialState,
    search: { ...initialState.search, category },
  })),
}));
export const { types: SearchWishesTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
