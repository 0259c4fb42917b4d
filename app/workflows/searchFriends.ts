import { analytics } from '../core/analytics/analytics';
import type { Id } from '../core/records';
import searchFriends from '../state/searchFriends';
import { askFriendship } from './profile';
import { loadPage, type Which } from './shared/pagedLists';
import { bind, type Steps } from './shared/steps';

function load(steps: Steps, which: Which, memberId?: Id) {
  const { api, getState } = steps;
  const userId = memberId ?? getState().myProfile.profile?.id;
  const { text } = getState().searchFriends.search;
  return loadPage(
    steps,
    searchFriends,
    which,
    () => getState().searchFriends.pagination,
    (query) => (userId ? api.friends.search({ userId, search: text, ...query }) : undefined),
  );
}

export const searchFriendsWorkers = bind(
  searchFriends,
  {
    async get(steps, { userId }) {
      const page = await load(steps, 'first', userId);
      if (!page) return false;
      steps.dispatch(searchFriends.updateTotal(page.total ?? page.data.length));
      return true;
    },
    loadMore: (steps, { userId }) => load(steps, 'next', userId),
    async follow(steps, { userId, reason }) {
      if (!(await askFriendship(steps, userId, reason)).ok) return false;
      analytics.trackEvent(analytics.events.friends.follow, { profile: userId });
      steps.dispatch(searchFriends.setFriendshipStatus(userId, 'requested'));
      return true;
    },
  },
  { queued: ['follow'] },
);
