/*
 * Keeps the two sides as plain arrays of activity items, with no ids or record map. Setting a side
 * replaces its array and restarts its pagination; loading adds items at the end and leaves the
 * pagination as it is. The list handlers from `requestLists` work on the same state, through the
 * fields of `initialLists`.
 */
import { defineSlice } from '../core/kit/slice';
import { firstPage } from '../core/pagination';
import type { ActivityItem } from '../core/records';
import { initialLists, requestLists } from './shared/requestLists';

const initialState = {
  ...initialLists,
  products: [] as ActivityItem[],
  wishes: [] as ActivityItem[],
};

/** The newer chat lists: the member's gifts and wishes in process, each with its chats. */
const slice = defineSlice('REQUESTSV2_', initialState, (kit) => {
  const { on, command } = kit;
  const ofProducts = (products: ActivityItem[]) => ({ products });
  const ofWishes = (wishes: ActivityItem[]) => ({ wishes });
  // Loading joins the arrays without comparing items: [a, b] followed by [b, c] is held as [a, b,
  // b, c].
  return {
    ...requestLists(kit, initialState),
    setProducts: on(ofProducts, (state, { products }) => ({
      ...state,
      products,
      paginationProducts: firstPage(12),
    })),
    setWishes: on(ofWishes, (state, { wishes }) => ({
      ...state,
      wishes,
      paginationWishes: firstPage(12),
    })),
    loadProducts: on(ofProducts, (state, { products }) => ({
      ...state,
      products: [...state.products, ...products],
    })),
    loadWishes: on(ofWishes, (state, { wishes }) => ({
      ...state,
      wishes: [...state.wishes, ...wishes],
    })),
    // Nothing sends this one yet, nor is there a worker for it.
    setToastVisibility: command((shouldBeVisible: boolean) => ({ shouldBeVisible })),
  };
});
export const { types: RequestsTypesV2, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
