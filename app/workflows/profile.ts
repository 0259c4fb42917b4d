import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../core/analytics/analytics';
import { navigate } from '../core/navigator/navigator';
import { type Id, sameId, type UserProfile } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import { getCurrentRoute } from '../core/route';
import friendsSuggestions from '../state/friendsSuggestions';
import myProfile from '../state/myProfile';
import profile from '../state/profile';
import writing, { formOf } from '../state/writing';
import { done, found, make, NOT_FOUND, settle } from './shared/lostAnswers';
import { bind, busy, delivering, type Steps } from './shared/steps';

const { events, trackEvent } = analytics;

/** Changes what is known of a member, if anything is. */
export function updateMember(
  { dispatch, getState }: Steps,
  id: Id,
  fields: Partial<Omit<UserProfile, 'id'>>,
) {
  const held = getState().profile.byId[id];
  if (held) dispatch(profile.update({ ...fields, id: held.id }));
}

type Fits = (member: UserProfile) => boolean;

/**
 * The other member after a change between the two that seems to have failed, if it was made. What is
 * true now also shows on the profile: the other may have changed something meanwhile.
 */
export async function lookAt(steps: Steps, id: Id, isMade: Fits) {
  const member = await found(steps.api.profile.getUser(id), Boolean);
  if (member) updateMember(steps, id, { ...member, thanks: [] });
  return member && isMade(member) && member;
}
const settleWith = (steps: Steps, id: Id, change: Promise<ApiResponse>, isMade: Fits) =>
  settle(steps, change, () => lookAt(steps, id, isMade));

const isAsked: Fits = ({ friendshipStatus: status }) =>
  status === 'requested' || status === 'pending' || status === 'accepted';

export const askFriendship = (steps: Steps, userId: Id, reason?: string) =>
  settleWith(steps, userId, steps.api.friends.add({ userId, reason }), isAsked);
export const endFriendship = (steps: Steps, userId: Id) =>
  settleWith(steps, userId, steps.api.friends.remove(userId), (member) => !isAsked(member));

/** A report weighs on its member: one whose answer got lost must not count twice. */
export async function reportMember(
  steps: Steps,
  id: Id,
  what: object,
  create: () => Promise<ApiResponse>,
) {
  const answer = await make(steps, {
    what: { reported: id, ...what },
    create,
    async list() {
      const answer = await steps.api.profile.getUser(id);
      if (!answer.ok) return answer;
      return done(answer.data?.hasBeenReportedByMe ? [answer.data] : []);
    },
    isIt: () => true,
    read: async (member) => done(member),
  });
  if (answer.ok) {
    updateMember(steps, id, { hasBeenReportedByMe: true });
    // Their face tells how many reports there are.
    steps.dispatch(profile.refresh(id));
  }
  return answer;
}

const load = (
  steps: Steps,
  flag: 'Fetching' | 'Refreshing',
  store: (member: UserProfile) => UnknownAction,
  id: Id,
  isUsername?: boolean,
) =>
  busy(steps, profile, flag, async () => {
    const { ok, data, status } = await steps.wait(steps.api.profile.getUser(id, isUsername));
    if (status === NOT_FOUND) return null;
    if (!ok || !data) return false;
    steps.dispatch(store({ ...data, thanks: [] }));
    return data.id;
  });

const hasBlocked: Fits = ({ friendshipStatus: status }) =>
  status === 'blocked' || status === 'mutuallyBlocked';

const toggleBlock =
  (call: 'block' | 'unblock') =>
  async (steps: Steps, { profileId, params }: ReturnType<typeof profile.block>) => {
    const change = steps.api.profile[call]({ profileId });
    const isMade: Fits = (member) => hasBlocked(member) === (call === 'block');
    const { ok } = await settleWith(steps, profileId, change, isMade);
    if (params?.from !== 'chat') await load(steps, 'Fetching', profile.set, profileId);
    // Friends and their requests are counted without whom the member blocks.
    if (ok) steps.dispatch(myProfile.get());
    trackEvent(events.profile[call], { profile: profileId });
    return ok;
  };

export const profileWorkers = bind(
  profile,
  {
    get: (steps, { profileId, isUsername }) =>
      load(steps, 'Fetching', profile.set, profileId, isUsername),
    refresh: async (steps, { profileId }) =>
      Boolean(await load(steps, 'Refreshing', profile.update, profileId)),

    follow: (steps, { profileId, reason }) =>
      busy(steps, profile, 'Fetching', async () => {
        if (!(await askFriendship(steps, profileId, reason)).ok) return false;
        trackEvent(events.friends.follow, { profile: profileId });
        updateMember(steps, profileId, { friendshipStatus: 'pending' });
        // The profile may lie over the suggestions.
        steps.dispatch(friendsSuggestions.setFriendshipStatus(profileId, 'requested'));
        return true;
      }),

    async report(steps, { profileId, message }) {
      const { ok } = await reportMember(steps, profileId, { message }, () =>
        steps.api.profile.report({ profileId, params: { message } }),
      );
      trackEvent(events.profile.report, { profile: profileId });
      return ok;
    },
    reportProblem: (steps, { profileId, params }) =>
      delivering(steps, { [formOf('profile report', profileId)]: params }, async () => {
        const { ok } = await reportMember(steps, profileId, params, () =>
          steps.api.profile.reportProblem({ profileId, params }),
        );
        trackEvent(events.profile.reportProblem, { profile: profileId });
        return ok;
      }),
    block: toggleBlock('block'),
    unblock: toggleBlock('unblock'),

    givePoints: (steps, { profileId, points }) =>
      busy(steps, profile, 'Fetching', async () => {
        const { api, dispatch } = steps;
        const { ok } = await make(steps, {
          what: { profileId, points },
          create: () => api.profile.pointTransfer({ profileId, params: { points } }),
          list: () => api.profile.pointList({ page: 1, perPage: 50 }),
          // Keys also go with the thanks for a gift.
          isIt: ({ type, amount, destUser }) =>
            type === 'user-donation' &&
            amount === -Number(points) &&
            sameId(destUser?.id, profileId),
          read: async (movement) => done(movement),
        });
        if (!ok) return false;
        dispatch(writing.forget(formOf('keys', profileId), points));
        dispatch(myProfile.get());
        return true;
      }),

    register({ dispatch, getState }, { routeName }) {
      const { params } = getCurrentRoute(getState().navigator) ?? {};
      dispatch(profile.setRegisterRoutename(routeName, params));
      dispatch(navigate('Continue'));
    },
  },
  { once: ['givePoints', 'report', 'reportProblem'], apart: 'profileId' },
);
