import Images, { rankPicture } from '../assets/images';
import { rankOf } from './karma';

test.each([
  ['Karma 7', 7],
  ['Karma 0', 0],
  ['Karma 20', 20],
  ['Karma', 1],
  ['Karma máximo', 1],
  [undefined, 1],
])('"%s" is level %d, which has a picture', (text, level) => {
  expect(rankOf(text)).toBe(level);
  expect(rankPicture(level)).toBe(Images.rank[Math.min(level, 10)]);
});
