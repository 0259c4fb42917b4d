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
  };
};

// Each command names its list first: `mineKeyInstanceId` is the key of the route that shows it.
const slice = defineSlice('FRIENDS_', initialState, (kit) => {
  const ofMember = kit.command((mineKeyInstanceId: string, userId?: Id) => ({
    mineKeyInstanceId,
    userId,
  }));
  return {
    ...friendLists(kit),
    get: ofMember,
    loadMore: ofMember,
    /** A profile that wasn't opened from a list of friends has none to name. */
    unfollow: kit.command((mineKeyInstanceId: string | undefined, userId: Id) => ({
      mineKeyInstanceId,
      userId,
    })),
  };
});
export const { types: FriendsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
