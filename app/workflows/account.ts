import { config } from '../core/config';
import type { ModalContent } from '../core/dialogs/dialog';
import { FLAG_STATUS } from '../core/global';
import { navigate } from '../core/navigator/navigator';
import type { UserProfile } from '../core/records';
import auth from '../state/auth';
import { errorModals } from '../state/dialogs/errors';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import { networkId, pictureOf, settleAccount } from './auth';
import { changeMember } from './myProfile';
import { found, settle } from './shared/lostAnswers';
import { bind, fail, overlaid, type Steps } from './shared/steps';

/** Only a refusal says that what the member typed is wrong. */
const refuse = (steps: Steps, problem: string, refusal: ModalContent) =>
  fail(steps, problem === 'CLIENT_ERROR' ? refusal : undefined);

type Check = ReturnType<typeof myProfile.validateEmail>;

/** Has a code sent to confirm a new address or password, and opens the page that takes it. */
const validate =
  (fieldName: 'email' | 'password', refusal: ModalContent = errorModals.UNKNOWN) =>
  async (steps: Steps, { params }: Check) => {
    const { api, follow, getState, wait } = steps;
    const { password } = getState().myProfile.editProfile;
    const fieldValue = (fieldName === 'email' ? params.email : password) ?? '';
    const { ok, problem } = await wait(api.profile.validateField({ fieldName, fieldValue }));
    if (!ok) return refuse(steps, problem, refusal);
    follow(navigation.verifyCode({ ...params, verificationType: fieldName }));
    return true;
  };

/** How the member signs in: e-mail address, password and social networks. */
export const accountWorkers = bind(myProfile, {
  validateEmail: validate('email', errorModals.VALIDATE_EMAIL),
  validatePassword: validate('password'),

  async confirmField(steps, { params: { fieldName, confirmationCode, email } }) {
    const { api, dispatch, getState } = steps;
    const isEdit = fieldName === 'editEmail' || fieldName === 'editPassword';
    const before = getState().auth.user?.email;
    const password = getState().myProfile.editProfile.password ?? '';
    const { ok, problem } = await overlaid(steps, () => {
      // Copied from a mail, a code brings blanks along.
      const confirmed = api.profile.confirmField({ confirmationCode: confirmationCode.trim() });
      return fieldName === 'editPassword'
        ? settleAccount(steps, confirmed, 'password', { email: before, password })
        : settle(steps, confirmed, () =>
            found(api.profile.getMyUser(), ({ email, emailConfirmed }) =>
              isEdit ? email !== before : emailConfirmed,
            ),
          );
    });
    if (!ok) return refuse(steps, problem, errorModals.VERIFY_CODE);
    if (isEdit) {
      if (email) changeMember(steps, () => ({ email }));
      dispatch(myProfile.get());
    } else {
      dispatch(myProfile.setConfirmedEmail());
      dispatch(auth.initSignupProcess());
    }
    return true;
  },

  /** Has a recovery code sent, if the address has an account. */
  async externalValidatePassword({ api, dispatch, follow, wait }, { params }) {
    const { recoveryProbe: fieldValue } = config.api;
    const { email } = params;
    const { ok, problem, data } = await wait(
      api.auth.validatePassword({ fieldName: 'password', fieldValue, email }),
    );
    if (ok) follow(navigation.recoverPassword(params));
    else if (problem !== 'NO_ANSWER') dispatch(auth.setEmailProcessResponse(data ?? {}));
    return ok;
  },
  async externalConfirmPassword(steps, { params }) {
    const { api, follow } = steps;
    const { email, password: fieldValue } = params;
    const confirmationCode = params.confirmationCode.trim();
    const { ok, problem } = await settleAccount(
      steps,
      api.auth.confirmPassword({ fieldName: 'password', fieldValue, email, confirmationCode }),
      'password',
      params,
    );
    if (!ok) return refuse(steps, problem, errorModals.VERIFY_CODE);
    follow(auth.login('password', { ...params, source: 'recoverPassword' }));
    return true;
  },

  async addSocialNetwork(steps, { provider, data: account }) {
    const { api, dispatch, follow, getState } = steps;
    const isLinked = ({ networks }: UserProfile) => networks?.includes(provider);
    const { user } = getState().auth;
    const isForFriends = getState().global.flag[FLAG_STATUS.FACEBOOK_FRIENDS];
    const { ok, problem, data } = await settle(
      steps,
      api.profile.networks({
        network: provider,
        network_id: networkId(provider, account) ?? '',
        access_token: account.accessToken,
        avatar: pictureOf(provider, account),
      }),
      async () => user && !isLinked(user) && found(api.profile.getMyUser(), isLinked),
    );
    if (!ok) return problem === 'CLIENT_ERROR' && fail(steps, errorModals.AUTH_FACEBOOK());
    if (!data) return false;
    dispatch(myProfile.set({ ...data, thanks: [] }));
    dispatch(auth.setUser(data));
    if (isForFriends) follow(navigate('FriendsFacebook'));
    return true;
  },
});
