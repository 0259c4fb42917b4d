import { analytics } from '../core/analytics/analytics';
import { run } from '../core/kit/runner';
import type { Id, NotificationSetting } from '../core/records';
import settings, { type Channel } from '../state/settings';
import { normalize } from '../state/shared/normalizers';
import { insist } from './shared/lostAnswers';
import { bind, busy, type Steps } from './shared/steps';

const switched = (row: NotificationSetting, channel: Channel, isOn: boolean) => {
  const { email, push }: NotificationSetting = { ...row, [channel]: isOn };
  return { email, push };
};
function set({ dispatch, getState }: Steps, id: Id, channel: Channel, isOn: boolean) {
  const row = getState().settings.notificationsById[id];
  if (!row) return;
  const { email, push } = switched(row, channel, isOn);
  dispatch(settings.saveNotification(id, email, push));
}

/** Switches at once, and back if the back-end doesn't take it. */
function toggle(steps: Steps, id: Id, channel: Channel) {
  const row = steps.getState().settings.notificationsById[id];
  if (!row) return false;
  analytics.trackEvent(analytics.events.settings.notification[channel], { label: String(id) });
  const isOn = !row[channel];
  set(steps, id, channel, isOn);
  return run(steps.dispatch, settings.save(id, channel, isOn));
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
    async save(steps, { id, channel, isOn }) {
      const row = steps.getState().settings.notificationsById[id];
      if (!row) return false;
      const params = switched(row, channel, isOn);
      const { setNotification } = steps.api.settings;
      const { ok } = await insist(steps, () => setNotification({ id, params }));
      const isHeld = steps.getState().settings.notificationsById[id]?.[channel] === isOn;
      if (!ok && isHeld) set(steps, id, channel, !isOn);
      return ok;
    },
  },
  // Both switches of a row go out together, so that one waits for the end of the other.
  { queued: ['save'], apart: 'id' },
);
