import type { Address } from '../core/records';
import address, { getMainAddress } from '../state/address';
import { errorModals } from '../state/dialogs/errors';
import myProfile from '../state/myProfile';
import { addressWorkers } from './address';
import { myProfileWorkers } from './myProfile';
import { type Phone, withWorkers } from './testing';

const { next, signIn } = withWorkers(addressWorkers, myProfileWorkers);

const own = (phone: Phone) => {
  const { auth, myProfile } = phone.state();
  return [auth.user, myProfile.profile];
};
const picked = (zip_code: string): Address => ({
  name: 'Calle Nueva, 1',
  province: 'Sevilla',
  city: 'Sevilla',
  zip_code,
  country: 'España',
  countryCode: 'ES',
  lat: 37.39,
  lng: -5.98,
  status: 'valid',
  isDefault: false,
});
const photo = { mime: 'image/png', data: 'iVBORw0KGgo=' };

/** What the back-end has been told, by the paths called. */
function watch({ api }: Phone) {
  return {
    edit: jest.spyOn(api.profile, 'edit'),
    markAsPioneer: jest.spyOn(api.profile, 'markAsPioneer'),
  };
}

test('a save changes both records and nothing that was not meant', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const { edit } = watch(lucia);
  lucia.dispatch(myProfile.update({ bio: 'Hola' }));
  expect(await lucia.run(myProfile.updateProfile())).toBe(true);

  // The back-end takes nothing less, and another address counts only with its code.
  const { username, picture } = lucia.state().auth.user ?? {};
  const sent = { name: 'Lucía Romero', username, bio: 'Hola', email: 'lucia@yorbel.test', picture };
  expect(edit.mock.lastCall).toEqual([sent]);
  const same = { name: 'Lucía', fullname: 'Lucía Romero', email: 'lucia@yorbel.test' };
  expect(own(lucia)).toMatchObject([1, 2].map(() => ({ ...same, bio: 'Hola' })));

  // A new editor has nothing typed in it yet.
  lucia.dispatch(myProfile.cleanEditProfile());
  lucia.dispatch(myProfile.update({ name: 'Lucía R.' }));
  await lucia.run(myProfile.updateProfile());
  expect(own(lucia)).toMatchObject([1, 2].map(() => ({ fullname: 'Lucía R.', bio: 'Hola' })));

  // Another phone still has the old name.
  const other = await signIn('lucia@yorbel.test');
  lucia.dispatch(myProfile.update({ name: 'Lucía Romero Gil' }));
  await lucia.run(myProfile.updateProfile());
  other.dispatch(myProfile.update({ bio: 'Hola otra vez' }));
  await other.run(myProfile.updateProfile());
  expect(own(other)).toMatchObject([1, 2].map(() => ({ fullname: 'Lucía Romero Gil' })));
});

test.each([
  ['a taken alias', undefined, errorModals.PROFILE_USERNAME],
  ['a failure', 500, null],
  ['no answer', 0, null],
])('%s leaves the profile as it is', async (_, status, error) => {
  const lucia = await signIn('lucia@yorbel.test');
  const before = own(lucia);
  lucia.dispatch(myProfile.update({ username: status === undefined ? 'marcos' : 'lu' }));
  if (status !== undefined) await next({ path: '/api/user/edit', status, body: {}, times: 2 });
  expect(await lucia.run(myProfile.updateProfile())).toBe(false);
  expect(lucia.state()).toMatchObject({ global: { error }, myProfile: { isSending: false } });
  expect(own(lucia)).toEqual(before);
});

test('a new picture shows at once, and only its address is ever sent', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const { edit } = watch(lucia);
  const { isUploading, isSending } = lucia.state().myProfile;
  const before = lucia.state().myProfile.profile?.picture;
  await next({ path: '/api/user/image', body: {} });
  expect(await lucia.run(myProfile.uploadPicture(photo))).toBe(false);
  expect(lucia.state().myProfile).toMatchObject({
    isUploading,
    isSending,
    profile: { picture: before },
  });

  expect(await lucia.run(myProfile.uploadPicture(photo))).toMatch(/^http/);
  expect(lucia.state().myProfile.profile?.avatar?.image).toMatch(/^data:image\/png/);
  const { uri = '' } = lucia.state().myProfile.editProfile.image ?? {};
  expect(uri).toMatch(/^http/);
  // A screen that opens now fills its form from the profile.
  lucia.dispatch(myProfile.update({ image: { uri: 'data:image/png;base64,iVBORw0KGgo=' } }));
  await lucia.run(myProfile.updateProfile());
  expect(edit.mock.lastCall?.[0].picture).toBe(uri);

  lucia.dispatch(myProfile.update({ image: { uri } }));
  await lucia.run(myProfile.updateProfile());
  expect(own(lucia)).toMatchObject([1, 2].map(() => ({ picture: uri, avatar: { image: uri } })));

  expect(await lucia.run(myProfile.changePicture(photo))).toBe(true);
  expect(edit.mock.lastCall?.[0].picture).toBe(own(lucia)[1]?.picture);
  expect(own(lucia)[1]?.picture).not.toBe(uri);
});

