/*
 * Checks that steps count from 1 and that 4 leaves nothing.
 */
import { tipsFrom } from './tips';

test.each([
  [undefined, ['one', 'two', 'three']],
  [1, ['one', 'two', 'three']],
  [2, ['two', 'three']],
  [3, ['three']],
  [4, []],
])('a member at tip %j sees the ones from there on', (step, tips) => {
  expect(tipsFrom(step)).toEqual(tips);
});
