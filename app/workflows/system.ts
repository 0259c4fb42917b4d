import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../core/analytics/analytics';
import { config } from '../core/config';
import global, { FLAG_STATUS } from '../core/global';
import { navigate } from '../core/navigator/navigator';
import { sameId } from '../core/records';
import { STATUS } from '../core/rest/client';
import system, { type Permissions } from '../core/system';
import { trans } from '../core/texts/trans';
import { getFullUrl } from '../core/utilities';
import { connectivity } from '../platform/connectivity';
import { routeAddress } from '../platform/routeAddress';
import { splash } from '../platform/splash';
import auth from '../state/auth';
import categories from '../state/categories';
import conditions from '../state/conditions';
import { infoModals } from '../state/dialogs/infos';
import { promptAllowPushNotifications } from '../state/dialogs/prompts';
import invitationCode from '../state/invitationCode';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import profile from '../state/profile';
import requests from '../state/requests';
import { openWithCards, showServerDialog } from './home';
import { to } from './shared/opening';
import { bind, type Steps } from './shared/steps';

const patience = 5000;

/**
 * An answer that the start waits for, or nothing if it takes too long: nobody looks at an empty page
 * for a call that may never end. What the answer leads to still happens when it comes.
 */
async function inTime<Answer>({ wait }: Steps, answer: Promise<Answer>) {
  let stop = () => {};
  const end = new Promise<undefined>((resolve) => {
    const timer = setTimeout(resolve, patience);
    stop = () => clearTimeout(timer);
  });
  return wait(Promise.race([answer, end]).finally(stop));
}

/** The tables that gifts and wishes refer to. */
export function loadTables({ dispatch }: Steps) {
  dispatch(categories.get());
  dispatch(conditions.get());
}

/**
 * Opens the page that a visitor had to sign in for, or else `otherwise`, and over it where a link
 * leads that was opened before.
 */
export function openWanted(
  { dispatch, getState }: Steps,
  otherwise: UnknownAction = navigate('Home'),
) {
  const { registerRoute, registerParams } = getState().profile;
  if (registerRoute) dispatch(profile.unsetRegisterRoutename());
  dispatch(registerRoute ? to(registerRoute, registerParams) : otherwise);
  dispatch(navigation.followParkedLink());
}

/** Tells a developer that this build works on the members' real data. */
export function showServerNotice({ dispatch }: Steps) {
  if (config.isDev && !config.isServerDev) dispatch(global.info(infoModals.SERVER_PRO));
}

async function getAppStatus({ api, dispatch, getState, wait }: Steps) {
  const known = getState().system.status;
  dispatch(system.setAppStatus({ ...known, loading: true }));
  const { ok, data } = await wait(api.system.status());
  dispatch(system.setAppStatus({ ...(ok && data ? data : known), loading: false }));
  return ok && data !== null;
}

async function registerSession({ api, wait }: Steps) {
  const { ok } = await wait(api.profile.session());
  return ok;
}

/** The cards of a visitor's first page. */
async function loadCards({ api, dispatch, getState, wait }: Steps) {
  if (getState().myProfile.profile) return;
  const { ok, data } = await wait(api.profile.newOnboarding());
  if (ok && data) dispatch(myProfile.setPreWelcome(data));
}

/** Leads the member of the last start on, and a visitor to the first page. False for who must go. */
async function resumeSession(steps: Steps, cards: Promise<void>) {
  const { api, dispatch, getState } = steps;
  dispatch(global.remove(FLAG_STATUS.FIRST_SESSION));
  const member = getState().myProfile.profile;
  if (!member) {
    await inTime(steps, cards);
    dispatch(navigate('Onboarding'));
    return true;
  }
  const session = await inTime(steps, api.profile.session());
  if (session?.status === STATUS.UNAUTHORIZED) return false; // The client signs the member out.
  if (member.anonymous) {
    dispatch(auth.logout());
    return false;
  }
  if (member.emailConfirmed === 0) dispatch(myProfile.validateEmail({ email: member.email }));
  else dispatch(navigation.postWelcome());
  analytics.setUser();
  return true;
}

