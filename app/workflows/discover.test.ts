import discover from '../state/discover';
import groups from '../state/groups';
import { discoverWorkers } from './discover';
import { groupsWorkers } from './groups';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(discoverWorkers, groupsWorkers);

async function openFeed() {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(groups.fetchMyGroups());
  const [group, other] = lucia.state().groups.groups;
  if (!group || !other) throw new Error('Lucía has no groups');
  lucia.dispatch(discover.setGroupParams(group.id));
  return { lucia, group, other, feeds: () => lucia.state().discover.group };
}

test('both tabs of a feed load side by side and show their group', async () => {
  const { lucia, group, feeds } = await openFeed();
  await next({ path: '/api/product/search', delay: 50 });
  const ends = [discover.getGroupProducts('gifts'), discover.getGroupProducts('wishes')];
  expect(await Promise.all(ends.map(lucia.run))).toEqual([true, true]);
  expect(feeds()).toMatchObject({
    group: { name: group.name },
    gifts: { isFetching: false, pagination: { page: 1 } },
    wishes: { isFetching: false, pagination: { page: 1 } },
  });
  expect(feeds().gifts.ids).not.toEqual([]);
  expect(feeds().wishes.ids).not.toEqual([]);
});

test('an answer is dropped when its tab has another filter by then, or its feed another group', async () => {
  const { lucia, other, feeds } = await openFeed();
  await lucia.run(discover.getGroupProducts());

  await next({ path: '/api/product/search', delay: 50 });
  const late = lucia.run(discover.getMoreGroupProducts());
  // The delay is for the page, so that must come first.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(await lucia.run(discover.filterGroupProducts('gifts', 'completed'))).toBe(true);
  expect(await late).toBe(false);
  const { filter, ids, byId } = feeds().gifts;
  expect(filter).toBe('completed');
  expect(ids.length).toBeGreaterThan(0);
  expect(ids.filter((id) => !byId[id]?.completed)).toEqual([]);

  await next({ path: '/api/wish/search', delay: 50 });
  const ofOldGroup = lucia.run(discover.getGroupProducts('wishes'));
  lucia.dispatch(discover.setGroupParams(other.id));
  expect(await ofOldGroup).toBe(false);
  expect(feeds()).toMatchObject({ groupId: other.id, wishes: { ids: [] } });
  expect(feeds().group).toBeUndefined();
});

test('nobody waits for a group that is no more, nor is asked to try again', async () => {
  const { lucia, feeds } = await openFeed();
  lucia.dispatch(discover.setGroupParams(1));
  expect(await lucia.run(discover.getGroupProducts())).toBe(true);
  expect(feeds()).toMatchObject({ group: null, isGone: true, gifts: { isFetching: false } });

  await next({ path: '/api/product/search', status: 500 });
  lucia.dispatch(discover.setGroupParams(2));
  expect(await lucia.run(discover.getGroupProducts())).toBe(false);
  expect(feeds().isGone).toBeFalsy();
});
