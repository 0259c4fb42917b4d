import { analytics } from '../core/analytics/analytics';
import type { Id } from '../core/records';
import settings from '../state/settings';
import { normalize } from '../state/shared/normalizers';
import { bind, busy, type Steps } from './shared/steps';

/** Switches at once, and back if the back-end doesn't take it. */
async function toggle(steps: Steps, id: Id, channel: 'email' | 'push') {
  const { api, dispatch, getState, wait } = steps;
  const row = getState().settings.notificationsById[id];
  if (!row) return false;
  const { email, push } = row;
  const params = { email, push, [channel]: !row[channel] };
  dispatch(settings.saveNotification(id, params.email, params.push));
  const { ok } = await wait(api.settings.setNotification({ id, params }));
  analytics.trackEvent(analytics.events.settings.notification[channel], { label: String(id) });
  if (!ok) dispatch(settings.saveNotification(id, email, push));
  return ok;
}

export const settingsWorkers = bind(
  settings,
  {
    getNotifications: (steps) =>
      busy(steps, settings, 'Fetching', async () => {
        const { ok, data } = await steps.wait(steps.api.settings.getNotifications());
        if (!ok || !data) return false;
        const { ids, byId } = normalize(data);
        steps.dispatch(settings.setNotifications(ids, byId));
        return true;
      }),
    toggleEmail: (steps, { id }) => toggle(steps, id, 'email'),
    togglePush: (steps, { id }) => toggle(steps, id, 'push'),
  },
  { apart: 'id' }, // Each switch turns back by itself.
);
