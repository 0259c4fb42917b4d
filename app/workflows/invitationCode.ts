import { navigate } from '../core/navigator/navigator';
import { invitationLink } from '../core/sharing';
import { errorModals } from '../state/dialogs/errors';
import invitationCode from '../state/invitationCode';
import navigation from '../state/navigation';
import { bind, fail, overlaid, type Steps } from './shared/steps';
import { tries } from './shared/tries';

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

/**
 * A member can take one code, once: refused after a try without an answer, it was taken by that, and
 * whoever has brought it to the sign-up has it.
 */
async function attach(steps: Steps, code: string) {
  const { api, getState, wait } = steps;
  const name = JSON.stringify([getState().auth.user?.id, code]);
  const take = () => wait(api.profile.attachInviteCode({ invite_code: code }));
  let answer = await take();
  if (answer.problem === 'NO_ANSWER') {
    await wait(tries.keep(name, []));
    answer = await take();
  }
  const { ok, problem } = answer;
  const isUnsure = (await wait(tries.find(name))) !== undefined;
  const hasIt = isUnsure || getState().invitationCode.taken === code;
  const isTaken = ok || (problem === 'CLIENT_ERROR' && hasIt);
  if (isTaken && isUnsure) await wait(tries.forget(name));
  return isTaken || (problem !== 'NO_ANSWER' && refuse(steps));
}

/** What a code leads to; false if the back-end refuses it, null if it couldn't be asked. */
async function look(steps: Steps, code: string) {
  const { ok, problem, data } = await steps.wait(steps.api.invitationCode.check(code));
  if (ok) return data ?? {};
  return problem === 'CLIENT_ERROR' ? refuse(steps) : null;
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
        const { dispatch, follow } = steps;
        const found = await look(steps, code);
        // Who came by a link doesn't know the code: it is tried again once there is an account.
        if (found === null && !isForMember) dispatch(navigation.parkLink(invitationLink(code)));
        if (!found) return false;
        dispatch(invitationCode.save(code));
        if (isForMember) {
          if (!(await attach(steps, code))) return false;
          dispatch(invitationCode.setTaken(code));
        }
        // Whoever comes for a group gets there once there is an account and the first steps are done.
        if (found.group) dispatch(navigation.parkLink(invitationLink(code)));
        follow(navigate(isForMember ? 'InitialPoint' : 'Continue'));
        return true;
      });
    },

    async apply(steps, { code }) {
      const found = code && (await look(steps, code));
      if (!found || !(await attach(steps, code))) return false;
      const { group } = found;
      steps.follow(
        group
          ? navigation.discoverGroup({ target: { groupId: group.id, navTitle: group.name } })
          : navigate('Home'),
      );
      return true;
    },
  },
  { once: ['check', 'apply'] },
);
