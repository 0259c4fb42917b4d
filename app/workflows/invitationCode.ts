import { navigate } from '../core/navigator/navigator';
import { errorModals } from '../state/dialogs/errors';
import invitationCode from '../state/invitationCode';
import { bind, fail, overlaid, type Steps } from './shared/steps';

const hour = 60 * 60 * 1000;

/** Counts the tries, so that nobody can go through all codes: after three there is a break. */
function countTry({ dispatch, getState }: Steps) {
  const { bannedUntil } = getState().invitationCode;
  if (bannedUntil && Date.now() < bannedUntil) return false;
  if (bannedUntil) {
    dispatch(invitationCode.cleanBanned());
    dispatch(invitationCode.cleanTries());
  }
  dispatch(invitationCode.increment());
  if (getState().invitationCode.tries === 3) {
    dispatch(invitationCode.setBanned(Date.now() + hour));
  }
  return true;
}

const refuse = (steps: Steps) => fail(steps, errorModals.INVITATION_INVALID);

export const invitationCodeWorkers = bind(invitationCode, {
  async check(steps, { code, attach }) {
    if (!code) return false;
    if (!countTry(steps)) return fail(steps, errorModals.INVITATION_BANNED);
    return overlaid(steps, async () => {
      const { api, dispatch, wait } = steps;
      const check = await wait(api.invitationCode.check(code));
      if (!check.ok) return check.problem === 'CLIENT_ERROR' && refuse(steps);
      dispatch(invitationCode.save(code));
      if (attach) {
        const attached = await wait(api.profile.attachInviteCode({ invite_code: code }));
        if (!attached.ok) return attached.problem !== 'NO_ANSWER' && refuse(steps);
      }
      dispatch(navigate(attach ? 'InitialPoint' : 'Continue'));
      return true;
    });
  },

  async apply({ api, dispatch, wait }, { code }) {
    if (!code) return false;
    const { ok } = await wait(api.profile.attachInviteCode({ invite_code: code }));
    if (ok) dispatch(navigate('Home'));
    return ok;
  },
});
