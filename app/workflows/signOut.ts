import { analytics } from '../core/analytics/analytics';
import { config } from '../core/config';
import { navigate } from '../core/navigator/navigator';
import type { Network } from '../core/records';
import { invitationLink } from '../core/sharing';
import system from '../core/system';
import { facebookSignIn } from '../platform/facebookSignIn';
import { googleSignIn } from '../platform/googleSignIn';
import auth from '../state/auth';
import invitationCode from '../state/invitationCode';
import navigation from '../state/navigation';
import { credentials } from './devices';
import { insist } from './shared/lostAnswers';
import { bind, fail, overlaid, type Steps } from './shared/steps';

/** So that the next member can choose another account there. Nobody waits for it. */
export function leaveNetwork(provider: Network | null) {
  // A member who came in by e-mail may have linked Facebook since.
  const left =
    provider === 'google' ? googleSignIn.signOut(config.google) : facebookSignIn.signOut();
  left.catch(() => undefined);
}

async function forgetMember(steps: Steps) {
  const { api, dispatch, endOthers, getState, wait } = steps;
  // What comes for this member from now on changes nothing any more.
  endOthers();
  leaveNetwork(getState().auth.provider);
  await wait(api.client.removeAuthorization());
  endOthers();
  dispatch(system.cleanStore());
  // One that isn't used yet may be for the next member.
  const { taken } = getState().invitationCode;
  if (!taken) return;
  dispatch(invitationCode.clean());
  // It may still be to lead into its group.
  if (getState().navigation.parkedLink === invitationLink(taken))
    dispatch(navigation.parkLink(null));
}

const deleteMember = (steps: Steps, isErased: boolean) =>
  overlaid(
    steps,
    async () => {
      const { api, dispatch } = steps;
      // Asked once more, a back-end that has done it no longer knows the member: that signs out too.
      const { ok, problem } = await insist(steps, () => api.profile.deleteAccount(isErased));
      if (!ok) return problem === 'NO_ANSWER' ? false : fail(steps);
      if (!isErased) analytics.trackEvent(analytics.events.user.delete);
      dispatch(navigate('Onboarding'));
      await forgetMember(steps);
      return true;
    },
    1,
  );

export const signOutWorkers = bind(auth, {
  async logout(steps) {
    const { api, dispatch, getState, delay } = steps;
    const { auth: session, myProfile } = getState();
    // Refused calls come in crowds: the last ones must not disturb who is signing in again.
    if (!session.authenticated && !myProfile.profile) return false;
    return overlaid(
      steps,
      async () => {
        dispatch(navigate('Continue'));
        // The screens that close with it settle what the member has left open.
        await delay(0);
        const token = session.notificationToken;
        // Without waiting: signing out works without a connection too.
        if (token) api.devices.remove({ token, ...credentials });
        analytics.trackEvent(analytics.events.user.logout);
        await forgetMember(steps);
        dispatch(auth.setFormerToken(token ?? session.formerToken));
        await delay(100);
        return true;
      },
      1,
    );
  },
  deleteAccount: (steps) => deleteMember(steps, false),
  /** For developers: nothing of the account stays at the back-end. */
  eraseAccount: (steps) => config.isDev && deleteMember(steps, true),
});
