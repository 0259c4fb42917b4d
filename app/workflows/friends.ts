import { analytics } from '../core/analytics/analytics';
import { Paginator } from '../core/pagination';
import type { Id, UserSummary } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import type { PageQuery } from '../core/rest/endpoint';
import friends from '../state/friends';
import friendsCommon from '../state/friendsCommon';
import { updateMember } from './profile';
import { flagOf, loadKeyedPage, type Which } from './shared/pagedLists';
import { bind, busy, type Steps } from './shared/steps';

const slices = { friends, friendsCommon };

/** Loads a page of the list that belongs to a screen: unless `key` says otherwise, the open one. */
export function loadFriends(
  steps: Steps,
  name: keyof typeof slices,
  which: Which,
  ask: (query: PageQuery) => Promise<ApiResponse<UserSummary[]>>,
  key: Id = steps.getState().routeName.key,
) {
  const slice = slices[name];
  return busy(steps, slice, flagOf(which), () =>
    loadKeyedPage(steps, which, key, (state) => state[name].instances, ask, slice.set),
  );
}

const friendsOf =
  ({ api }: Steps, userId?: Id) =>
  (query: PageQuery) =>
    userId ? api.friends.list({ userId, ...query }) : api.friends.myList(query);

export const friendsWorkers = bind(
  friends,
  {
    get: (steps, { userId, mineKeyInstanceId }) =>
      loadFriends(steps, 'friends', 'first', friendsOf(steps, userId), mineKeyInstanceId),

    loadMore: (steps, { userId }) =>
      loadFriends(steps, 'friends', 'next', friendsOf(steps, userId)),

    async unfollow(steps, { userId, mineKeyInstanceId }) {
      const { api, dispatch, getState, wait } = steps;
      const key = mineKeyInstanceId ?? getState().routeName.key;
      const { ok } = await wait(api.friends.remove(userId));
      if (!ok) return false;
      analytics.trackEvent(analytics.events.friends.unfollow, { profile: userId });
      const list = getState().friends.instances[key];
      if (list) dispatch(friends.set(Paginator.deleteId(list, userId)));
      updateMember(steps, userId, { friendshipStatus: null });
      return true;
    },
  },
  ['unfollow'],
);
