import global from '../core/global';
import { modalCatalogue } from '../state/dialogs/requests';
import flags from '../state/flags';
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
  await next({ path, body: { data } });
  await member.run(flags.get());
  expect(member.sent(flags.showed).map(({ flagId }) => flagId)).toEqual(handled);
  const { modalRequest } = member.state().global;
  expect(modalRequest).toBe(isShown ? modalCatalogue.FLAGS_FRIENDS : null);
});

test('while another dialog is open, flags wait', async () => {
  const member = await signIn('lucia@yorbel.test');
  member.dispatch(global.modalRequest(modalCatalogue.CAMERA_PERMISSIONS));
  await next({ path, body: { data: [friends] } });
  await member.run(flags.get());
  expect(member.sent(flags.showed)).toEqual([]);
  expect(member.state().global.modalRequest).toBe(modalCatalogue.CAMERA_PERMISSIONS);
});