/** What the last run of the application had open went with it. */
function cleanGlobal({ dispatch, getState }: Steps) {
  const { routeName } = getState().routeName;
  dispatch(invitationCode.clean());
  dispatch(global.cleanModals());
  if (routeName !== 'Chat') dispatch(global.cleanIntervals());
}

const askVersion = ({ api, wait }: Steps) =>
  wait(api.system.version({ version: config.version.version }));

interface Start {
  /** This version may go on; without an answer it may. */
  isAllowed: boolean;
  /** The end of bringing home its cards. Nothing waits for it: home opens without them, too. */
  deck?: Promise<void>;
}

async function startWithVersion(steps: Steps): Promise<Start> {
  const { dispatch, getState } = steps;
  const version = askVersion(steps);
  const isMember = Boolean(getState().myProfile.profile);
  // All at once, since each answer takes its time; they count only for a version that may go on.
  let asked = isMember && askForMember(steps);
  const { ok, data } = await version;
  if (!ok || !data) return { isAllowed: true };
  dispatch(system.setRemoteConfig(data.config));
  dispatch(system.setApiEndpoint(data.apiEndpoint));
  if (!data.allowed || !asked) return { isAllowed: data.allowed };
  // A back-end that has moved has answers of its own.
  if (data.apiEndpoint && data.apiEndpoint !== config.api.url) asked = askForMember(steps);
  const deck = openWithCards(steps, asked.deck);
  await askMember(steps, asked.questions);
  return { isAllowed: true, deck };
}

const askForMember = (steps: Steps) => ({
  deck: steps.api.profile.timeline(steps.getState().home.pagination),
  questions: askForQuestions(steps),
});
const askForQuestions = ({ api }: Steps) => ({
  rating: api.productsRequests.pending(),
  dialog: api.home.getParametricModal(),
});

/** What a signed-in member is asked. A dialog takes the place of the one before. */
async function askMember(steps: Steps, { rating, dialog } = askForQuestions(steps)) {
  const { getState } = steps;
  const asked = getState().myProfile.profile?.id;
  askForTerms(steps);
  await offerRating(steps, rating);
  const { global: open, myProfile: own } = getState();
  // This one doesn't come again, so it waits for a start without the others. By now another member
  // may have signed in.
  if (!open.modalRequest && sameId(own.profile?.id, asked)) await showServerDialog(steps, dialog);
}

/** Comes back with every screen until the member has accepted the terms. */
function askForTerms({ dispatch, getState }: Steps) {
  const member = getState().myProfile.profile;
  if (!member || member.termsAccepted) return;
  const { termsAndConditions } = analytics.events;
  const title = trans('menu.help.terms');
  const url = getFullUrl('terminos-de-uso', true);
  analytics.trackEvent(termsAndConditions.open);
  dispatch(
    global.modalRequest({
      title: trans('termsAndConditions.title'),
      text: trans('termsAndConditions.text'),
      okText: trans('accept'),
      cancelText: trans('termsAndConditions.read'),
      secondary: true,
      hideCancel: true,
      hideClose: true,
      action: [() => analytics.trackEvent(termsAndConditions.accept), system.acceptTerms()],
      cancel: [
        () => analytics.trackEvent(termsAndConditions.read),
        navigate('Webview', { title, url }),
      ],
    }),
  );
}

async function offerRating(
  { dispatch, wait }: Steps,
  asked: ReturnType<Steps['api']['productsRequests']['pending']>,
) {
  const { ok, data } = await wait(asked);
  if (ok && data) dispatch(requests.showPending(data));
  return ok;
}

