import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../core/analytics/analytics';
import global from '../core/global';
import { back, navigate } from '../core/navigator/navigator';
import type { Id, UserProfile } from '../core/records';
import myProfile from '../state/myProfile';
import profile from '../state/profile';
import { bind, busy, type Steps } from './shared/steps';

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

const load = (
  steps: Steps,
  flag: 'Fetching' | 'Refreshing',
  store: (member: UserProfile) => UnknownAction,
  id: Id,
  isUsername?: boolean,
) =>
  busy(steps, profile, flag, async () => {
    const { ok, data } = await steps.wait(steps.api.profile.getUser(id, isUsername));
    if (!ok || !data) return false;
    steps.dispatch(store({ ...data, thanks: [] }));
    return data.id;
  });

const toggleBlock =
  (call: 'block' | 'unblock') =>
  async (steps: Steps, { profileId, params }: ReturnType<typeof profile.block>) => {
    const { ok } = await steps.wait(steps.api.profile[call]({ profileId }));
    if (params?.from !== 'chat') await load(steps, 'Fetching', profile.set, profileId);
    trackEvent(events.profile[call], { profile: profileId });
    return ok;
  };

export const profileWorkers = bind(profile, {
  get: (steps, { profileId, isUsername }) =>
    load(steps, 'Fetching', profile.set, profileId, isUsername),
  refresh: (steps, { profileId }) => load(steps, 'Refreshing', profile.update, profileId),

  follow: (steps, { profileId, reason }) =>
    busy(steps, profile, 'Fetching', async () => {
      const { ok } = await steps.wait(steps.api.friends.add({ userId: profileId, reason }));
      if (!ok) return false;
      trackEvent(events.friends.follow, { profile: profileId });
      updateMember(steps, profileId, { friendshipStatus: 'pending' });
      return true;
    }),

  async report({ api, wait }, { profileId, message }) {
    const { ok } = await wait(api.profile.report({ profileId, params: { message } }));
    trackEvent(events.profile.report, { profile: profileId });
    return ok;
  },
  async reportProblem({ api, wait }, { profileId, params }) {
    const { ok } = await wait(api.profile.reportProblem({ profileId, params }));
    trackEvent(events.profile.reportProblem, { profile: profileId });
    return ok;
  },
  block: toggleBlock('block'),
  unblock: toggleBlock('unblock'),

  givePoints: (steps, { action: { profileId, points, flag } }) =>
    busy(steps, profile, 'Fetching', async () => {
      const { api, dispatch, wait } = steps;
      const { ok } = await wait(api.profile.pointTransfer({ profileId, params: { points } }));
      if (!ok) return false;
      dispatch(myProfile.get());
      dispatch(flag ? global.setTrue(flag) : back());
      return true;
    }),

  register({ dispatch }, { routeName }) {
    dispatch(profile.setRegisterRoutename(routeName));
    dispatch(navigate('Continue'));
  },
});
