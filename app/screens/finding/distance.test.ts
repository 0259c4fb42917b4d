import { distanceText, radiusOf, shareOf } from './distance';

test.each([
  [2, '2 km', 2, 0],
  [101, '101 km', 101, 0.5],
  [199, '199 km', 199, 197 / 198],
  [200, 'Sin límite', 3000, 1],
  [3000, 'Sin límite', 3000, 1],
])('a distance of %s reads %s and is searched as %s', (distance, text, radius, share) => {
  expect(distanceText(distance)).toBe(text);
  expect(radiusOf(distance)).toBe(radius);
  expect(shareOf(distance)).toBe(share);
});
