/*
 * Runs the shortcuts worker twice for one member, first against a working back-end and then with
 * one of its two calls failing.
 */
import { errorModals } from '../state/dialogs/errors';
import shortcuts from '../state/shortcuts';
import { shortcutsWorkers } from './shortcuts';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(shortcutsWorkers);

test('brings the gifts that a member gives and asks for, and keeps them when that fails', async () => {
  const member = await signIn('marcos@yorbel.test');
  await member.run(shortcuts.get());
  const loaded = member.state().shortcuts;
  const names = (ids: (number | string)[]) => ids.map((id) => loaded.byId[id]?.name);
  expect(names(loaded.wishIds)).toContain('Cuadro de montañas');
  expect(names(loaded.giveIds)).toContain('Cafetera italiana');
  expect(loaded.isFetching).toBe(false);

  // Only the gifts fail here, yet the wishes must stay as they were too: the worker stores both
  // answers or neither.
  await next({ path: '/api/product/inprocess', status: 500 });
  expect(await member.run(shortcuts.get())).toBe(false);
  expect(member.state().shortcuts).toEqual(loaded);
  expect(member.state().global.error).toEqual(errorModals.UNKNOWN);
});
