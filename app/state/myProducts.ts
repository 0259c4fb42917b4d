import { defineSlice } from '../core/kit/slice';
import { updateRow } from '../core/pagination';
import type { ActivityItem, GiftToOffer, Id, ProductSummary } from '../core/records';
import { fill } from './shared/lists';

/** The member's gifts, those that can still be offered, and the gifts that the member asked for. */
const initialState = {
  giveIds: [] as Id[],
  archiveGiveIds: [] as Id[],
  byId: {} as Record<Id, ActivityItem>,
  giveAvailableIds: [] as Id[],
  giveAvailableById: {} as Record<Id, GiftToOffer & { private?: boolean }>,
  wishIds: [] as Id[],
  archiveWishIds: [] as Id[],
  wishById: {} as Record<Id, ProductSummary>,
  productsCount: 0,
  isFetching: true,
  isFetchingMore: false,
};

const slice = defineSlice('MY_PRODUCTS_', initialState, (kit) => {
  const { on, put, command } = kit;
  return {
    setGive: fill(kit, 'giveIds', 'byId'),
    setGiveAvailable: fill(kit, 'giveAvailableIds', 'giveAvailableById'),
    setWish: on(
      (wishIds: Id[], archiveWishIds: Id[], wishById: Record<Id, ProductSummary>) => ({
        wishIds,
        archiveWishIds,
        wishById,
      }),
      (state, wishes) => ({ ...state, ...wishes }),
    ),
    setProductsCount: put('productsCount', 'count'),
    setPrivate: on(
      (id: Id, value: boolean) => ({ id, value }),
      (state, { id, value }) => ({
        ...state,
        giveAvailableById: updateRow(state.giveAvailableById, id, { private: value }),
      }),
    ),
    setFetching: put('isFetching'),
    setFetchingMore: put('isFetchingMore'),
    clean: on(() => initialState),

    getGive: command((filter?: string, page?: number, perPage?: number) => ({
      filter,
      page,
      perPage,
    })),
    getGiveAvailable: command(),
    // Nothing sends this one yet.
    getWish: command(),
  };
});
export const { types: MyProductsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
