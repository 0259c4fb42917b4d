/*
 * Checks how a movement of keys is put into words and pictures: its label, the other party to it,
 * and what stands beside it. Movements are built from a few fields over an empty type and an
 * amount of 1, and go straight into the plain functions, with no store or screen.
 */
import type { PointsMovement } from '../../core/records';
import { earnedOf, lookOf, otherPartyOf, sightOf } from './movements';

const me = { id: 1, name: 'Lucía' };
const ana = { id: 2, name: 'Ana' };
const movement = (fields: object) => ({ type: '', amount: 1, ...fields }) as PointsMovement;

// The sign of the amount decides as much as the type: request-points with 1 is a gift "para"
// somebody, with -1 a wish "de" somebody.
test.each([
  ['request-points', 1, me, ana, 'Regalos', 'para @Ana'],
  ['request-points', -1, ana, me, 'Deseos', 'de @Ana'],
  ['request-points', -1, me, undefined, 'Deseos', undefined],
  ['user-donation', -2, me, ana, 'Donación', 'a @Ana'],
  ['user-donation', 2, ana, me, 'Donación', 'por @Ana'],
  ['user-donation', 2, undefined, me, 'Donación', 'por @Equipo Yorbel'],
  ['user-donation', -2, me, undefined, 'Donación', undefined],
  ['present-points', -1, me, ana, 'Bonus', 'de @Ana'],
  ['present-points', -1, me, undefined, 'Bonus', undefined],
  ['admin-transfer', 3, undefined, undefined, 'Bonus', 'de Equipo Yorbel'],
  ['init-activity', 3, undefined, undefined, 'Histórico', undefined],
  ['user-purchase', 3, undefined, me, 'Compra de llaves', undefined],
  ['a-new-type', 3, ana, me, 'Bonus', undefined],
])('%s of %d keys from %j to %j', (type, amount, sourceUser, destUser, label, party) => {
  const one = movement({ type, amount, sourceUser, destUser });
  expect(lookOf(one).label).toBe(label);
  // The id is passed as the text '1' while the users carry numbers, so the member is recognised
  // only if ids are compared across both forms.
  expect(otherPartyOf(one, '1')).toBe(party);
});

// The badge pattern is tied to the start of the text, so an address that merely contains points-3
// stays a photo. A purchase is settled before the image is looked at.
test.each([
  [{ image: 'points-3' }, { kind: 'keys', count: '3' }],
  [{ image: 'points-+' }, { kind: 'keys', count: '' }],
  [{ image: 'points-' }, { kind: 'keys', count: '' }],
  [{ image: 'karma-7' }, { kind: 'karma', level: 7 }],
  [{ image: 'https://x.org/points-3.jpg' }, { kind: 'photo', url: 'https://x.org/points-3.jpg' }],
  [{ image: [{ thumbnail: { url: 'small' } }] }, { kind: 'photo', url: 'small' }],
  [{ image: [] }, { kind: 'icon' }],
  [{ type: 'user-purchase', image: 'karma-7' }, { kind: 'bought' }],
])('what stands beside %j', (fields, sight) => {
  expect(sightOf(movement(fields))).toEqual(sight);
});

test('earned keys are those that the weekly top-up has not brought', () => {
  expect(earnedOf({ balance: 12, availableKarmaBalance: 5 })).toBe(7);
  expect(earnedOf(undefined)).toBe(0);
});
