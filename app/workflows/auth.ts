import { analytics } from '../core/analytics/analytics';
import { config } from '../core/config';
import type { ModalContent } from '../core/dialogs/dialog';
import global, { FLAG_STATUS } from '../core/global';
import { run } from '../core/kit/runner';
import { navigate } from '../core/navigator/navigator';
import type { AccessGrant, AccountCheck, Provider, SignInData } from '../core/records';
import type { Grant } from '../core/rest/auth';
import type { ApiResponse } from '../core/rest/client';
import system from '../core/system';
import { testTokenOf } from '../platform/browser';
import { device } from '../platform/device';
import { facebookSignIn } from '../platform/facebookSignIn';
import address, { getMainAddress } from '../state/address';
import auth from '../state/auth';
import chat from '../state/chat';
import { errorModals } from '../state/dialogs/errors';
import invitationCode from '../state/invitationCode';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import type { RootState } from '../state/root';
import { credentials, showServerHint } from './devices';
import { insist, settle } from './shared/lostAnswers';
import { bind, fail, overlaid, type Steps } from './shared/steps';
import { leaveNetwork } from './signOut';
import { loadTables, openWanted, showServerNotice } from './system';

export const networkId = (provider: Provider, { userID, id }: SignInData) =>
  provider === 'google' ? userID : id;

/** Apple gives no picture. */
export function pictureOf(provider: Provider, { id, photoUrlTiny, photoUrl640 }: SignInData) {
  if (provider === 'google') return photoUrlTiny || photoUrl640;
  return provider === 'facebook' && id ? facebookSignIn.pictureOf(id) || undefined : undefined;
}

const grantOf = (provider: Provider, data: SignInData): Grant =>
  provider === 'password'
    ? {
        ...credentials,
        grant_type: 'password',
        username: data.email ?? '',
        password: data.password ?? '',
      }
    : {
        ...credentials,
        grant_type: 'social',
        network: provider,
        access_token: networkId(provider, data) ?? '',
        network_token: data.accessToken,
        email: data.email,
      };

/** Sent to make an account or a password, and not refused: they may open one by now. */
const perhapsValid = new Set<string>();
/**
 * As `settle`, for a new account or password: whether it has been made is tried by signing in. Not
 * after a mere refusal, since each wrong password counts as a failed sign-in.
 */
export function settleAccount(
  steps: Steps,
  change: Promise<ApiResponse>,
  provider: Provider,
  data: SignInData,
) {
  const grant = grantOf(provider, data);
  const name = JSON.stringify(grant);
  const heard = change.then((answer) => {
    if (answer.problem !== 'CLIENT_ERROR') perhapsValid.add(name);
    return answer;
  });
  return settle<unknown>(
    steps,
    heard,
    async () => perhapsValid.has(name) && (await steps.api.auth.login(grant)).ok,
  );
}

/** What comes with every new account. */
async function originOf({ getState, wait }: Steps) {
  const { invitationCode, myProfile } = getState();
  return {
    invite_code: invitationCode.code ?? undefined,
    test_type: myProfile.preWelcome[0]?.testType,
    uniqueId: await wait(device.uniqueId()),
  };
}

async function loadMember(steps: Steps) {
  const { api, dispatch, endOthers, getState, wait } = steps;
  const calls = [api.profile.getMyUser(), api.address.list(), api.profile.getMeta()] as const;
  const [member, addresses, meta] = await wait(Promise.all(calls));
  if (!member.ok || !member.data || !addresses.ok || !addresses.data) return false;

  // A visitor may have been here, or somebody who went back from the code: nothing of theirs stays,
  // and what is still to come for them changes nothing any more.
  if (getState().auth.user) endOthers();
  dispatch(myProfile.clean());
  dispatch(address.clean());
  dispatch(auth.setUser(member.data));
  dispatch(myProfile.set(member.data));
  if (meta.ok && meta.data?.meta) dispatch(myProfile.setMeta(meta.data.meta));
  analytics.setUser();
  analytics.trackEvent(analytics.events.user.login);
  loadTables(steps);
  const [main] = addresses.data;
  if (main?.id) dispatch(address.setUserAddresses(main.id, addresses.data));
  return true;
}

