import { defineSlice } from '../core/kit/slice';
import { type ActivityItem, type Id, sameId, type UserSummary } from '../core/records';
import { fill } from './shared/lists';
import { switches } from './shared/tableLines';

/** All gifts and wishes of another member. */
const initialState = {
  user: null as UserSummary | null,
  giveIds: [] as Id[],
  giveById: {} as Record<Id, ActivityItem>,
  isProductsFetching: true,
  isProductsFetchingMore: false,
  wishIds: [] as Id[],
  wishById: {} as Record<Id, ActivityItem>,
  isWishesFetching: true,
  isWishesFetchingMore: false,
};

const slice = defineSlice('USER_PRODUCTS_', initialState, (kit) => {
  const getPage = kit.command(
    (user: UserSummary, filter?: string, page?: number, perPage?: number) => ({
      user,
      filter,
      page,
      perPage,
    }),
  );
  return {
    set: kit.on(
      (user: UserSummary) => ({ user }),
      (state, { user }) =>
        sameId(state.user?.id, user.id) ? { ...state, user } : { ...initialState, user },
    ),
    setGive: fill(kit, 'giveIds', 'giveById'),
    setWish: fill(kit, 'wishIds', 'wishById'),
    ...switches(
      kit,
      'ProductsFetching',
      'ProductsFetchingMore',
      'WishesFetching',
      'WishesFetchingMore',
    ),
    clean: kit.on(() => initialState),

    getGive: getPage,
    getWish: getPage,

    // Nothing sends these yet.
    unset: kit.optional('user'),
    get: kit.command((user: UserSummary) => ({ user })),
  };
});
export const { types: UserProductsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
