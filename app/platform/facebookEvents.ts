import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import type { EventService } from './eventService';

export const facebookEvents: EventService & { start(): void } = {
  start: () => Settings.initializeSDK(),
  setUser: (id) => AppEventsLogger.setUserID(id),
  track(name, properties) {
    // The service takes texts and numbers only.
    const simple = Object.entries(properties)
      .filter(([, value]) => value != null)
      .map(([key, value]) => [key, typeof value === 'number' ? value : String(value)]);
    AppEventsLogger.logEvent(name, Object.fromEntries(simple));
  },
};
