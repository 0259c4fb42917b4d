/*
 * Passes members and events on to three analytics services. Mixpanel gets the name unchanged, with
 * the member's properties added, in any build. Firebase and Facebook share one sink, which
 * shortens the name, adds nothing and stays quiet while config.isDev is set.
 */
import type { EventProperties, EventService } from '../../platform/eventService';
import { facebookEvents } from '../../platform/facebookEvents';
import { firebaseAnalytics } from '../../platform/firebaseAnalytics';
import { mixpanel } from '../../platform/mixpanel';
import { config } from '../config';
import { deviceHelpers } from '../device';
import type { UserProfile } from '../records';
import { getUserPropsEvent } from './session';

interface Sink {
  setUser(member: UserProfile): void;
  trackEvent(name: string, properties: EventProperties): void;
}

export const mixpanelSink: Sink = {
  setUser: ({ id, name, email, username, testType }) =>
    mixpanel.setUser(String(id), {
      $name: name,
      $email: email,
      $username: username,
      $device: deviceHelpers.os,
      $testType: testType,
    }),
  // The event's own properties are spread last, so they win over a member's property of the same
  // name.
  trackEvent: (name, properties) => mixpanel.track(name, { ...getUserPropsEvent(), ...properties }),
};

/** Firebase and Facebook take short names of letters and digits. */
export const stringifyEvent = (name: string) => name.replace(/[^a-z0-9]/gi, '').slice(-32);

const releaseSink = (service: EventService): Sink => ({
  setUser({ id }) {
    if (!config.isDev) service.setUser(String(id ?? ''));
  },
  trackEvent(name, properties) {
    // The shortened name keeps its last 32 characters, so long names that differ only at their
    // start become one.
    if (!config.isDev) service.track(stringifyEvent(name), properties);
  },
});
export const firebaseSink = releaseSink(firebaseAnalytics);
export const facebookSink = releaseSink(facebookEvents);

export function startSinks() {
  mixpanel.start(config.mixPanelToken);
  facebookEvents.start();
}