/** Tells the back-end what the member allows; without a member there is nothing to tell. */
export async function savePermissions(
  { api, getState, wait }: Steps,
  { permissions }: { permissions: Permissions },
) {
  if (!getState().auth.user) return false;
  const { ok } = await wait(api.profile.permissions(permissions));
  return ok;
}

export const systemWorkers = bind(
  system,
  {
    async startup(steps) {
      const { dispatch } = steps;
      const refuse = () => dispatch(navigation.screen({ target: 'SystemUpdateApp' }));
      const [start, status, cards] = [
        startWithVersion(steps),
        getAppStatus(steps),
        loadCards(steps),
      ] as const;
      const connection = connectivity.isConnected().catch(() => false);
      let version: Start | undefined;
      let canFollow = false;
      try {
        const [soon, canStay, isConnected] = await Promise.all([
          inTime(steps, start),
          resumeSession(steps, cards),
          inTime(steps, connection),
          inTime(steps, status),
          loadTables(steps),
          cleanGlobal(steps),
        ]);
        version = soon;
        // Only now, because resuming the session opens pages too.
        if (version?.isAllowed === false) refuse();
        else if (isConnected === false)
          dispatch(navigation.screen({ target: 'NoConnectionFound' }));
        else canFollow = canStay;
      } finally {
        // Whatever went wrong, the member must not be left with the loading page.
        dispatch(system.rehydratated());
      }
      // At once, so that the first drawing shows where the link leads.
      if (canFollow) {
        dispatch(navigation.followParkedLink());
        const addressed = config.isLocal && routeAddress.initial();
        if (addressed) dispatch(to(addressed.routeName, addressed.params));
      }
      dispatch(auth.getAndSaveNotificationToken());
      dispatch(myProfile.reportUnfinished());
      showServerNotice(steps);
      const { isAllowed, deck } = await start;
      if (!version && !isAllowed) refuse();
      await Promise.all([deck, status, cards]);
    },
    getAppStatus,
    /** The slices have forgotten the member by themselves. */
    cleanStore({ dispatch }) {
      // The next one must not answer what this one was asked, nor end what this one began.
      dispatch(global.cleanModalRequest());
      dispatch(navigation.setNextAction(null));
    },

    async initHome(steps) {
      await inTime(steps, registerSession(steps));
      await steps.delay(1000);
      openWanted(steps, navigation.home());
      await promptAllowPushNotifications(steps.dispatch);
    },
    initFirstSession({ dispatch }) {
      analytics.trackEvent(analytics.events.wizard.firstSession);
      dispatch(global.setTrue(FLAG_STATUS.FIRST_SESSION));
      dispatch(navigation.home());
      dispatch(system.fireInitialActionsIfIsLogged());
    },
    async fireInitialActionsIfIsLogged(steps) {
      if (!steps.getState().myProfile.profile) return;
      steps.dispatch(navigation.followParkedLink());
      await askMember(steps);
    },

    registerSession,
    navigationHook: askForTerms,
    async acceptTerms({ api, dispatch, wait }) {
      const { ok } = await wait(api.profile.acceptTerms());
      if (ok) dispatch(myProfile.setTermsAccepted(true));
      return ok;
    },
    savePermissions,
    pendingRating: (steps) => offerRating(steps, steps.api.productsRequests.pending()),
    closeSplashScreen({ dispatch }) {
      splash.hide();
      dispatch(system.disableSplash());
    },
    probeConnection: async (steps) => (await askVersion(steps)).ok,
    async checkVersion(steps) {
      const { dispatch, getState } = steps;
      const { ok, data } = await askVersion(steps);
      if (!ok || !data) return false;
      dispatch(system.setRemoteConfig(data.config));
      const routeName = getState().myProfile.profile ? 'Home' : 'Walkthrough';
      if (data.allowed) {
        dispatch(navigate(routeName));
        dispatch(navigation.followParkedLink());
      }
      return data.allowed;
    },
  },
  { once: ['probeConnection'], lasting: ['startup', 'getAppStatus', 'checkVersion'] },
);
