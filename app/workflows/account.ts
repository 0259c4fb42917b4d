import { config } from '../core/config';
import type { ModalContent } from '../core/dialogs/dialog';
import { FLAG_STATUS } from '../core/global';
import { back, navigate } from '../core/navigator/navigator';
import auth from '../state/auth';
import { errorModals } from '../state/dialogs/errors';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import { networkId, pictureOf } from './auth';
import { bind, fail, overlaid, type Steps } from './shared/steps';

/** Only a refusal says that what the member typed is wrong. */
const refuse = (steps: Steps, problem: string, refusal: ModalContent) =>
  fail(steps, problem === 'CLIENT_ERROR' ? refusal : undefined);

type Check = ReturnType<typeof myProfile.validateEmail>;

/** Has a code sent to confirm a new address or password, and opens the page that takes it. */
const validate =
  (fieldName: 'email' | 'password', refusal: ModalContent = errorModals.UNKNOWN) =>
  async (steps: Steps, { params }: Check) => {
    const fieldValue = params[fieldName] || params.fieldValue || '';
    const { api, dispatch, wait } = steps;
    const { ok, problem } = await wait(api.profile.validateField({ fieldName, fieldValue }));
    if (!ok) return refuse(steps, problem, refusal);
    dispatch(navigation.verifyCode({ ...params, verificationType: fieldName }));
    return true;
  };

/** How the member signs in: e-mail address, password and social networks. */
export const accountWorkers = bind(myProfile, {
  validateEmail: validate('email', errorModals.VALIDATE_EMAIL),
  validatePassword: validate('password'),

  async confirmField(steps, { params: { fieldName, confirmationCode, onConfirm } }) {
    const { api, dispatch, wait } = steps;
    const { ok, problem } = await overlaid(steps, () =>
      wait(api.profile.confirmField({ confirmationCode })),
    );
    if (!ok) return refuse(steps, problem, errorModals.VERIFY_CODE);
    if (fieldName === 'editEmail' || fieldName === 'editPassword') {
      dispatch(myProfile.get());
      if (onConfirm) onConfirm();
      else dispatch(back());
    } else {
      dispatch(myProfile.setConfirmedEmail());
      dispatch(auth.initSignupProcess());
    }
    return true;
  },

  /** Has a recovery code sent, if the address has an account. */
  async externalValidatePassword({ api, dispatch, wait }, { params }) {
    const { recoveryProbe: fieldValue } = config.api;
    const { email } = params;
    const { ok, problem, data } = await wait(
      api.auth.validatePassword({ fieldName: 'password', fieldValue, email }),
    );
    if (ok) dispatch(navigation.recoverPassword(params));
    else if (problem !== 'NO_ANSWER') dispatch(auth.setEmailProcessResponse(data ?? {}));
    return ok;
  },
  async externalConfirmPassword(steps, { params }) {
    const { api, dispatch, wait } = steps;
    const { email, password: fieldValue, confirmationCode } = params;
    const { ok, problem } = await wait(
      api.auth.confirmPassword({ fieldName: 'password', fieldValue, email, confirmationCode }),
    );
    if (!ok) return refuse(steps, problem, errorModals.VERIFY_CODE);
    dispatch(auth.login('password', { ...params, source: 'recoverPassword' }));
    return true;
  },

  async addSocialNetwork(steps, { provider, data: account }) {
    const { api, dispatch, getState, wait } = steps;
    const isForFriends = getState().global.flag[FLAG_STATUS.FACEBOOK_FRIENDS];
    const { ok, problem, data } = await wait(
      api.profile.networks({
        network: provider,
        network_id: networkId(provider, account) ?? '',
        access_token: account.accessToken,
        avatar: pictureOf(provider, account),
      }),
    );
    if (!ok) return problem === 'CLIENT_ERROR' && fail(steps, errorModals.AUTH_FACEBOOK());
    if (!data) return false;
    dispatch(myProfile.set({ ...data, thanks: [] }));
    dispatch(auth.setUser(data));
    if (isForFriends) dispatch(navigate('FriendsFacebook'));
    return true;
  },
});
