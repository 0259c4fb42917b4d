import { crashes } from '../../platform/crashes';
import { facebookEvents } from '../../platform/facebookEvents';
import { firebaseAnalytics } from '../../platform/firebaseAnalytics';
import { mixpanel } from '../../platform/mixpanel';
import type { UserProfile } from '../records';
import { analytics } from './analytics';
import { type AnalyticsEvent, events } from './events';
import { setSession } from './session';
import { stringifyEvent } from './sinks';

const whole = jest.spyOn(mixpanel, 'track');
const firebase = jest.spyOn(firebaseAnalytics, 'track');
const facebook = jest.spyOn(facebookEvents, 'track');
const record = jest.spyOn(crashes, 'record').mockImplementation();
const cleanStore = jest.fn();
const member = { id: 7, name: 'Ana', activity: { giving: 2 }, email: 'a@b.c' };
beforeEach(() => {
  jest.clearAllMocks();
  setSession({ getMember: () => member as UserProfile, cleanStore });
});

it('sends the whole name with the member to one service, a short one to the others', () => {
  analytics.trackEvent(events.login.google, { id: 'own', product: 3 });
  expect(whole).toHaveBeenCalledWith(
    'pre_welcome_already_exists_click_google',
    expect.objectContaining({ id: 'own', name: 'Ana', giving: 2, product: 3 }),
  );
  expect(whole.mock.calls[0]?.[1]).not.toHaveProperty('email');
  const short = ['ewelcomealreadyexistsclickgoogle', { id: 'own', product: 3 }];
  expect([firebase.mock.calls, facebook.mock.calls]).toEqual([[short], [short]]);
});

it('reports a service that fails instead of raising', () => {
  const error = new Error('down');
  firebase.mockImplementationOnce(() => {
    throw error;
  });
  analytics.trackEvent(events.product.like);
  expect(facebook).not.toHaveBeenCalled();
  expect(record).toHaveBeenCalledWith(error);
});

it('gives every event a short name of its own', () => {
  const all = (table: object): AnalyticsEvent[] =>
    'action' in table ? [table as AnalyticsEvent] : Object.values(table).flatMap(all);
  const actions = new Set(all(events).map(({ action }) => action));
  const names = new Set([...actions].map(stringifyEvent));
  expect(names.size).toBe(actions.size);
  expect([...names].filter((name) => !/^[a-z]/i.test(name))).toEqual([]);
});

it.each([
  [new Error('broken'), 'broken'],
  [{ message: 'x' }, 'RN Fatal: x'],
  ['Unknown', 'RN Fatal: Unknown'],
])('records %p as an error', (value, message) => {
  analytics.crashlytics.logCrash(value);
  expect(record.mock.calls[0]?.[0].message).toBe(message);
});

it.each([
  [new Error('broken'), 0],
  ['text', 1],
  [undefined, 1],
])('after the uncaught %p cleans the store %i times', (value, times) => {
  jest.useFakeTimers();
  jest.spyOn(crashes, 'onUncaught').mockImplementationOnce((handler) => handler(value));
  analytics.crashlyticsErrorHandler();
  expect(cleanStore).toHaveBeenCalledTimes(times);
  expect(jest.getTimerCount()).toBe(times);
  jest.useRealTimers();
});

it('leaves the application alone after a mere notice of the browser', () => {
  const listen = jest.fn();
  Object.assign(globalThis, { addEventListener: listen });
  analytics.crashlyticsErrorHandler();
  const [, hear] = listen.mock.calls[0] ?? [];
  hear({ message: 'ResizeObserver loop completed with undelivered notifications.', error: null });
  expect(cleanStore).not.toHaveBeenCalled();
});
