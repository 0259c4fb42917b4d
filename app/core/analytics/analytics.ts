import type { EventProperties } from '../../platform/eventService';
import { crashlytics, crashlyticsErrorHandler } from './crashlytics';
import { type AnalyticsEvent, events } from './events';
import { session } from './session';
import { facebookSink, firebaseSink, mixpanelSink, startSinks } from './sinks';

export const analytics = {
  events,
  crashlytics,
  crashlyticsErrorHandler,
  /** Comes before the first event. */
  start() {
    crashlytics.start();
    startSinks();
  },
  /** Tells the services who is signed in. */
  setUser() {
    const member = session.getMember();
    if (!member) return;
    for (const sink of [firebaseSink, mixpanelSink, facebookSink]) sink.setUser(member);
  },
  /** `analytics.trackEvent(analytics.events.product.like, { product: id })` */
  trackEvent({ action }: AnalyticsEvent, properties: EventProperties = {}) {
    try {
      for (const sink of [mixpanelSink, firebaseSink, facebookSink]) {
        sink.trackEvent(action, properties);
      }
    } catch (error) {
      crashlytics.logCrash(error);
    }
  },
};
export type Analytics = typeof analytics;
