import { defineSlice } from '../core/kit/slice';
import { noRows, type Rows } from '../core/pagination';
import type { ActivityItem } from '../core/records';
import { fill } from './shared/lists';

const initialState = {
  ...(noRows as Rows<ActivityItem>),
  wishesCount: 0,
  isFetching: true,
  isFetchingMore: false,
};

const slice = defineSlice('MY_WISHES_', initialState, (kit) => ({
  set: fill(kit, 'ids', 'byId'),
  setWishesCount: kit.put('wishesCount', 'count'),
  setFetching: kit.put('isFetching'),
  setFetchingMore: kit.put('isFetchingMore'),
  clean: kit.on(() => initialState),
  get: kit.command((filter?: string, page?: number, perPage?: number) => ({
    filter,
    page,
    perPage,
  })),
}));
export const { types: MyWishesTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
