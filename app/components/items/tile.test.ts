/*
 * Checks how a record becomes a tile and how a tile then gets its label and its picture. The
 * records are cut down to the fields that the functions read, hence the casts.
 */
import type { ProductSummary, UserSummary, WishSummary } from '../../core/records';
import { labelOf, pictureOf, tileOf } from './tile';

// Rows with several flags pin the order of the labels. In the third, `multiple` takes `reserved`
// out of the running, so `urgent` is next; alone it gives no label.
test.each([
  [{ completed: true, reserved: true, urgent: true }, 'completed'],
  [{ reserved: true, urgent: true }, 'reserved'],
  [{ reserved: true, multiple: true, urgent: true }, 'urgent'],
  [{ offering: true, reserved: false }, 'offering'],
  [{ keysLess: true, urgent: true }, 'keysLess'],
  [{ multiple: true }, undefined],
])('%j is labelled %s', (tile, status) => expect(labelOf(tile)?.status).toBe(status));

const photo = { url: 'gift.jpg', width: 800, height: 600 };
/**
 * The distance of 449 has to come out as 400m below.
 */
const user = {
  name: 'Ana',
  picture: 'ana.png',
  avatar: { image: 'ana.png', thumbnail: 'ana-thumb.png' },
  distance: 449,
} as UserSummary;

test('a gift shows its photo, and one without shows its owner', () => {
  const gift = { name: 'Mesa', photo: [{ image: photo }], user } as unknown as ProductSummary;
  expect(pictureOf(tileOf(gift))).toBe('gift.jpg');
  expect(tileOf(gift)).toMatchObject({ detail: '400m · Ana', thumbnail: 'ana-thumb.png' });
  // With `defaultImage` the tile carries the owner's avatar, whose full image wins over the
  // thumbnail.
  const wish = { title: 'Una silla', photo: [], defaultImage: true, user } as unknown;
  expect(pictureOf(tileOf(wish as WishSummary))).toBe('ana.png');
  expect(tileOf(wish as WishSummary).name).toBe('Una silla');
});

test('the tile of an offer shows the gift or the member', () => {
  const offerOf = (product: object) => ({ ...user, chat: { subject: { product } } });
  // Only the second argument lets the gift's photo in; without a photo the member's picture
  // returns.
  const offer = offerOf({ photo: 'gift.jpg' });
  expect([pictureOf(offer, true), pictureOf(offer)]).toEqual(['gift.jpg', 'ana.png']);
  expect(pictureOf(offerOf({}), true)).toBe('ana.png');
});
