/*
 * Drives signing in, signing up, push tokens and signing out through the real workers on a test
 * phone, and makes single calls fail on the way. A test starts a phone, runs an `auth` action to
 * its end, and compares the outcome with the store, with the actions that were sent and often with
 * what the back-end says of the member. A prepared answer has to be set before the run that meets
 * it. Many tests go through several members on one phone, so the order of their steps matters:
 * they check what one member leaves behind for the next.
 */
import global, { FLAG_STATUS } from '../core/global';
import { run } from '../core/kit/runner';
import { navigate } from '../core/navigator/navigator';
import type { SignInData } from '../core/records';
import system from '../core/system';
import { push } from '../platform/push';
import auth from '../state/auth';
import { errorModals } from '../state/dialogs/errors';
import invitationCode from '../state/invitationCode';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import { accountWorkers } from './account';
import { authWorkers } from './auth';
import { deviceWorkers } from './devices';
import { linksWorkers } from './links';
import { myProfileWorkers } from './myProfile';
import { signOutWorkers } from './signOut';
import { systemWorkers } from './system';
import { type Phone, withWorkers } from './testing';

const { next, signIn, startPhone, tell } = withWorkers(
  authWorkers,
  deviceWorkers,
  signOutWorkers,
  systemWorkers,
  accountWorkers,
  linksWorkers,
  myProfileWorkers,
);

/**
 * An account that the back-end knows. Tests spread it and change single fields, such as a wrong
 * password.
 */
const lucia: SignInData = {
  email: 'lucia@yorbel.test',
  password: 'yorbel123',
  source: 'loginEmail',
};
/**
 * Lists every `navigate` sent so far and not just the present route, so it grows as members follow
 * each other within a test.
 */
const openedRoutes = (phone: Phone) => phone.sent(navigate).map(({ routeName }) => routeName);
/**
 * Asks the back-end who is signed in and expects the session, the user and the own profile to
 * agree with it. A half-finished sign-in, say a session without a profile, fails here whatever the
 * caller expects. The returned value tells which of the two states it was.
 */
const isSignedIn = async (phone: Phone) => {
  const { auth: session, myProfile: own } = phone.state();
  const { ok } = await phone.api.profile.getMyUser();
  expect([session.authenticated, session.user !== null, own.profile !== null]).toEqual([
    ok,
    ok,
    ok,
  ]);
  return ok;
};

test('a member signs in with an address and a password and is where a link led before', async () => {
  const phone = await startPhone();
  phone.dispatch(system.rehydratated());
  // The link is followed while nobody is signed in. It has to wait for the sign-in and then lead
  // to the chat once.
  phone.dispatch(navigation.followLink('yorbel://yorbel/chat/9'));
  // A flag from before the sign-in. The exact comparison of the flags below shows that it doesn't
  // survive.
  phone.dispatch(global.setTrue('LEFT_OVER'));
  expect(await phone.run(auth.login('password', lucia))).toBe(true);

  expect(await isSignedIn(phone)).toBe(true);
  expect(openedRoutes(phone)).toEqual(['Home']);
  expect(phone.sent(navigation.notificationToChat)).toHaveLength(1);
  const { global: open, auth: session, loading, myProfile: own } = phone.state();
  expect(open.flag).toEqual({ [FLAG_STATUS.FIRST_LOGIN]: true });
  expect(session).toMatchObject({ provider: null, pendingAnalyticsEvents: ['authLogin'] });
  expect(session.notificationToken).not.toBeNull();
  expect(own.meta.postWelcomeStep).toBe(2);
  expect(loading.show).toBe(false);
});

