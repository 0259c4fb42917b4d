import global from '../core/global';
import { navigate } from '../core/navigator/navigator';
import type { Group } from '../core/records';
import auth from '../state/auth';
import { errorModals } from '../state/dialogs/errors';
import invitationCode from '../state/invitationCode';
import navigation from '../state/navigation';
import { invitationCodeWorkers } from './invitationCode';
import { signOutWorkers } from './signOut';
import { type Phone, withWorkers } from './testing';

const { next, signIn, startPhone } = withWorkers(invitationCodeWorkers, signOutWorkers);
const { INVITATION_BANNED, INVITATION_INVALID } = errorModals;

const hour = 60 * 60 * 1000;
const opened = (phone: Phone) => phone.sent(navigate).map(({ routeName }) => routeName);
afterEach(() => jest.restoreAllMocks());

test('three wrong codes bar the next try for an hour', async () => {
  const phone = await startPhone();
  const check = jest.spyOn(phone.api.invitationCode, 'check');
  const enter = (code: string) => phone.run(invitationCode.check(code));
  for (const code of ['', 'a', 'b', 'c']) expect(await enter(code)).toBe(false);
  expect(phone.state().global.error).toEqual(INVITATION_INVALID);
  await enter('d');
  expect(phone.state().global.error).toEqual(INVITATION_BANNED);
  expect(check).toHaveBeenCalledTimes(3);

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hour + 1000);
  await enter('d');
  expect(check).toHaveBeenCalledTimes(4);
  expect(phone.state().invitationCode).toMatchObject({ code: null, tries: 1, bannedUntil: null });
  expect(phone.state().loading.show).toBe(false);
});

test('a right code waits for the sign-up, or goes to the account that is there already', async () => {
  const code = (await signIn('lucia@yorbel.test')).state().auth.user?.inviteCode ?? '';
  const phone = await startPhone();
  for (const wrong of ['a', 'b']) await phone.run(invitationCode.check(wrong));
  expect(await phone.run(invitationCode.check(code))).toBe(true);
  expect(phone.state().invitationCode).toMatchObject({ code, tries: 0, bannedUntil: null });
  expect(opened(phone)).toEqual(['Continue']);

  const member = await signIn('lin@yorbel.test');
  for (const [answer, error] of [
    [{ status: 422 }, INVITATION_INVALID],
    [{ status: 0, times: 2 }, null],
  ] as const) {
    member.dispatch(global.cleanError());
    await next({ path: '/api/user/invite-code', ...answer });
    expect(await member.run(invitationCode.check(code, true))).toBe(false);
    expect(member.state().global.error).toEqual(error);
  }
  expect(await member.run(invitationCode.check(code, true))).toBe(true);
  // On the way back the code is still there to be sent.
  expect(await member.run(invitationCode.check(code, true))).toBe(true);
  expect(opened(member)).toEqual(['InitialPoint', 'InitialPoint']);
  expect(member.sent(auth.logout)).toEqual([]);
});

test('a code that could not be checked is tried again once there is an account', async () => {
  const phone = await startPhone();
  for (const status of [0, 500]) {
    phone.dispatch(navigation.parkLink(null));
    await next({ path: '/api/invite-code/*/check', status });
    expect(await phone.run(invitationCode.check('Y163Z'))).toBe(false);
    expect(phone.state().navigation.parkedLink).toMatch(/\/invite\/Y163Z$/);
  }
});

test('a code is taken once, and by who has it already', async () => {
  const codeOf = async (name: string) =>
    (await signIn(`${name}@yorbel.test`)).state().auth.user?.inviteCode ?? '';
  const code = await codeOf('lucia');
  expect(await (await signIn('lin@yorbel.test')).run(invitationCode.check(code, true))).toBe(true);
  // The application has started anew, and remembers nothing of it.
  const phone = await signIn('lin@yorbel.test');
  expect(await phone.run(invitationCode.check(code, true))).toBe(true);
  expect(await phone.run(invitationCode.apply(code))).toBe(true);
  expect(phone.state().global.error).toBeNull();
  for (const other of ['NADA', await codeOf('marcos'), await codeOf('lin')]) {
    phone.dispatch(global.cleanError());
    expect(await phone.run(invitationCode.apply(other))).toBe(false);
    expect(phone.state().global.error).toEqual(INVITATION_INVALID);
  }
});

test('the code of a group leads into it, at the end of the first steps if need be', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const params = { name: 'Escalera B', description: '', private: true };
  const { id, inviteCode: code } = (await lucia.api.groups.create(params)).data as Required<Group>;
  const isIn = async (phone: Phone) => (await phone.api.groups.get(id)).ok;

  const marcos = await signIn('marcos@yorbel.test');
  expect(await marcos.run(invitationCode.apply(code))).toBe(true);
  expect(await isIn(marcos)).toBe(true);
  const target = { groupId: id, navTitle: params.name };
  expect(marcos.sent(navigation.discoverGroup)).toMatchObject([{ action: { target } }]);

  const lin = await signIn('lin@yorbel.test');
  expect(await lin.run(invitationCode.check(code, true))).toBe(true);
  expect(await isIn(lin)).toBe(true);
  expect(opened(lin)).toEqual(['InitialPoint']);
  expect(lin.state().navigation.parkedLink).toMatch(new RegExp(`/invite/${code}$`));
  // It isn't for who signs in next.
  await lin.run(auth.logout());
  expect(lin.state().navigation.parkedLink).toBeNull();
});
