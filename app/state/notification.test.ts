import type { FeedNotification } from '../core/records';
import notification, { initialState, reducer } from './notification';

test('reading the feed marks every notice, as new records', () => {
  const notice = { id: 1, read: false } as FeedNotification;
  const feed = reducer(initialState, notification.set([1], { 1: notice }));
  expect(reducer(feed, notification.flagAsRead()).byId).toEqual({ 1: { id: 1, read: true } });
  expect(notice.read).toBe(false);
});

test('a banner that leaves takes no other with it', () => {
  const banner = (id: number) => ({ id, text: `${id}`, duration: 10 });
  const { localNotifications } = [
    notification.pushLocalNotification(banner(1)),
    notification.pushLocalNotification(banner(2)),
    notification.popLocalNotification(banner(1)),
  ].reduce(reducer, initialState);
  expect(localNotifications).toEqual([banner(2)]);
});