// All calls of a sign-in. The last ones may fail: the member is in by then.
test.each([
  ['/oauth/token', false],
  ['/api/user', false],
  ['/api/user/address/list', false],
  ['/api/user/meta', true],
  ['/api/user/session', true],
  ['/api/user/device', true],
  ['/api/product-request/pending-rating/first', true],
])('a sign-in whose call of %s fails ends cleanly', async (path, expected) => {
  // Three ways to fail: an error of the server, no answer at all, and a page in place of data.
  // Each gets a phone of its own, so nothing carries over.
  for (const answer of [{ status: 500 }, { status: 0 }, { body: '<html>' }]) {
    const phone = await startPhone();
    await next({ path, ...answer });
    expect(await phone.run(auth.login('password', lucia))).toBe(expected);
    expect(openedRoutes(phone)).toEqual(expected ? ['Home'] : []);
    expect(phone.state().loading.show).toBe(false);
    // For the calls that matter this also expects the back-end to refuse the phone, so a sign-in
    // that broke off may not leave a working token behind.
    expect(await isSignedIn(phone)).toBe(expected);
  }
});

test('a refused sign-in says why', async () => {
  const phone = await startPhone();
  expect(await phone.run(auth.login('password', { ...lucia, password: 'x' }))).toBe(false);
  const text = 'El correo o la contraseña no coinciden.';
  expect(phone.state().global.error).toEqual(errorModals.AUTH_LOGIN(text));
  for (const path of ['/oauth/token', '/api/user']) {
    // Clears the last dialog first. Without this the second round would find the unknown error of
    // the first and pass without showing one.
    phone.dispatch(global.cleanError());
    await next({ path, status: 500 });
    await phone.run(auth.login('password', lucia));
    expect(phone.state().global.error).toEqual(errorModals.UNKNOWN);
  }
});

const nobody: SignInData = { email: 'nadie@yorbel.test' };
const hint = { title: 'No', body: 'Hoy no.' };
// Each row holds the kind of account, the provider, the data, an answer to put in place of the
// back-end's, the navigation expected, and a part of it. Rows that name no navigation expect a
// dialog instead, and the last column is then a part of that.
test.each<[string, 'password' | 'google', SignInData, object | undefined, string, object]>([
  ['known', 'password', lucia, undefined, 'loginEmail', { action: { email: lucia.email } }],
  ['new', 'password', nobody, undefined, 'signupEmail', { action: nobody }],
  ['new', 'google', { userID: '1' }, undefined, 'signupSocialConfirmation', {}],
  ['barred', 'password', lucia, { allowed: false, matches: true, hint }, '', { okText: 'Ok' }],
  ['from elsewhere', 'google', { ...lucia, userID: '1' }, undefined, '', { okText: 'Entendido' }],
])('an account that is %s (%s)', async (_, provider, data, body, intent, expected) => {
  const phone = await startPhone();
  if (body) await next({ path: '/api/auth/account/check', body });
  // The check ends with true when it leads on to a page and with false when a dialog stops the
  // member.
  expect(await phone.run(auth.check(provider, data))).toBe(Boolean(intent));
  const intents = phone.sent().filter(({ type }) => type.startsWith('NAVIGATION_'));
  const dialog = phone.state().global.modalRequest;
  const creator = navigation[intent as 'loginEmail'];
  if (intent) expect(intents).toMatchObject([{ type: creator.type, ...expected }]);
  else expect([intents, dialog]).toMatchObject([[], expected]);
});

// A missing connection is not told by this error, while a broken server and an answer without the
// needed fields are. In all three the sign of loading has to go away.
test.each([
  [{ status: 0 }, false],
  [{ status: 500 }, true],
  [{ body: { allowed: false } }, true],
])('an account check that says nothing (%j)', async (answer, isTold) => {
  const phone = await startPhone();
  await next({ path: '/api/auth/account/check', ...answer });
  expect(await phone.run(auth.check('password', lucia))).toBe(false);
  expect(phone.state().global.error !== null).toBe(isTold);
  expect(phone.state().loading.show).toBe(false);
});

