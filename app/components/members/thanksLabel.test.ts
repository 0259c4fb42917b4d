import { badgesOf } from '../../core/thanks';
import { thanksLabel } from './thanksLabel';

test.each([
  ['wish', { isMyProfile: true }, 'youReceived'],
  ['product', { isMyProfile: true }, 'youGave'],
  ['wish', { myId: '7' }, 'youGave'],
  ['product', { myId: 7 }, 'youReceived'],
  ['wish', { myId: 8 }, 'thirdPerson'],
  ['product', {}, 'thirdPerson'],
])('of a %s, seen with %j, it says %s', (type, seen, text) => {
  const judge = { id: 7, name: 'Ana', picture: '' };
  expect(thanksLabel({ type, judge }, seen)).toBe(`profile.thanks.${text}`);
});

test('badges that this version does not know are left out', () => {
  expect(badgesOf([6, 99, 1]).map(({ name }) => name)).toEqual(['target', 'lifeguard']);
});
