import type { Group, UserProfile } from '../core/records';
import myProfile, { initialState, reducer } from './myProfile';

const withPictures = (address: string) =>
  ({ picture: address, avatar: { image: address, thumbnail: address } }) as UserProfile;
const theirs = 'https://pictures.example/avatar.png';

test.each([
  ['the uploaded picture stays', 'data:mine', theirs, 'data:mine'],
  ['a newer picture replaces it', 'data:mine', 'https://new.png', 'https://new.png'],
  ['without one the default shows', undefined, theirs, theirs],
])('when the own record comes again, %s', (_, held, answered, shown) => {
  const state = held ? reducer(undefined, myProfile.set(withPictures(held))) : initialState;
  expect(reducer(state, myProfile.set(withPictures(answered))).profile).toEqual(
    withPictures(shown),
  );
});

test('changes of the profile keep the rest of it', () => {
  const profile = { id: 1, zone: { id: 28, name: 'Madrid', status: 'disabled' } } as UserProfile;
  const { zone, emailConfirmed, id } = [
    myProfile.set(profile),
    myProfile.setZone({ status: 'enabled' }),
    myProfile.setConfirmedEmail(),
  ].reduce(reducer, initialState).profile as UserProfile;
  expect(zone).toEqual({ id: 28, name: 'Madrid', status: 'enabled' });
  expect([id, emailConfirmed]).toEqual([1, 1]);
});

test.each([
  myProfile.setZone({ id: 28 }),
  myProfile.setConfirmedEmail(),
  myProfile.setCanRateApp(false),
  myProfile.setTermsAccepted(true),
])('$type signs nobody in who has signed out', (late) => {
  expect(reducer(initialState, late).profile).toBeNull();
});

test('a known group is replaced in its place, a new one comes last', () => {
  const group = (id: number, name = '') => ({ id, name }) as Group;
  const { myGroups } = [
    myProfile.setMyGroups([group(1), group(2)]),
    myProfile.addMyGroupOrReplace(group(1, 'Libros')),
    myProfile.addMyGroupOrReplace(group(3)),
  ].reduce(reducer, initialState);
  expect(myGroups).toEqual([group(1, 'Libros'), group(2), group(3)]);
});