test('whoever signs up by e-mail confirms the address first', async () => {
  const phone = await startPhone();
  const account = { name: 'Eva Ruiz', email: 'eva@yorbel.test', password: '123' };
  // The spy lets calls through and just records them. A sign-up refused for its password must not
  // go on to a sign-in.
  const signIns = jest.spyOn(phone.api.auth, 'login');
  expect(await phone.run(auth.signupEmail(account))).toBe(false);
  expect(phone.state().auth.emailProcessResponse).toHaveProperty('password');
  expect(signIns).not.toHaveBeenCalled();

  const params = { ...account, password: 'secreta' };
  expect(await phone.run(auth.signupEmail(params))).toBe(true);
  expect(await isSignedIn(phone)).toBe(true);
  const source = 'signupEmail';
  expect(phone.sent(navigation.verifyCode)).toMatchObject([
    { action: { email: account.email, source } },
  ]);
  // Signed in, but sent to the code first: the first steps wait until the address is confirmed.
  expect(phone.sent(navigation.postWelcome)).toEqual([]);

  // Who leaves here finds the first steps again.
  await phone.run(auth.logout());
  expect(await phone.run(auth.login('password', { ...params, source: 'loginEmail' }))).toBe(true);
  expect(phone.state().myProfile.meta.postWelcomeStep).toBe(0);

  const confirmationCode = '123456';
  await phone.run(myProfile.confirmField({ fieldName: source, confirmationCode }));
  // Confirming the code brings what the sign-up held back: the flags of a first session and the
  // way to the first steps.
  expect(phone.state().global.flag).toEqual({ FIRST_SESSION: true, FIRST_HOME: true });
  expect(phone.sent(navigation.postWelcome)).toHaveLength(1);
});

test('whoever signs up with Apple brings the code of a friend and goes on to the first steps', async () => {
  const friend = await signIn('lucia@yorbel.test');
  const { inviteCode } = friend.state().auth.user ?? {};
  const phone = await startPhone();
  // The code has to be on the phone before the sign-up, which takes it along.
  phone.dispatch(invitationCode.save(String(inviteCode)));
  const account = { id: '000.apple', name: 'Eva', accessToken: 'test:000.apple' };
  expect(await phone.run(auth.signupSocial('apple', account))).toBe(true);

  expect(await isSignedIn(phone)).toBe(true);
  expect(phone.state().auth.user?.picture).toContain('avatar.png');
  expect(phone.state().global.flag).toEqual({ FIRST_SESSION: true, FIRST_HOME: true });
  expect(phone.state().myProfile.meta.postWelcomeStep).toBe(1);
  expect(phone.sent(navigation.postWelcome)).toHaveLength(1);
  // Asked of the friend's account, since the proof that the code counted is a movement there and
  // not anything on the new member's phone.
  const { data: movements } = await friend.api.profile.pointList({ page: 1, perPage: 100 });
  expect(JSON.stringify(movements)).toContain('Eva se ha unido con tu código');

  // The next member neither brings this code nor ends this one's first steps.
  phone.dispatch(navigation.setNextAction({ handler: () => undefined }));
  await phone.run(auth.logout());
  // Signing out has to drop both the waiting action and the code, or the next member would inherit
  // them.
  expect(phone.state().navigation.nextAction).toBeNull();
  expect(phone.state().invitationCode.code).toBeNull();
  const { email } = lucia;
  // The address already belongs to Lucía's account, so a sign-up with it from another network is
  // refused.
  expect(await phone.run(auth.signupSocial('google', { userID: '1', email }))).toBe(false);
  expect(phone.state().global.error).toEqual(errorModals.AUTH_SIGNUP);
  // Others may know the id.
  expect(await phone.run(auth.login('apple', { id: account.id }))).toBe(false);
  // The same id was refused a moment ago. Here the access token comes with it, and the check signs
  // the member in by itself.
  expect(await phone.run(auth.check('apple', account))).toBe(true);
  await phone.run(auth.logout());
  expect(await phone.run(auth.forceLogin('apple', account.id))).toBe(true);
  expect(openedRoutes(phone)).toEqual(['Continue', 'Home', 'Continue', 'Home']);
});

test('an account whose sign-up broke off still gets the first steps', async () => {
  const phone = await startPhone();
  const nora = { ...lucia, email: 'nora@yorbel.test' };
  // An empty answer stands for an account whose steps were never saved. The sign-in has to begin
  // them at 0 rather than take them as done.
  await next({ path: '/api/user/meta', method: 'GET', body: { meta: {} } });
  expect(await phone.run(auth.login('password', nora))).toBe(true);
  expect(phone.state().myProfile.meta.postWelcomeStep).toBe(0);
});

