/*
 * Checks the packs of keys and the donations made from a store's answer: their order, the number
 * of keys and the saving shown.
 */
import type { StoreProduct } from '../../platform/purchases';
import { byPrice, packsOf } from './packs';

const products = (prices: Record<string, string>): StoreProduct[] =>
  Object.entries(prices).map(([name, price]) => ({
    productId: `com.yorbel.${name}`,
    price,
    displayPrice: `${price} zł`,
  }));

// With 3 keys for 3, one key costs 1, so 11 keys for 9 save 100 - 82 = 18 %. Without the pack of 3
// there is nothing to compare with, and no saving appears.
test.each([
  [{ '20keys': '15', '10keys': '9', '3keys': '3' }, ['3 3', '11 9 - 18 %', '20 15 -25 %']],
  [{ '3keys': '2.99', '20keys': '14.99' }, ['3 2.99', '20 14.99 -25 %']],
  [{ '10keys': '8.99', '20keys': '14.99' }, ['11 8.99', '20 14.99']],
  // Nobody is told of a saving that is none.
  [{ '3keys': '3', '10keys': '11' }, ['3 3', '11 11']],
])('what the store sells for %j', (prices, shown) => {
  const packs = packsOf(products(prices));
  expect(packs.map(({ keys, price, saving }) => [keys, price, saving].join(' ').trim())).toEqual(
    shown,
  );
});

// Prices are texts but sort as numbers: as text, 19.99 would come before 4.99.
test('donations stand by their price, however the store answers', () => {
  const sorted = byPrice(products({ l: '9.99', s: '1.99', XL: '19.99', m: '4.99' }));
  expect(sorted.map(({ price }) => price)).toEqual(['1.99', '4.99', '9.99', '19.99']);
});
