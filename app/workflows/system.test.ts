/*
 * Runs starts, sign-outs and account deletions on simulated phones, against a back-end whose next
 * answers a test can replace, delay or fail. A phone comes from signIn with a member, and restart
 * carries part of its state over to a fresh one, on which the startup worker then runs. Results
 * are read from the state and from the actions that phone.sent lists in order. A replaced answer
 * is used up by the calls that match it first, so it has to be set before the step it is meant
 * for.
 */
import { config } from '../core/config';
import global, { FLAG_STATUS } from '../core/global';
import { navigate } from '../core/navigator/navigator';
import system from '../core/system';
import { connectivity } from '../platform/connectivity';
import auth from '../state/auth';
import home from '../state/home';
import invitationCode from '../state/invitationCode';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import profile from '../state/profile';
import requests from '../state/requests';
import searchProducts from '../state/searchProducts';
import { deviceWorkers } from './devices';
import { linksWorkers } from './links';
import { navigationWorkers } from './navigation';
import { profileWorkers } from './profile';
import { requestsWorkers } from './requests';
import { signOutWorkers } from './signOut';
import { systemWorkers } from './system';
import { type Phone, withWorkers } from './testing';

const { next, signIn, startPhone, tell } = withWorkers(
  systemWorkers,
  deviceWorkers,
  linksWorkers,
  navigationWorkers,
  profileWorkers,
  requestsWorkers,
  signOutWorkers,
);

/** The application starts again with what the last start has left on the phone. */
async function restart(phone: Phone, kept: Partial<ReturnType<Phone['state']>> = {}) {
  // Only these slices survive; a timeline or a parked link of the last start doesn't, so what a
  // test finds there later was brought by the new start.
  const { auth, myProfile, global } = phone.state();
  return startPhone({ auth, myProfile, global, ...kept }, phone.tokenKey);
}
const openedRoutes = (phone: Phone) => phone.sent(navigate).map(({ routeName }) => routeName);

test('a start without a member brings the first page and its cards', async () => {
  const phone = await startPhone();
  await phone.run(system.startup());
  const { system: state, myProfile } = phone.state();
  expect(state).toMatchObject({ isRehydrated: true, apiEndpoint: null, status: { active: true } });
  expect(state.remoteConfig.bid?.defaultPoints).toEqual({ friends: 0, noFriends: 1 });
  expect(myProfile.preWelcome).toHaveLength(3);
  expect(openedRoutes(phone)).toEqual(['Onboarding']);
  expect(phone.state().auth.notificationToken).toBeNull();
});

test('a start with a member goes on where it ended, without what was open then', async () => {
  const member = await signIn('teo@yorbel.test');
  // Both land in the global slice, which restart carries over, so the new start has to clear them:
  // cleanGlobal drops the error and resumeSession the flag.
  member.dispatch(global.error({ text: 'Ups' }));
  member.dispatch(global.setTrue(FLAG_STATUS.FIRST_SESSION));
  const phone = await restart(member);
  // The link comes before the start and stays parked until startup has settled version, session
  // and connection.
  phone.dispatch(navigation.followLink('yorbel://yorbel/chat/9'));
  await phone.run(system.startup());

  expect(phone.sent(navigation.notificationToChat)).toMatchObject([
    { action: { target: { id: '9' } } },
  ]);
  expect(phone.sent(navigation.postWelcome)).toHaveLength(1);
  const { auth: session, global: open, system: state } = phone.state();
  expect(state.isRehydrated).toBe(true);
  expect(open).toMatchObject({ error: null, flag: {} });
  expect(session.notificationToken).not.toBeNull();

  // Teo has still to accept the terms, on every page until the back-end knows.
  expect(open.modalRequest).toMatchObject({ okText: 'Aceptar' });
  // A failed call leaves termsAccepted unset, so the next navigationHook asks again. After the
  // successful one askForTerms returns early. The modals are cleaned in between, or the old dialog
  // would pass for a new one.
  await next({ path: '/api/user/terms/accept', status: 500 });
  expect(await phone.run(system.acceptTerms())).toBe(false);
  phone.dispatch(global.cleanModals());
  await phone.run(system.navigationHook());
  expect(phone.state().global.modalRequest).not.toBeNull();
  expect(await phone.run(system.acceptTerms())).toBe(true);
  phone.dispatch(global.cleanModals());
  await phone.run(system.navigationHook());
  expect(phone.state().global.modalRequest).toBeNull();
});

