/*
 * Loads a list of friends page by page and ends friendships. loadFriends serves two slices: it
 * picks one by name, raises its busy flag and has the page stored under a key, so that several
 * lists can be held side by side. The workers at the end tie both loads and the unfollow to the
 * actions of the friends slice.
 */
import { analytics } from '../core/analytics/analytics';
import { Paginator } from '../core/pagination';
import type { Id, UserSummary } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import type { PageQuery } from '../core/rest/endpoint';
import friends from '../state/friends';
import friendsCommon from '../state/friendsCommon';
import { endFriendship, updateMember } from './profile';
import { flagOf, loadKeyedPage, type Which } from './shared/pagedLists';
import { bind, busy, type Steps } from './shared/steps';

const slices = { friends, friendsCommon };

export function loadFriends(
  steps: Steps,
  name: keyof typeof slices,
  key: string,
  which: Which,
  ask: (query: PageQuery) => Promise<ApiResponse<UserSummary[]>>,
) {
  const slice = slices[name];
  return busy(steps, slice, flagOf(which), () =>
    loadKeyedPage(steps, which, key, (state) => state[name].instances, ask, slice.set),
  );
}

const load =
  (which: Which) =>
  (steps: Steps, { mineKeyInstanceId, userId }: { mineKeyInstanceId: string; userId?: Id }) => {
    const { list, myList } = steps.api.friends;
    // With a userId the request goes to list, for that member; without one it goes to myList,
    // which takes the page query alone.
    return loadFriends(steps, 'friends', mineKeyInstanceId, which, (query) =>
      userId ? list({ userId, ...query }) : myList(query),
    );
  };

export const friendsWorkers = bind(
  friends,
  {
    get: load('first'),
    loadMore: load('next'),

    async unfollow(steps, { mineKeyInstanceId = '', userId }) {
      const { dispatch, getState } = steps;
      // A friendship that could not be ended stops here, before the tracking and before the row is
      // taken out.
      if (!(await endFriendship(steps, userId)).ok) return false;
      analytics.trackEvent(analytics.events.friends.unfollow, { profile: userId });
      // Read after the request, so that rows loaded meanwhile are kept. It is undefined when no
      // list was loaded under this key, and then there is no row to take out.
      const list = getState().friends.instances[mineKeyInstanceId];
      if (list) dispatch(friends.set(Paginator.deleteId(list, userId)));
      // Opened from elsewhere, the profile shows the friend until it is loaded again.
      if (mineKeyInstanceId) updateMember(steps, userId, { friendshipStatus: null });
      return true;
    },
  },
  { queued: ['unfollow'], apart: 'mineKeyInstanceId' },
);
