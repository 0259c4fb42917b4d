import ranking from '../state/ranking';
import { loadPage, type Which } from './shared/pagedLists';
import { bind, type Steps } from './shared/steps';

const load = (which: Which) => (steps: Steps) =>
  loadPage(
    steps,
    ranking,
    which,
    () => steps.getState().ranking.pagination,
    steps.api.handshakes.ranking,
  );

export const rankingWorkers = bind(ranking, {
  get: load('first'),
  loadMore: load('next'),
  async getSummary({ api, dispatch, wait }) {
    const { ok, data } = await wait(api.handshakes.summary());
    if (!ok || !data) return false;
    dispatch(ranking.setSummary(data));
    return true;
  },
});
