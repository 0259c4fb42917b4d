import { defineSlice, type Kit } from '../core/kit/slice';
import type { Paginator } from '../core/pagination';
import type { Id, UserSummary } from '../core/records';
import { keyedLists } from './shared/lists';
import { switches, within } from './shared/tableLines';

/** Members' friends. Each screen that shows some has a list, as one can lie over another. */
const initialState = {
  instances: {} as Record<Id, Paginator<UserSummary>>,
  isFetching: false,
  isFetchingLoadmore: false,
};

export const friendLists = (kit: Kit<typeof initialState>) => {
  const { set, drop } = within(kit, 'instances', keyedLists);
  return {
    set,
    cleanInstance: drop,
    ...switches(kit, 'Fetching', 'FetchingLoadmore'),
    clean: kit.on(() => initialState),
    loadMore: kit.command((userId?: Id) => ({ userId })),
  };
};

// `mineKeyInstanceId` is the key of the list from which a profile was opened.
const slice = defineSlice('FRIENDS_', initialState, (kit) => ({
  ...friendLists(kit),
  get: kit.command((userId?: Id, mineKeyInstanceId?: Id) => ({ userId, mineKeyInstanceId })),
  unfollow: kit.command((userId: Id, mineKeyInstanceId?: Id) => ({ userId, mineKeyInstanceId })),
}));
export const { types: FriendsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
