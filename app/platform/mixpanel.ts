import { Mixpanel } from 'mixpanel-react-native';
import type { EventService } from './eventService';

let client: Mixpanel;
let started: Promise<void>;

export const mixpanel: EventService & { start(token: string): void } = {
  start(token) {
    client = new Mixpanel(token, false);
    started = client.init();
  },
  setUser: (id, properties = {}) =>
    void started.then(async () => {
      await client.identify(id);
      client.getPeople().set(properties);
      client.registerSuperProperties(properties);
    }),
  track: (name, properties) => void started.then(() => client.track(name, properties)),
};
