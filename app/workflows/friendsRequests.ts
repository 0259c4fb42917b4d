/*
 * Loads the requests for friendship and answers them. The accept, reject and block workers come
 * from one factory, which sends the call, works out the resulting status, and then updates the
 * member, the row in the list and the own profile. Answers are queued, so they run one after
 * another.
 */
import { analytics } from '../core/analytics/analytics';
import type { FriendshipStatus, Id } from '../core/records';
import friendsRequests from '../state/friendsRequests';
import myProfile from '../state/myProfile';
import { lookAt, updateMember } from './profile';
import { settle } from './shared/lostAnswers';
import { loadPage } from './shared/pagedLists';
import { bind, busy, type Steps } from './shared/steps';

type Answer = 'accept' | 'reject' | 'block';
/** How whoever asked stands to the member after each answer. */
const outcomes: Record<Answer, FriendshipStatus[]> = {
  accept: ['accepted'],
  reject: ['rejected', null],
  block: ['blocked', 'mutuallyBlocked'],
};

/** Answers who asked for the member's friendship. */
const answer =
  (kind: Answer) =>
  (steps: Steps, { userId }: { userId: Id }) =>
    busy(steps, friendsRequests, 'Fetching', async () => {
      const { api, dispatch } = steps;
      // The kind names the api method and, below, the analytics event: 'accept' calls
      // acceptRequest. A new kind needs both of them, besides its outcomes.
      const change = api.friends[`${kind}Request`](userId);
      const { ok, problem, data } = await settle(steps, change, async () => {
        // The change counts as made when the member's status is among the outcomes. A missing
        // status is read as null, which fits 'reject' but not 'accept'.
        const member = await lookAt(steps, userId, ({ friendshipStatus = null }) =>
          outcomes[kind].includes(friendshipStatus),
        );
        // Shaped like the data of the answer, because data.state is read further down.
        return member && { state: member.friendshipStatus ?? null };
      });
      // The other may have taken the request back.
      if (problem === 'CLIENT_ERROR') dispatch(friendsRequests.get());
      if (!ok) return false;
      analytics.trackEvent(analytics.events.friends[kind], { user: userId });
      // A block stores null even when a state came back; the other answers store the state, or
      // null where it is missing.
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
    // The request takes no page, so the list is loaded as a first page and has no worker for more.
    get: (steps) =>
      loadPage(
        steps,
        friendsRequests,
        'first',
        () => steps.getState().friendsRequests.pagination,
        () => steps.api.friends.requestsList(),
      ),
    acceptRequest: answer('accept'),
    rejectRequest: answer('reject'),
    blockRequest: answer('block'),
  },
  { queued: ['acceptRequest', 'rejectRequest', 'blockRequest'] },
);