test('what a member has to do first comes first at the next start', async () => {
  const phone = await restart(await signIn('nora@yorbel.test'));
  await phone.run(system.startup());
  // An unconfirmed address takes the place of postWelcome: resumeSession sends one or the other.
  expect(phone.sent(myProfile.validateEmail)).toMatchObject([
    { params: { email: 'nora@yorbel.test' } },
  ]);
  expect(phone.sent(navigation.postWelcome)).toEqual([]);

  const sara = await restart(await signIn('sara@yorbel.test'));
  await sara.run(system.startup());
  // askMember offers the rating before it looks at the server's dialog, and skips that dialog
  // while another is open.
  expect(sara.sent(requests.showPending)).toHaveLength(1);
  // What shows only once must not be lost behind that.
  expect((await sara.api.home.getParametricModal()).data).not.toBeNull();
});

test('home opens with the cards that were asked for along with the version', async () => {
  const phone = await restart(await signIn('lucia@yorbel.test'));
  await phone.run(system.startup());
  expect(phone.state().home.timeline).toHaveLength(30);
  // The cards were requested together with the version and handed to openWithCards, so home has no
  // reason to fetch them again.
  expect(phone.sent(home.fetch)).toEqual([]);

  // A back-end that has moved answers from its new address.
  const moved = await restart(phone);
  const apiEndpoint = config.api.url.replace('localhost', '127.0.0.1');
  await next({ path: '/api/system/version', body: { allowed: true, apiEndpoint } });
  await next({ path: '/api/user/timeline', body: { data: [{ id: 'old' }] } });
  await moved.run(system.startup());
  expect(moved.state().system.apiEndpoint).toBe(apiEndpoint);
  expect(moved.state().home.timeline).toHaveLength(30);
});

test('a member whom the back-end no longer knows is signed out, not taken home', async () => {
  const phone = await restart(await signIn('lucia@yorbel.test'));
  // The session call is now refused, so resumeSession gives false. That keeps canFollow false, and
  // the parked link isn't followed although version and connection are fine.
  await phone.api.client.setAuthorization('expired');
  phone.dispatch(navigation.followLink('yorbel://yorbel/chat/9'));
  await phone.run(system.startup());
  expect(phone.sent(navigation.postWelcome)).toEqual([]);
  expect(phone.sent(navigation.notificationToChat)).toEqual([]);
  expect(openedRoutes(phone)).toContain('Continue');
  const { auth: session, loading, system: state } = phone.state();
  expect(session.user).toBeNull();
  expect(loading.show).toBe(false);
  expect(state.isRehydrated).toBe(true);
});

test('a start without any answer opens the application all the same', async () => {
  jest.spyOn(connectivity, 'isConnected').mockResolvedValueOnce(false);
  const phone = await restart(await signIn('lucia@yorbel.test'));
  // Each pattern covers paths of one depth: three parts as in /api/system/version, four as in
  // /status-server/api/system/status. A version without an answer counts as allowed, so the start
  // ends at the connection page and not at the update.
  await next({ path: '/*/*/*', status: 0, times: 20 });
  await next({ path: '/*/*/*/*', status: 0, times: 20 });
  await phone.run(system.startup());
  const { global: net, system: state } = phone.state();
  expect(state).toMatchObject({ isRehydrated: true, status: { active: true, loading: false } });
  expect(net.connected).toBe(false);
  expect(phone.sent(navigation.screen)).toMatchObject([
    { action: { target: 'NoConnectionFound' } },
  ]);
});