/** Signs in with what the back-end has granted; without the member's own record nobody is. */
async function enter(steps: Steps, grant: AccessGrant) {
  const { api, dispatch, wait } = steps;
  await wait(api.client.setAuthorization(grant.access_token));
  if (!(await loadMember(steps))) {
    await wait(api.client.removeAuthorization());
    return fail(steps);
  }
  dispatch(auth.setToken(grant));
  dispatch(myProfile.reportUnfinished());
  return true;
}

async function enterAs(steps: Steps, provider: Provider, data: SignInData) {
  const { api, dispatch, wait } = steps;
  const answer = await wait(api.auth.login(grantOf(provider, data)));
  if (!answer.ok) {
    const hint = answer.data?.hint;
    const error = errorModals.AUTH_LOGIN(typeof hint === 'string' ? hint : undefined);
    return refuse(steps, provider, answer.problem, error);
  }
  if (!answer.data?.access_token) return fail(steps);
  if (!(await enter(steps, answer.data))) return false;
  perhapsValid.clear();
  if (provider !== 'password') dispatch(auth.setProvider(provider, data));
  return true;
}

function refuse(steps: Steps, provider: Provider, problem: string, error: ModalContent) {
  if (problem === 'NO_ANSWER') return false; // The shell tells of it.
  if (problem !== 'CLIENT_ERROR') return fail(steps);
  if (provider !== 'password') leaveNetwork(provider);
  return fail(steps, error);
}

const logIn = (steps: Steps, provider: Provider, data: SignInData) =>
  overlaid(steps, async () => {
    const { delay, dispatch, getState, wait } = steps;
    if (!(await enterAs(steps, provider, data))) return false;
    await delay(100);
    dispatch(global.cleanFlag());
    dispatch(chat.checkSummaryV2());
    dispatch(auth.pushAnalyticsEvent('authLogin'));

    const { email, source } = data;
    const { user } = getState().auth;
    const isUnconfirmed = user?.emailConfirmed === 0;
    const isNew = source === 'signupEmail' || (isUnconfirmed && !hasBegun(getState()));
    if (isNew) beginSteps(steps, 0);
    else dispatch(system.registerSession());
    if (isNew || isUnconfirmed) {
      const check = myProfile.validateEmail({ email: email ?? user?.email, source });
      return wait(run(dispatch, check));
    }
    openWanted(steps);
    startLogin(steps);
    return true;
  });

/** Whether a sign-up got as far as the first steps, or broke off once there was an account. */
const hasBegun = (state: RootState) =>
  state.myProfile.meta.postWelcomeStep !== undefined || getMainAddress(state) !== null;

/** Has a new member go through the first steps, also if they sign in again before the end. */
function beginSteps({ dispatch, getState }: Steps, postWelcomeStep: 0 | 1) {
  dispatch(invitationCode.setTaken(getState().invitationCode.code));
  dispatch(myProfile.setMeta({ postWelcomeStep }));
  dispatch(myProfile.updateMeta(getState().myProfile.meta));
}

function startLogin(steps: Steps) {
  const { dispatch } = steps;
  dispatch(global.setTrue(FLAG_STATUS.FIRST_LOGIN));
  dispatch(auth.getAndSaveNotificationToken());
  showServerNotice(steps);
  dispatch(system.pendingRating());
}
function startSignup({ dispatch }: Steps) {
  dispatch(global.setTrue(FLAG_STATUS.FIRST_SESSION));
  dispatch(global.setTrue(FLAG_STATUS.FIRST_HOME));
  dispatch(auth.getAndSaveNotificationToken());
  dispatch(navigation.postWelcome());
}

