import type { Id } from '../core/records';
import myProfile from '../state/myProfile';
import profile from '../state/profile';
import profileItems, { getProfileItems, getProfileList } from '../state/profileItems';
import userProducts from '../state/userProducts';
import { profileWorkers } from './profile';
import { profileItemsWorkers } from './profileItems';
import { withWorkers } from './testing';
import { userProductsWorkers } from './userProducts';

const { next, signIn } = withWorkers(profileWorkers, profileItemsWorkers, userProductsWorkers);

async function visit(...usernames: string[]) {
  const lucia = await signIn('lucia@yorbel.test');
  for (const username of usernames) await lucia.run(profile.get(username, true));
  const { ids, byId } = lucia.state().profile;
  const members = ids.map((id) => byId[id]).filter((member) => member !== undefined);
  return { lucia, members, id: ids[0] as Id, byId: () => lucia.state().profile.byId };
}

test('two profiles opened one over the other both arrive', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await next({ path: '/api/user/*/show', delay: 40 });
  const both = ['marcos', 'ana'].map((username) => lucia.run(profile.get(username, true)));
  expect((await Promise.all(both)).sort()).toEqual([...lucia.state().profile.ids].sort());
});

test('a member who is no more is told apart from a failure', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await next({ path: '/api/user/*/show', status: 500 });
  expect(await lucia.run(profile.get('nadie', true))).toBe(false);
  expect(await lucia.run(profile.get('nadie', true))).toBeNull();
});

test('who was reported shows as such at once, unless the report has failed', async () => {
  const { lucia, id, byId } = await visit('omar');
  const report = { type: 'FRAUD', message: 'No vino' } as const;
  await next({ path: '/api/user/*/report-complaint', status: 500 });
  expect(await lucia.run(profile.reportProblem(id, report))).toBe(false);
  expect(byId()[id]?.hasBeenReportedByMe).toBe(false);
  expect(await lucia.run(profile.reportProblem(id, report))).toBe(true);
  const reported = { hasBeenReportedByMe: true, name: 'Omar', reports: { count: 1 } };
  expect(byId()[id]).toMatchObject(reported);
});

test('a friend request shows as pending only once it was sent', async () => {
  const { lucia, id, byId } = await visit('omar');
  await next({ path: '/api/user/friend/add', status: 500 });
  expect(await lucia.run(profile.follow(id))).toBe(false);
  expect(byId()[id]?.friendshipStatus).toBeNull();
  expect(await lucia.run(profile.follow(id, 'Hola'))).toBe(true);
  expect(byId()[id]).toMatchObject({ friendshipStatus: 'pending', name: 'Omar', thanks: [] });
  expect(lucia.state().friendsSuggestions.byId[id]?.friendshipStatus).toBe('requested');
  expect(lucia.state().profile.isFetching).toBe(false);
});

test('a block shows on the profile, which a chat leaves alone', async () => {
  const { lucia, id, byId } = await visit('omar');
  await lucia.run(profile.block(id, { from: 'chat', chatId: 1 }));
  expect(byId()[id]?.friendshipStatus).toBeNull();
  await lucia.run(profile.refresh(id));
  expect(byId()[id]?.friendshipStatus).toBe('blocked');
  await lucia.run(profile.unblock(id));
  expect(byId()[id]?.friendshipStatus).toBeNull();
  expect(lucia.sent(myProfile.get)).toHaveLength(2);
});

test('keys are told as given only when they were', async () => {
  const { lucia, id } = await visit('marcos');
  expect(await lucia.run(profile.givePoints(id, '999999'))).toBe(false);
  expect(lucia.sent(myProfile.get)).toEqual([]);
  expect(await lucia.run(profile.givePoints(id, '1'))).toBe(true);
  expect(lucia.sent(myProfile.get)).toHaveLength(1);
});

test('an item leaves its tab once it was deleted', async () => {
  const { lucia } = await visit();
  const id = lucia.state().auth.user?.id ?? 0;
  const tab = () => getProfileItems(lucia.state(), id);
  await lucia.run(profileItems.getItems(id, 'giving', 'gifts'));
  const gifts = () => getProfileList(tab(), 'gifts', 'giving');
  const before = gifts();
  const [first, ...others] = before;
  expect(tab()).toMatchObject({ isFetching: false, summary: { gifts: {} } });

  await next({ path: '/api/product/*', method: 'DELETE', status: 500 });
  const remove = profileItems.deleteItem(id, 'giving', 'gifts', first?.id ?? 0);
  expect(await lucia.run(remove)).toBe(false);
  expect(gifts()).toBe(before);
  expect(await lucia.run({ ...remove })).toBe(true);
  expect(gifts()).toEqual(others);
  // The other lists of the same profile stay what they are.
  await lucia.run(profileItems.getItems(id, 'handshakes', 'gifts'));
  expect(gifts()).toEqual(others);

  const [gone, ...rest] = others;
  await lucia.api.products.delete(gone?.id ?? 0);
  expect(await lucia.run(profileItems.reactivate(id, 'giving', 'gifts', gone?.id ?? 0))).toBe(
    false,
  );
  expect(gifts()).toEqual(rest);
});

test("another member's lists never show what the one before gives", async () => {
  const { lucia, members } = await visit('marcos', 'ana');
  const [marcos, ana] = members;
  if (!marcos || !ana) throw new Error('nobody there');
  expect(await lucia.run(userProducts.get(marcos))).toBe(true);
  const lists = () => lucia.state().userProducts;
  expect(lists().giveIds).not.toEqual([]);
  expect(lists().wishIds).not.toEqual([]);
  expect(lists().wishIds.map((id) => lists().wishById[id]?.type)).not.toContain('product');

  await next({ path: '/api/user/*/give-list', status: 500 });
  expect(await lucia.run(userProducts.getGive(ana))).toBe(false);
  expect(lists()).toMatchObject({ user: { name: 'Ana' }, giveIds: [], isProductsFetching: false });

  await next({ path: '/api/user/*/wishes/list', delay: 50 });
  const late = lucia.run(userProducts.getWish(marcos));
  lucia.dispatch(userProducts.set(ana));
  expect(await late).toBe(false);
  expect(lists()).toMatchObject({ user: { name: 'Ana' }, wishIds: [] });
});
