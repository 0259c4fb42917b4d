import events from '../state/events';
import { bind } from './shared/steps';

export const eventsWorkers = bind(events, {
  async sendEvent({ api, wait }, { event }) {
    const { ok } = await wait(api.profile.sendEvent({ event }));
    return ok;
  },
});
