import { defineSlice } from '../core/kit/slice';
import type { ActivityItem, Id } from '../core/records';
import { fill } from './shared/lists';
import { switches } from './shared/tableLines';

/** The gifts and wishes that the member likes. */
const initialState = {
  giftsIds: [] as Id[],
  giftsById: {} as Record<Id, ActivityItem>,
  productsCount: 0,
  isGiftFetching: true,
  wishesIds: [] as Id[],
  wishesById: {} as Record<Id, ActivityItem>,
  wishesCount: 0,
  isWishFetching: true,
  isFetching: false,
};

const slice = defineSlice('MY_FAVORITES_', initialState, (kit) => {
  const { on, put, command } = kit;
  return {
    setGifts: fill(kit, 'giftsIds', 'giftsById'),
    setWishes: fill(kit, 'wishesIds', 'wishesById'),
    setProductsCount: put('productsCount', 'count'),
    setWishesCount: put('wishesCount', 'count'),
    setGiftFetching: put('isGiftFetching', 'isFetching'),
    setWishFetching: put('isWishFetching', 'isFetching'),
    clean: on(() => initialState),

    getGifts: command(),
    getWishes: command(),
    removeFavoriteProduct: command((id: Id) => ({ id })),
    removeFavoriteWish: command((id: Id) => ({ id })),

    // Nothing sends these yet, nor is there a worker for the last two.
    ...switches(kit, 'Fetching'),
    fetchGifts: command(),
    fetchWishes: command(),
  };
});
export const { types: MyFavoritesTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
