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

/** Who has tried which codes without an answer. */
const unsure = new Set<string>();

/** A member can take one code, once: refused after a try without an answer, it was taken by that. */
async function attach({ api, getState, wait }: Steps, code: string) {
  const name = JSON.stringify([getState().auth.user?.id, code]);
  const take = () => wait(api.profile.attachInviteCode({ invite_code: code }));
  let answer = await take();
  if (answer.problem === 'NO_ANSWER') {
    unsure.add(name);
    answer = await take();
  }
  const { ok, problem } = answer;
  const isTaken = ok || (problem === 'CLIENT_ERROR' && unsure.has(name));
  if (isTaken) unsure.delete(name);
  return { isTaken, problem };
}

const refuse = (steps: Steps) => fail(steps, errorModals.INVITATION_INVALID);

export const invitationCodeWorkers = bind(
  invitationCode,
  {
    async check(steps, { code, attach: isForMember }) {
      if (!code) return false;
      if (isForMember && steps.getState().invitationCode.taken === code) {
        steps.follow(navigate('InitialPoint'));
        return true;
      }
      if (!countTry(steps)) return fail(steps, errorModals.INVITATION_BANNED);
      return overlaid(steps, async () => {
        const { api, dispatch, follow, wait } = steps;
        const check = await wait(api.invitationCode.check(code));
        if (!check.ok) return check.problem === 'CLIENT_ERROR' && refuse(steps);
        dispatch(invitationCode.save(code));
        if (isForMember) {
          const { isTaken, problem } = await attach(steps, code);
          if (!isTaken) return problem !== 'NO_ANSWER' && refuse(steps);
          dispatch(invitationCode.setTaken(code));
        }
        follow(navigate(isForMember ? 'InitialPoint' : 'Continue'));
        return true;
      });
    },

    async apply(steps, { code }) {
      if (!code) return false;
      const { isTaken } = await attach(steps, code);
      if (isTaken) steps.follow(navigate('Home'));
      return isTaken;
    },
  },
  { once: ['check', 'apply'] },
);
