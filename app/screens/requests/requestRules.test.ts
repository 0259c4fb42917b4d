import type { ProductRequest } from '../../core/records';
import { canPay, keyNoteOf } from './keyRules';
import { deadlineOf, isTaken, neighboursOf, toOpen } from './requestRules';
import { giftRequests, type Side, wishOffers } from './sides';

const request = (id: number, giftId = 1, wishId?: number) =>
  ({ id, wishId, chat: { subject: { product: { id: giftId } } } }) as ProductRequest;
const [one, two, three] = [request(1), request(2, 1, 1), request(3)] as const;
const all = [one, two, three];

test('a gift has its own requests, and a wish its own offers', () => {
  const isFor = (side: Side) => [one, request(4, 2), two].map((each) => side.isAbout(each, '1'));
  expect(isFor(giftRequests)).toEqual([true, false, true]);
  expect(isFor(wishOffers)).toEqual([false, false, true]);
});

test.each([
  [1, undefined, two],
  [2, one, three],
  [3, two, undefined],
  [4, undefined, undefined],
])('beside request %d', (id, left, right) => {
  expect(neighboursOf(all, id)).toEqual({ left, right });
});

test.each([
  ['nothing', [], null, undefined],
  ['the only one', [one], null, { request: one, isOnlyOne: true }],
  ['no other on the way back from it', [one], null, undefined, true],
  ['the one asked for, also then', [one], one, { request: one, isOnlyOne: true }, true],
  ['the only one that is left', [one], { id: 9 }, { request: one, isOnlyOne: true }],
  ['the one that was asked for', all, { id: '2' }, { request: two, isOnlyOne: false }],
  ['none of several', all, { id: 9 }, undefined],
])('the list opens %s', (_, requests, wanted, opened, isWayBack = false) => {
  expect(toOpen(requests, wanted, isWayBack)).toEqual(opened);
});

test.each([
  [{ status: 'requested', accepted: false, remainingDays: 2 }, 'Tienes 2 días'],
  [{ status: 'confirmed_by_receiver', accepted: false, remainingDays: 1 }, 'Tienes unas pocas'],
  [{ status: 'requested', accepted: true, remainingDays: 2 }, undefined],
  [{ status: 'accepted', accepted: false, remainingDays: 2 }, undefined],
] as const)('%o leaves the giver: %s', (given, text) => {
  expect(deadlineOf(given)?.slice(0, text?.length)).toBe(text);
});

test.each([
  ['requested', { reserved: true, multiple: false }, true],
  ['requested', { reserved: true, multiple: true }, false],
  ['requested', { reserved: false, multiple: false }, false],
  ['accepted', { reserved: true, multiple: false }, false],
] as const)('a request that is %s for a gift with %j comes too late: %s', (status, gift, late) => {
  expect(isTaken({ status }, gift)).toBe(late);
});

test.each([
  [1, 0, false, 'zeroPoints', false],
  [1, 1, false, 'onePointRequired', true],
  [0, 0, false, 'zeroPointRequired', true],
  [1, 0, true, 'isWish', true],
])('a gift of %d keys for who has %d (answers a wish: %s)', (price, balance, isWish, note, may) => {
  const [gift, me] = [{ requiredPoints: price }, { availableBalance: balance }];
  expect(keyNoteOf(gift, me, isWish)).toBe(note);
  expect(canPay(gift, me, isWish)).toBe(may);
});
