/*
 * Keeps two paged lists side by side, gifts and wishes, each with its own rows and cursor. The
 * loading flags are common to both, so they can't tell which list is being fetched.
 */
import { defineSlice } from '../core/kit/slice';
import { noPages, type PagedRows } from '../core/pagination';
import type { ProductSummary, WishSummary } from '../core/records';
import { pagedRows } from './shared/lists';
import { suffixed, switches, within } from './shared/tableLines';

/** What the member's friends give and wish for near the member. */
const initialState = {
  products: noPages(20) as PagedRows<ProductSummary>,
  wishes: noPages(20) as PagedRows<WishSummary>,
  isFetching: false,
  isFetchingLoadmore: false,
};

const slice = defineSlice('FRIENDS_PRODUCTS_', initialState, (kit) => {
  // `within` narrows the kit to one key of the state, so the same list actions serve both keys.
  // `suffixed` then gives each set its own names, without which the second spread would overwrite
  // the first.
  const products = within(kit, 'products', (list) => pagedRows(list, initialState.products));
  const wishes = within(kit, 'wishes', (list) => pagedRows(list, initialState.wishes));
  return {
    ...suffixed('Products', products),
    ...suffixed('Wishes', wishes),
    ...switches(kit, 'Fetching', 'FetchingLoadmore'),
    clean: kit.on(() => initialState),
    getProducts: kit.command(),
    getWishes: kit.command(),
    loadMoreProducts: kit.command(),
    loadMoreWishes: kit.command(),
  };
});
export const { types: FriendsProductsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
