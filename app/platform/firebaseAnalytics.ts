import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
} from '@react-native-firebase/analytics';
import type { EventService } from './eventService';

/** Collects nothing before the first call. */
function service() {
  const analytics = getAnalytics();
  setAnalyticsCollectionEnabled(analytics, true);
  return analytics;
}

export const firebaseAnalytics: EventService = {
  setUser: (id) => void setUserId(service(), id),
  track: (name, properties) => logEvent(service(), name, properties),
};