test.each([
  ['28001', 28, 0],
  ['41001', 41, 1],
])('an address in %s leads to zone %j', async (zip_code, id, marks) => {
  const lucia = await signIn('lucia@yorbel.test');
  const { markAsPioneer } = watch(lucia);
  expect(await lucia.run(myProfile.updateAddress(picked(zip_code)))).toBe(true);
  expect(markAsPioneer).toHaveBeenCalledTimes(marks);
  expect(lucia.state().myProfile.profile?.zone?.id).toBe(id);
  const saved = { zip_code, name: 'Calle Nueva, 1' };
  expect(getMainAddress(lucia.state())).toMatchObject(saved);
  expect(own(lucia)).toMatchObject([1, 2].map(() => ({ address: saved })));

  await next({ path: '/api/user/address/edit', status: 500 });
  expect(await lucia.run(myProfile.updateAddress(picked('08001')))).toBe(false);
  expect(getMainAddress(lucia.state())?.zip_code).toBe(zip_code);
});

test("a member's first address is the one that searches start from", async () => {
  const lucia = await signIn('lucia@yorbel.test');
  lucia.dispatch(address.clean());
  expect(await lucia.run(myProfile.updateAddress(picked('41001')))).toBe(true);
  expect(getMainAddress(lucia.state())).toMatchObject({ zip_code: '41001' });
});

test('where the service has not started, pioneers go on and the waiting list is no promise', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await next({ path: '/api/zone/*', body: { id: 28, name: 'Madrid', status: 'disabled' } });
  expect(await lucia.run(myProfile.fetchZone())).toBe(true);
  expect(lucia.state().myProfile.profile?.zone?.status).toBe('disabled');

  await next({ path: '/api/user/mark-as-pioneer', status: 500 });
  expect(await lucia.run(myProfile.markAsPioneer())).toBe(false);

  await next({ path: '/api/subscription/submit', status: 500 });
  expect(await lucia.run(myProfile.addToMailingListForItsZone())).toBe(false);
  expect(lucia.state().global.error).toBe(errorModals.UNKNOWN);
  expect(await lucia.run(myProfile.addToMailingListForItsZone())).toBe(true);
});

test('the karma levels name what each asks for', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const levels = [{ requirements: { givenHandshakes: 3, generosityColor: 'green', new: true } }];
  await next({ path: '/api/user/*/karma-status', body: { status: {}, levels } });
  expect(await lucia.run(myProfile.getKarmaStatus())).toBe(true);
  expect(lucia.state().myProfile.karmaStatus.levels?.[0]?.requirements).toEqual([
    { type: 'givenHandshakes', amount: 3 },
    { type: 'generosityColor', color: 'green' },
    { type: 'new', amount: true },
  ]);
});

test('the application may ask for a rating again unless it got one', async () => {
  const marcos = await signIn('marcos@yorbel.test');
  const mayAsk = () => marcos.state().myProfile.profile?.canRateAppV2;
  marcos.dispatch(myProfile.setCanRateApp(true));
  marcos.dispatch(myProfile.setShowRateApp(true));
  await marcos.run(myProfile.rateApp());
  expect(mayAsk()).toBe(true);
  expect(marcos.state().myProfile.showRateApp).toBe(false);
  await marcos.run(myProfile.rateApp({ rating: 5, feedback: 'Genial' }));
  expect(mayAsk()).toBe(false);
});

test('what the back-end remembers for the application changes only when it says so', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(myProfile.getMeta());
  const { meta } = lucia.state().myProfile;
  for (const path of ['/api/user/meta', '/api/user/onboarding']) await next({ path, status: 500 });
  const changes = [
    myProfile.updateMeta({ terms: true }),
    myProfile.updateOnboarding({ tutorial_step: 9 }),
  ];
  for (const change of changes) expect(await lucia.run({ ...change })).toBe(false);
  expect(lucia.state().myProfile.meta).toEqual(meta);
  for (const change of changes) expect(await lucia.run({ ...change })).toBe(true);
  expect(lucia.state().myProfile.meta).toEqual({ ...meta, terms: true });
  expect(own(lucia)).toMatchObject(
    [1, 2].map(() => ({ onboarding: { tutorial_step: 9, request_a_wish: true } })),
  );
});
