import points from '../state/points';
import { takePage, type Which } from './shared/pagedLists';
import { bind, busy, type Steps } from './shared/steps';

const load = (steps: Steps, which: Which) =>
  takePage(
    steps,
    points,
    which,
    () => steps.getState().points.pagination,
    steps.api.profile.pointList,
    which === 'first' ? points.set : points.load,
  );

export const pointsWorkers = bind(points, {
  get: (steps) => busy(steps, points, 'Fetching', () => load(steps, 'first')),
  fetch: (steps) => load(steps, 'first'),
  loadMore: (steps) => busy(steps, points, 'FetchingLoadmore', () => load(steps, 'next')),
});
