import { analytics } from '../core/analytics/analytics';
import type { Id } from '../core/records';
import friendsRequests from '../state/friendsRequests';
import myProfile from '../state/myProfile';
import { updateMember } from './profile';
import { loadPage } from './shared/pagedLists';
import { bind, busy, type Steps } from './shared/steps';

/** Answers who asked for the member's friendship. */
const answer =
  (kind: 'accept' | 'reject' | 'block') =>
  (steps: Steps, { userId }: { userId: Id }) =>
    busy(steps, friendsRequests, 'Fetching', async () => {
      const { api, dispatch, wait } = steps;
      const { ok, data } = await wait(api.friends[`${kind}Request`](userId));
      if (!ok) return false;
      analytics.trackEvent(analytics.events.friends[kind], { user: userId });
      const friendshipStatus = (kind !== 'block' && data?.state) || null;
      updateMember(steps, userId, { friendshipStatus });
      dispatch(
        kind === 'accept'
          ? // The row then shows a friend, without the buttons that answer.
            friendsRequests.updateRequest(userId, { isFriend: true, friendshipStatus: 'requested' })
          : friendsRequests.deleteRequest(userId),
      );
      dispatch(myProfile.get());
      return true;
    });

export const friendsRequestsWorkers = bind(
  friendsRequests,
  {
    get: (steps) =>
      loadPage(
        steps,
        friendsRequests,
        'first',
        () => steps.getState().friendsRequests.pagination,
        async () => {
          const answered = await steps.api.friends.requestsList();
          if (!answered.ok) return answered;
          const rows = answered.data?.map(({ user, reason }) => ({ ...user, reason })) ?? null;
          return { ...answered, data: rows };
        },
      ),
    acceptRequest: answer('accept'),
    rejectRequest: answer('reject'),
    blockRequest: answer('block'),
  },
  { queued: ['acceptRequest', 'rejectRequest', 'blockRequest'] },
);
