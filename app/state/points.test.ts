import type { PointsMovement } from '../core/records';
import points, { initialState, reducer } from './points';

test('a movement shows once, also when a newer one has pushed it to the next page', () => {
  const rows = (...ids: number[]) => ids.map((id) => ({ id }) as PointsMovement);
  const first = reducer(
    initialState,
    points.set([{ ...rows(9)[0], process: true } as PointsMovement, ...rows(3, 2)]),
  );
  const { process, historic } = reducer(first, points.load(rows(2, 1))).points;
  expect(process.map(({ id }) => id)).toEqual([9]);
  expect(historic.map(({ id }) => id)).toEqual([3, 2, 1]);
});
