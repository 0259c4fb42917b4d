import global from '../core/global';
import { modalCatalogue } from '../state/dialogs/questions';
import flags from '../state/flags';
import routeName from '../state/routeName';
import { flagsWorkers } from './flags';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(flagsWorkers);
const path = '/api/user/flags';
const friends = { id: 2, type: 'invite-friends', level: 1 };

test.each([
  [[{ ...friends, id: 1, level: 3 }, friends, { ...friends, id: 3 }], [2], true],
  [[friends, { id: 4, type: 'new', level: 0 }], [4], false],
  [[], [], false],
])('of %j it handles the first of the lowest level', async (data, handled, isShown) => {
  const member = await signIn('lucia@yorbel.test');
  member.dispatch(routeName.set('HomeIndex'));
  await next({ path, body: { data } });
  await member.run(flags.get());
  expect(member.sent(flags.showed).map(({ flagId }) => flagId)).toEqual(handled);
  const shown = isShown ? modalCatalogue.FLAGS_FRIENDS.title : undefined;
  expect(member.state().global.modalRequest?.title).toBe(shown);
});

test.each([
  ['has gone on to another page', routeName.set('Chat')],
  ['is being asked something else', global.modalRequest(modalCatalogue.CAMERA_PERMISSIONS)],
])('flags wait while the member %s', async (_, change) => {
  const member = await signIn('lucia@yorbel.test');
  member.dispatch(routeName.set('HomeIndex'));
  member.dispatch(change);
  const { modalRequest } = member.state().global;
  await next({ path, body: { data: [friends] } });
  await member.run(flags.get());
  expect(member.sent(flags.showed)).toEqual([]);
  expect(member.state().global.modalRequest).toBe(modalRequest);
});
