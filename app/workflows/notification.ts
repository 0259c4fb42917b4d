import notification from '../state/notification';
import { loadPage, rowsOf, type Which } from './shared/pagedLists';
import { bind, type Steps } from './shared/steps';

async function load(steps: Steps, which: Which) {
  const { api, dispatch, getState, wait } = steps;
  const hasRows = getState().notification.ids.length > 0;
  const page = await loadPage(
    steps,
    // Notices stay in sight while they are loaded anew.
    hasRows ? { ...notification, setFetching: notification.unsetFetching } : notification,
    which,
    () => getState().notification.pagination,
    api.notifications.get,
  );
  dispatch(notification.setPendings(0));
  if (!page) return false;
  await wait(api.notifications.flagAsRead({ ids: rowsOf(page).map(({ id }) => id) }));
  return true;
}

export const notificationWorkers = bind(notification, {
  get: (steps) => load(steps, 'first'),
  loadMore: (steps) => load(steps, 'next'),
  async check({ api, dispatch, wait }) {
    const { ok, data } = await wait(api.notifications.check());
    if (!ok || data?.unreadCount === undefined) return false;
    dispatch(notification.setPendings(data.unreadCount));
    return true;
  },
});