export const authWorkers = bind(auth, {
  /** Finds out whether the member signs in or up, and leads there. */
  async check(steps, { provider, data }) {
    const { api, follow, wait } = steps;
    const query = {
      network: provider,
      unique_id: await wait(device.uniqueId()),
      network_id: networkId(provider, data),
      email: data.email,
    };
    const answer = await overlaid(steps, () => wait(api.auth.check(query)));
    if (answer.problem === 'NO_ANSWER') return false;

    const { allowed, matches, exists, active, hint } = (answer.data ?? {}) as Partial<AccountCheck>;
    if (!allowed || (!matches && exists && active)) {
      if (!hint) return fail(steps);
      showServerHint(steps, hint, navigate('Continue'));
      return false;
    }
    if (provider === 'password') {
      follow(matches ? navigation.loginEmail(query) : navigation.signupEmail(query));
    } else {
      if (matches) return logIn(steps, provider, data);
      follow(navigation.signupSocialConfirmation({ provider, data }));
    }
    return true;
  },

  login: (steps, { provider, data }) => logIn(steps, provider, data),
  /** For developers: signs in as the member whom a network knows by this id. */
  forceLogin(steps, { provider, token }) {
    const id = provider === 'google' ? { userID: token } : { id: token };
    return logIn(steps, provider, { ...id, accessToken: testTokenOf(token) });
  },

  async publicLogin(steps) {
    const { api, delay, dispatch, wait } = steps;
    const { guestToken } = config.api;
    const guest = { ...credentials, grant_type: 'social', network: 'public' } as const;
    const { ok, data } = await wait(api.auth.login({ ...guest, access_token: guestToken }));
    if (!ok || !data || !(await enter(steps, data))) return false;
    await delay(100);
    dispatch(global.cleanFlag());
    dispatch(system.registerSession());
    dispatch(myProfile.getSummary());
    return true;
  },

  signupSocial: (steps, { provider, data }) =>
    overlaid(steps, async () => {
      const { api, delay, dispatch } = steps;
      const account = {
        ...(await originOf(steps)),
        name: data.name ?? '',
        network: provider,
        network_id: networkId(provider, data) ?? '',
        access_token: data.accessToken,
        avatar: pictureOf(provider, data),
        email: data.email,
      };
      const { ok, problem } = await settleAccount(steps, api.auth.signup(account), provider, data);
      if (!ok) return refuse(steps, provider, problem, errorModals.AUTH_SIGNUP);
      if (!(await enterAs(steps, provider, data))) return false;
      dispatch(auth.pushAnalyticsEvent('authSignup'));
      beginSteps(steps, 1);
      dispatch(global.cleanFlag());
      await delay(1500);
      startSignup(steps);
      return true;
    }),

  async signupEmail(steps, { params }) {
    const { api, dispatch } = steps;
    const account = { ...params, ...(await originOf(steps)) };
    const { ok, problem, data } = await settleAccount(
      steps,
      api.auth.signupEmail(account),
      'password',
      params,
    );
    if (ok) return logIn(steps, 'password', { ...params, source: 'signupEmail' });
    if (problem !== 'NO_ANSWER') dispatch(auth.setEmailProcessResponse(data ?? {}));
    return false;
  },

  saveEmail: (steps, { email, duringSignup }) =>
    overlaid(steps, async () => {
      const { api, dispatch, follow, wait } = steps;
      const member = await wait(api.profile.getMyUser());
      if (!member.ok || !member.data) return member.problem !== 'NO_ANSWER' && fail(steps);
      const { fullname: name, username, bio, picture } = member.data;
      const sent = { name, username, bio, picture, email };
      const { ok, problem } = await insist(steps, () => api.profile.edit(sent));
      if (!ok) return refuse(steps, 'password', problem, errorModals.AUTH_EMAIL);
      dispatch(auth.setEmail(email));
      if (duringSignup) {
        analytics.trackEvent(analytics.events.user.saveEmail);
        follow(navigate('SignupSuccess'));
      }
      return true;
    }),

  initLoginProcess: startLogin,
  initSignupProcess: startSignup,
  start() {},
});