/**
 * Each row has a path, its answer and a check for the effect. The check must fail while the answer
 * is late and hold once it has come.
 */
const lateAnswers: [string, object, (phone: Phone) => unknown][] = [
  [
    '/status-server/api/system/status',
    { body: { active: false } },
    ({ state }) => !state().system.status.active,
  ],
  ['/api/system/version', { body: { allowed: false } }, ({ sent }) => sent(navigation.screen)[0]],
  ['/api/product-request/pending-rating/first', {}, ({ sent }) => sent(requests.showPending)[0]],
  [
    '/api/cms/modals',
    { body: { id: 1, title: 'Hola' } },
    ({ state }) => state().global.modalRequest,
  ],
];
test.each(lateAnswers)('no start waits long for %s, whose answer still counts', async (...row) => {
  const [path, answer, isCounted] = row;
  // The rating row needs a member who has one pending, because its answer is only delayed and not
  // replaced.
  const isRating = path.includes('rating');
  const phone = await restart(await signIn(isRating ? 'sara@yorbel.test' : 'lucia@yorbel.test'));
  await next({ path, delay: 500, ...answer });
  // Taken before the spy is set, or the replacement would call itself without end.
  const { setTimeout: start } = globalThis;
  // Only the start's patience of 5000 ms shrinks, to 100; other timers keep their time. So the
  // start gives up at about 100 ms, the checks run at 300, and the answer comes at 500.
  const short = (run: () => void, ms?: number) => start(run, ms === 5000 ? 100 : ms);
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(short as typeof setTimeout);
  const end = phone.run(system.startup());
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(phone.state().system.isRehydrated).toBe(true);
  expect(isCounted(phone)).toBeFalsy();
  await end;
  jest.restoreAllMocks();
  expect(isCounted(phone)).toBeTruthy();
});

test('what the start has asked for a member is told to nobody after a sign-out', async () => {
  const phone = await restart(await signIn('lucia@yorbel.test'));
  await next({ path: '/api/cms/modals', body: { id: 1, title: 'Hola, Lucía' } });
  // Holds askMember at the rating while the dialog's answer is already there. The sign-out at 150
  // ms falls into that gap, and askMember compares the member's id again before it shows the
  // dialog.
  await next({ path: '/api/product-request/pending-rating/first', delay: 300 });
  const end = phone.run(system.startup());
  await new Promise((resolve) => setTimeout(resolve, 150));
  phone.dispatch(auth.logout());
  await end;
  expect(phone.state().global.modalRequest).toBeNull();
});

// The last column is the expected active. A page or a list must not reach getAppStatus as data: an
// empty list would spread to nothing and leave active undefined, where the known status has to
// stay.
test.each([
  ['a log-in page', { body: '<html>' }, true],
  ['a list', { body: [] }, true],
  ['a failure', { status: 500 }, true],
  ['the truth', { body: { active: false, message: 'Volvemos a las 12.' } }, false],
])('%s from the status server', async (_, answer, active) => {
  const phone = await startPhone();
  await next({ path: '/status-server/api/system/status', ...answer });
  await phone.run(system.getAppStatus());
  expect(phone.state().system.status).toMatchObject({ active, loading: false });
});

