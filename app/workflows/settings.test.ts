import settings from '../state/settings';
import { settingsWorkers } from './settings';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(settingsWorkers);

test('a switch turns at once, and back when it could not be saved', async () => {
  const member = await signIn('lucia@yorbel.test');
  const row = () => member.state().settings.notificationsById[3];
  await member.run(settings.getNotifications());
  expect(row()).toMatchObject({ email: false, push: null });

  const saved = member.run(settings.toggleEmail(3));
  expect(row()).toMatchObject({ email: true, push: null });
  expect(await saved).toBe(true);
  await next({ path: '/api/user/notification-settings/3', status: 500 });
  expect(await member.run(settings.toggleEmail(3))).toBe(false);
  expect(row()).toMatchObject({ email: true, push: null });

  await next({ path: '/api/user/notification-settings/3', status: 500, delay: 40 });
  await Promise.all([3, 1].map((id) => member.run(settings.toggleEmail(id))));
  expect(row()).toMatchObject({ email: true, push: null });

  await member.run(settings.getNotifications());
  expect(row()).toMatchObject({ email: true, push: null });
  expect(member.state().settings.isFetching).toBe(false);
});

test('a refused switch leaves its neighbour alone, here and at the back-end', async () => {
  const member = await signIn('lucia@yorbel.test');
  const row = () => member.state().settings.notificationsById[5];
  await member.run(settings.getNotifications());
  expect(row()).toMatchObject({ email: false, push: true });
  await next({ path: '/api/user/notification-settings/5', status: 422, delay: 20 });
  const saved = [settings.toggleEmail(5), settings.togglePush(5)].map(member.run);
  expect(row()).toMatchObject({ email: true, push: false });
  expect(await Promise.all(saved)).toEqual([false, true]);
  for (const _ of ['here', 'there']) {
    expect(row()).toMatchObject({ email: false, push: false });
    await member.run(settings.getNotifications());
  }
});