const eva = { name: 'Eva Ruiz', email: 'eva@yorbel.test', password: 'secreta' };
test('who signs in after somebody that went back from the code is not led through their steps', async () => {
  const phone = await startPhone();
  // Eva signs up and leaves without signing out, so what her sign-up put on the phone is still
  // there when Lucía signs in.
  await phone.run(auth.signupEmail(eva));
  // The same empty answer as for an account that broke off, but here it must stay empty: taking up
  // Eva's steps would set a step for Lucía.
  await next({ path: '/api/user/meta', method: 'GET', body: { meta: {} } });
  await phone.run(auth.login('password', lucia));
  expect(phone.state().myProfile.meta).toEqual({});
});

const evaAtGoogle = { userID: 'eva', name: 'Eva Ruiz', accessToken: 'test:eva' };
describe.each([
  ['by e-mail', '/api/auth/manual-signup', auth.signupEmail(eva)],
  ['by a network', '/api/auth/signup', auth.signupSocial('google', evaAtGoogle)],
])('an account made %s', (_, signup, command) => {
  // Each row names the call that goes wrong, how, and whether the first touch gets in all the
  // same. In the first the account is made but the answer is lost, and the run recovers by itself.
  // In the others the account exists and the sign-in after it fails, so the second touch has to
  // open it and not be refused because it is taken.
  test.each([
    ['whose making nobody heard of', signup, { isDone: true }, true],
    ['whose owner got no further', '/oauth/token', { status: 500 }, false],
    ['whose owner could not be loaded', '/api/user', { status: 500 }, false],
  ])('%s opens with the next touch', async (_, path, answer, isIn) => {
    const phone = await startPhone();
    await next({ path, ...answer });
    // The command is built once for all rows, so each run gets a copy of it.
    expect(await phone.run({ ...command })).toBe(isIn);
    expect(phone.state().global.error).toEqual(isIn ? null : errorModals.UNKNOWN);
    if (!isIn) expect(await phone.run({ ...command })).toBe(true);
    expect(await isSignedIn(phone)).toBe(true);
    expect(phone.state().auth.user?.fullname).toBe('Eva Ruiz');
    // One event even where the command ran twice, so a sign-up that needed a second touch isn't
    // counted as two.
    expect(phone.state().auth.pendingAnalyticsEvents).toHaveLength(1);
  });
});

test('a device that the back-end refuses signs the member out once that was read', async () => {
  const phone = await signIn('lucia@yorbel.test');
  await tell('service', { deviceAllowed: false });
  expect(await phone.run(auth.addDevice())).toBe(false);
  const { modalRequest } = phone.state().global;
  // The dialog carries the sign-out as its action. It has not run yet, so the member can read the
  // reason first.
  expect(modalRequest).toMatchObject({ okText: 'Entendido', action: auth.logout() });

  // A refusal without any text of its own still has to give a dialog with a readable title.
  await next({ path: '/api/user/device', body: { allowed: false } });
  await phone.run(auth.addDevice());
  expect(phone.state().global.modalRequest).toMatchObject({ title: expect.stringMatching(/\w/) });
});

test('a device that gets no push token now keeps the one that it had', async () => {
  const phone = await signIn('lucia@yorbel.test');
  await phone.run(auth.saveNotificationToken('a'));
  const remove = jest.spyOn(phone.api.devices, 'remove');
  const permissions = jest.spyOn(phone.api.profile, 'permissions');
  jest.spyOn(push, 'token').mockRejectedValueOnce(new Error('Apple has not answered'));
  // A failed request for a token still ends well. It must not be taken for "no token", which would
  // remove the one that works.
  expect(await phone.run(auth.getAndSaveNotificationToken())).toBe(true);
  expect(phone.state().auth.notificationToken).toBe('a');
  expect([remove, permissions].map(({ mock }) => mock.calls)).toEqual([[], []]);
});

