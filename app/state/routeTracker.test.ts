import { isPartOf } from './routeTracker';

test.each([
  ['DiscoverProducts', 'Product', true],
  ['DiscoverProducts', 'FinderMap', true],
  ['DiscoverProducts', 'Wish', false],
  ['DiscoverProducts', undefined, false],
  ['DiscoverWishes', 'Wish', true],
  ['DiscoverWishes', 'DiscoverProducts', false],
])('to a visit of %s belongs %s: %s', (feed, routeName, expected) => {
  expect(isPartOf(feed, routeName)).toBe(expected);
});
