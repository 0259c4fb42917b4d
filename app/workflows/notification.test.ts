import notification from '../state/notification';
import { notificationWorkers } from './notification';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(notificationWorkers);

test('notices are read as they are loaded, and a failed load shows none twice', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(notification.check());
  expect(lucia.state().notification.numPendings).toBeGreaterThan(0);

  await next({ path: '/api/feed', status: 500 });
  expect(await lucia.run(notification.get())).toBe(false);
  expect(await lucia.run(notification.get())).toBe(true);
  await next({ path: '/api/feed', status: 500 });
  expect(await lucia.run(notification.get())).toBe(false);
  expect(await lucia.run(notification.loadMore())).toBe(true);

  const { ids, numPendings, isFetching } = lucia.state().notification;
  expect(new Set(ids).size).toBe(20);
  expect({ shown: ids.length, numPendings, isFetching }).toEqual({
    shown: 20,
    numPendings: 0,
    isFetching: false,
  });
  await lucia.run(notification.check());
  expect(lucia.state().notification.numPendings).toBe(0);
});