test('a new push token takes the place of the old one; without a member there is none', async () => {
  const phone = await signIn('lucia@yorbel.test');
  const add = jest.spyOn(phone.api.devices, 'add');
  const remove = jest.spyOn(phone.api.devices, 'remove');
  // The second 'a' is sent again but not as new. 'b' replaces 'a', and null replaces 'b', so each
  // old token is removed once and the repeat removes nothing.
  for (const token of ['a', 'a', 'b', null]) await phone.run(auth.saveNotificationToken(token));
  expect(add.mock.calls.map(([{ token, isNewToken }]) => [token, isNewToken])).toEqual([
    ['a', true],
    ['a', false],
    ['b', true],
    [null, true],
  ]);
  expect(remove.mock.calls.map(([{ token }]) => token)).toEqual(['a', 'b']);

  await phone.run(auth.saveNotificationToken('c'));
  await phone.run(auth.logout());
  await phone.run(auth.saveNotificationToken('d'));
  expect(phone.state().auth.notificationToken).toBeNull();
  // Four calls from the loop and one for 'c'. Nothing is sent for 'd', because nobody is signed in
  // by then.
  expect(add).toHaveBeenCalledTimes(5);
});

test('who signed out without a connection gets no more messages once it is back', async () => {
  const phone = await signIn('lucia@yorbel.test');
  await phone.run(auth.saveNotificationToken('a'));
  const remove = jest.spyOn(phone.api.devices, 'remove');
  // Two removals fail: the one at the sign-out and the one at the first connection after it.
  await next({ path: '/api/user/device/*', method: 'DELETE', status: 0, times: 2 });
  await phone.run(auth.logout());
  // Signing out doesn't wait for it.
  await remove.mock.results[0]?.value;
  // The sign-out made the first call. The first connection makes the second, which fails too; the
  // next makes the third, which succeeds; the last has nothing left to remove and stays at three.
  for (const times of [2, 3, 3]) {
    await phone.run(global.connect());
    expect(remove).toHaveBeenCalledTimes(times);
  }

  await next({ path: '/api/user/device/*', method: 'DELETE', status: 500, times: 9 });
  await phone.run(auth.login('password', lucia));
  await phone.run(auth.saveNotificationToken('b'));
  await phone.run(auth.logout());
  // The removal failed again, so the token is kept as one still to be removed.
  expect(phone.state().auth.formerToken).toBe('b');
  // Whoever comes next has the device.
  await phone.run(auth.login('password', lucia));
  await phone.run(auth.saveNotificationToken('b'));
  // The same token now belongs to a signed-in member. Were it still marked for removal, the next
  // connection would cut off the messages of whoever is using it.
  expect(phone.state().auth).toMatchObject({ notificationToken: 'b', formerToken: null });
});

test('an address asked for later is saved without leaving the page', async () => {
  const phone = await startPhone();
  const account = { id: '7', name: 'Eva Ruiz', accessToken: 'test:7' };
  await phone.run(auth.signupSocial('facebook', account));
  // The first attempt is refused without details, which has to show the error about the address.
  // The second attempt meets the real back-end.
  await next({ path: '/api/user/edit', status: 422, body: {} });
  expect(await phone.run(auth.saveEmail('eva@yorbel.test', false))).toBe(false);
  expect(phone.state().global.error).toEqual(errorModals.AUTH_EMAIL);
  expect(await phone.run(auth.saveEmail('eva@yorbel.test', false))).toBe(true);
  expect(phone.state().auth.user?.email).toBe('eva@yorbel.test');
  const { data: member } = await phone.api.profile.getMyUser();
  // The name is checked too, so saving the address must not wipe the rest of the account.
  expect(member).toMatchObject({ email: 'eva@yorbel.test', fullname: 'Eva Ruiz' });
  expect(openedRoutes(phone)).not.toContain('SignupSuccess');
});

test('a second touch on the button signs in once', async () => {
  const phone = await startPhone();
  // Started without waiting, so that the second touch comes while this one is still under way.
  const first = run(phone.dispatch, auth.login('password', lucia));
  expect(await phone.run(auth.login('password', lucia))).toBe(true);
  // The later touch takes over and the earlier one ends with false, so there is one way to 'Home'
  // and no sign of loading left.
  expect(await first).toBe(false);
  expect(openedRoutes(phone)).toEqual(['Home']);
  expect(phone.state().loading.show).toBe(false);
});
