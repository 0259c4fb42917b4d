import global, { FLAG_STATUS } from '../core/global';
import { navigate } from '../core/navigator/navigator';
import auth from '../state/auth';
import { errorModals } from '../state/dialogs/errors';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import { accountWorkers } from './account';
import { myProfileWorkers } from './myProfile';
import { withWorkers } from './testing';

const { next, signIn, startPhone } = withWorkers(accountWorkers, myProfileWorkers);
const { UNKNOWN, VALIDATE_EMAIL, VERIFY_CODE } = errorModals;
const code = '123456';

test('a new e-mail address counts from its code on', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const change = { source: 'editEmail', email: 'lucia.romero@yorbel.test' } as const;
  expect(await lucia.run(myProfile.validateEmail(change))).toBe(true);
  expect(lucia.sent(navigation.verifyCode)).toMatchObject([
    { action: { ...change, verificationType: 'email' } },
  ]);

  const confirm = (confirmationCode: string) =>
    lucia.run(
      myProfile.confirmField({ fieldName: 'editEmail', confirmationCode, email: change.email }),
    );
  expect(await confirm('000000')).toBe(false);
  expect(lucia.state().global.error).toBe(VERIFY_CODE);
  expect(lucia.state().auth.user?.email).toBe('lucia@yorbel.test');
  await next({ path: '/api/user/confirm-field', isDone: true });
  await next({ path: '/api/user/*', method: 'GET', status: 500 });
  expect(await confirm(` ${code} `)).toBe(true);
  expect(lucia.state().auth.user?.email).toBe(change.email);
  expect(lucia.state().loading.show).toBe(false);
});

test.each([
  ['a taken address', myProfile.validateEmail({ email: 'marcos@yorbel.test' }), {}, VALIDATE_EMAIL],
  ['no answer', myProfile.validateEmail({ email: 'lu@yorbel.test' }), { status: 0 }, UNKNOWN],
  ['a refused password', myProfile.validatePassword({}), { status: 422 }, UNKNOWN],
])('%s opens no page for a code that was never sent', async (_, command, answer, error) => {
  const lucia = await signIn('lucia@yorbel.test');
  if ('status' in answer) await next({ path: '/api/user/validate-field', ...answer });
  expect(await lucia.run({ ...command })).toBe(false);
  expect(lucia.sent(navigation.verifyCode)).toEqual([]);
  expect(lucia.state().global.error).toBe(error);
});

test('a new password counts from its code on, also if that answer gets lost', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  lucia.dispatch(myProfile.update({ password: 'nueva123' }));
  expect(await lucia.run(myProfile.validatePassword({ source: 'editPassword' }))).toBe(true);
  expect(JSON.stringify(lucia.sent(navigation.verifyCode))).not.toContain('nueva123');

  const confirm = (confirmationCode: string) =>
    lucia.run(myProfile.confirmField({ fieldName: 'editPassword', confirmationCode }));
  expect(await confirm('000000')).toBe(false);
  await next({ path: '/api/user/confirm-field', isDone: true });
  expect(await confirm(code)).toBe(true);
});

test('confirming the address of a new account leads on to its first steps', async () => {
  const nora = await signIn('nora@yorbel.test');
  await nora.run(myProfile.validateEmail({ email: 'nora@yorbel.test', source: 'signupEmail' }));
  const confirmed = { fieldName: 'signupEmail', confirmationCode: code } as const;
  expect(await nora.run(myProfile.confirmField(confirmed))).toBe(true);
  expect(nora.state().myProfile.profile?.emailConfirmed).toBe(1);
  expect(nora.sent(auth.initSignupProcess)).toHaveLength(1);
});

test('a forgotten password is replaced with a code, and signs in', async () => {
  const phone = await startPhone();
  expect(await phone.run(myProfile.externalValidatePassword({ email: 'x@yorbel.test' }))).toBe(
    false,
  );
  expect(phone.state().auth.emailProcessResponse).not.toBeNull();
  const email = 'lucia@yorbel.test';
  expect(await phone.run(myProfile.externalValidatePassword({ email }))).toBe(true);
  expect(phone.sent(navigation.recoverPassword)).toMatchObject([{ action: { email } }]);

  const renew = (confirmationCode: string) =>
    phone.run(myProfile.externalConfirmPassword({ email, password: 'otra1234', confirmationCode }));
  const signIns = jest.spyOn(phone.api.auth, 'login');
  expect(await renew('1')).toBe(false);
  expect(signIns).not.toHaveBeenCalled();
  expect(phone.sent(auth.login)).toEqual([]);
  expect(await renew(` ${code} `)).toBe(true);
  expect(phone.sent(auth.login)).toMatchObject([
    { provider: 'password', data: { email, password: 'otra1234', source: 'recoverPassword' } },
  ]);
});

test('linking Facebook to find friends there opens them, unless another account has it', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const link = () =>
    lucia.run(myProfile.addSocialNetwork('facebook', { id: 'lucia', accessToken: 'test:lucia' }));
  lucia.dispatch(global.setTrue(FLAG_STATUS.FACEBOOK_FRIENDS));
  await next({ path: '/api/user/networks', isDone: true });
  expect(await link()).toBe(true);
  expect(lucia.state().auth.user?.networks).toContain('facebook');
  expect(lucia.state().myProfile.profile?.networks).toContain('facebook');
  expect(lucia.sent(navigate)).toMatchObject([{ routeName: 'FriendsFacebook' }]);

  expect(await link()).toBe(false);
  expect(lucia.state().global.error?.text).toMatch('Existe una cuenta');
  expect(lucia.sent(navigate)).toHaveLength(1);
});