test('an old version leads to the update and nowhere else', async () => {
  const phone = await restart(await signIn('teo@yorbel.test'));
  // This member still has terms to accept, so the missing dialog below shows that askMember wasn't
  // reached. The cards were requested as well, but startWithVersion returns before it opens home
  // with them.
  await tell('service', { versionAllowed: false });
  phone.dispatch(navigation.followLink('yorbel://yorbel/chat/9'));
  await phone.run(system.startup());
  expect(phone.sent(navigation.screen)).toMatchObject([{ action: { target: 'SystemUpdateApp' } }]);
  expect(phone.state().global.modalRequest).toBeNull();
  expect(phone.state().home.timeline).toEqual([]);
  expect(phone.sent(navigation.notificationToChat)).toEqual([]);

  expect(await phone.run(system.checkVersion())).toBe(false);
  // Once allowed, checkVersion opens Home itself and then follows the parked link, which gives the
  // last two routes. The first Home came from resuming the session, before the refusal.
  await tell('service', { versionAllowed: true });
  expect(await phone.run(system.checkVersion())).toBe(true);
  // The link has waited for that.
  expect(openedRoutes(phone)).toEqual(['Home', 'SystemUpdateApp', 'Home', 'Chat']);
});

test('after the first steps a new member comes to the page that asked to sign in, once', async () => {
  const phone = await signIn('lucia@yorbel.test');
  const page = navigate('Wish', { wish: { id: 4 } });
  phone.dispatch(page);
  await phone.run(profile.register('Wish'));
  await phone.run(system.initHome());
  await phone.run(system.initHome());
  // The first initHome goes to the remembered page and openWanted forgets it in doing so; the
  // second therefore falls back to home.
  expect(phone.sent(navigate)).toEqual([page, navigate('Continue'), page, navigate('HomeIndex')]);
});

test('signing out leaves nothing of the member, with or without a connection', async () => {
  const phone = await signIn('lucia@yorbel.test');
  // Without a token the sign-out would skip the call that removes the device, and the slow failure
  // below would test nothing.
  await phone.run(auth.getAndSaveNotificationToken());
  phone.dispatch(invitationCode.save('YORBEL'));
  phone.dispatch(searchProducts.updateText('silla'));
  phone.dispatch(global.modalRequest({ title: '¿Borrar?' }));
  // Nine seconds and then a failure: a sign-out that waited for this call would hang on it.
  await next({ path: '/api/user/device/*', method: 'DELETE', status: 500, delay: 9000 });
  expect(await phone.run(auth.logout())).toBe(true);

  const state = phone.state();
  expect(state.auth).toMatchObject({ user: null, authenticated: false, notificationToken: null });
  expect(state.myProfile.profile).toBeNull();
  expect(state.address.mainId).toBeNull();
  expect(state.searchProducts.search.text).toBe('');
  expect(state.global.modalRequest).toBeNull();
  // This code was saved but not taken, so forgetMember leaves it for the next member.
  expect(state.invitationCode.code).toBe('YORBEL');
  expect(state.loading.show).toBe(false);
  expect(phone.sent(system.cleanStore)).toHaveLength(1);
  expect(openedRoutes(phone)).toEqual(['Continue']);
  // The 401 shows that the client has dropped its authorization, not just that the slices are
  // empty.
  expect((await phone.api.profile.getMyUser()).status).toBe(401);
});

// A refusal is told to the member by fail; a missing answer gives false without it. The second row
// needs two silent answers, because insist asks once more and that call would otherwise delete the
// account.
test.each([
  [{ status: 422, body: {} }, true],
  [{ status: 0, times: 2 }, false],
])('an account that was not deleted (%j) stays as it is', async (answer, isTold) => {
  const phone = await signIn('lucia@yorbel.test');
  await next({ path: '/api/user/delete', ...answer });
  expect(await phone.run(auth.deleteAccount())).toBe(false);
  expect(phone.state().auth.user).not.toBeNull();
  expect(phone.state().loading.show).toBe(false);
  expect(phone.state().global.error !== null).toBe(isTold);
  // Leaving the page and forgetting the member come only after a successful answer.
  expect(openedRoutes(phone)).toEqual([]);

  // The replaced answers are used up by now, so this attempt reaches the back-end's usual one.
  expect(await phone.run(auth.deleteAccount())).toBe(true);
  expect(phone.state().auth.user).toBeNull();
  expect(openedRoutes(phone)).toEqual(['Onboarding']);
});
