/*
 * Pins down the edges of the formatters: where units change, how halves round, and what empty or
 * unreadable input gives.
 */
import { cutText, formatDate, formatDistance, formatPrice, formatThousensNumber } from './format';

// 1150 becomes 11.5 hundreds, rounded to 12, hence 1.2km; from 10000 on, whole kilometres are
// rounded instead.
test.each([
  [0, '0m'],
  [49, '0m'],
  [50, '100m'],
  [999, '1000m'],
  [1000, '1.0km'],
  [1150, '1.2km'],
  [9999, '10.0km'],
  [10000, '10km'],
  [10500, '11km'],
])('%d metres read %s', (metres, text) => expect(formatDistance(metres)).toBe(text));

test('dates are Spanish, and none is better than a wrong one', () => {
  expect(formatDate('05/03/2021')).toBe('05 marzo 2021');
  expect(formatDate('05/03/2021', 'D/M/YY')).toBe('5/3/21');
  expect([formatDate(undefined), formatDate(''), formatDate('pronto')]).toEqual(['', '', '']);
});

test('prices have two decimals or none', () => {
  expect([18, 18.5, 0.25].map(formatPrice)).toEqual(['18€', '18,50€', '0,25€']);
});

test('large counts are short', () => {
  expect([999, 1000, 1150].map(formatThousensNumber)).toEqual([999, '1.0k', '1.2k']);
});

test.each([
  ['', ''],
  ['Hola', 'Hola'],
  ['Hola!', 'Hola'],
  ['Ho😀🎁a', 'Ho😀🎁'],
])('"%s" cut to four letters is "%s"', (text, beginning) => {
  // The slice drops the fraction of 4.9, and each emoji counts as one letter.
  expect(cutText(text, 4.9)).toBe(beginning);
});
