import { defineSlice } from '../core/kit/slice';
import { firstPage } from '../core/pagination';
import type { PointsMovement } from '../core/records';
import { cursor } from './shared/lists';
import { switches } from './shared/tableLines';

/** How the member's keys moved. */
const initialState = {
  points: {
    /** Reserved by exchanges that are still running. */
    process: [] as PointsMovement[],
    historic: [] as PointsMovement[],
  },
  pagination: firstPage(20),
  isFetching: false,
  isFetchingLoadmore: false,
};

/** A page that has moved on meanwhile begins with what is there already. */
const add = (held: PointsMovement[], rows: PointsMovement[]) => [
  ...held,
  ...rows.filter(({ id }) => !held.some((movement) => movement.id === id)),
];
const append = ({ process, historic }: typeof initialState.points, page: PointsMovement[]) => ({
  process: add(
    process,
    page.filter((movement) => movement.process),
  ),
  historic: add(
    historic,
    page.filter((movement) => !movement.process),
  ),
});
const withPoints = (points: PointsMovement[]) => ({ points });

const slice = defineSlice('POINTS_', initialState, (kit) => ({
  ...cursor(kit),
  ...switches(kit, 'Fetching', 'FetchingLoadmore'),
  set: kit.on(withPoints, (state, { points }) => ({
    ...state,
    points: append(initialState.points, points),
    pagination: initialState.pagination,
  })),
  load: kit.on(withPoints, (state, { points }) => ({
    ...state,
    points: append(state.points, points),
  })),
  clean: kit.on(() => initialState),

  get: kit.command(),
  /** As `get`, without a sign of it. */
  fetch: kit.command(),
  loadMore: kit.command(),
}));
export const { types: PointsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
