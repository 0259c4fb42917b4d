/*
 * Runs the workers for lists of groups and for a single group together, and checks the state they
 * leave. Both sets are needed because joining, saving and deleting show in several slices at once.
 * A test signs a member in, runs actions and reads the state; next decides how a coming request
 * behaves, such as failing or taking longer. Where the order of answers matters, the slow action
 * is started without waiting and its result is awaited after the others.
 */
import global from '../core/global';
import { navigate } from '../core/navigator/navigator';
import type { Group } from '../core/records';
import { errorModals } from '../state/dialogs/errors';
import discover from '../state/discover';
import group from '../state/group';
import groups from '../state/groups';
import myProfile from '../state/myProfile';
import { groupWorkers } from './group';
import { groupsWorkers } from './groups';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(groupsWorkers, groupWorkers);

test('a failed list keeps its rows and says so on its own tab', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(groups.fetchMyGroups());
  await lucia.run(groups.suggestions());
  // Both lists are noted while they are intact, to be compared after the failure.
  const { groups: mine, groupsFinder: found } = lucia.state().groups;
  expect(mine[0]).toMatchObject({ image: expect.stringContaining('http') });

  // Set up after the first loads, so that it hits the second request for the own groups.
  await next({ path: '/api/user/groups', status: 500 });
  expect(await lucia.run(groups.fetchMyGroups())).toBe(false);
  // The error belongs to the pagination of the own groups; the finder keeps its rows and its
  // finished pagination.
  expect(lucia.state().groups).toMatchObject({
    groups: mine,
    pagination: { status: 'ERROR' },
    groupsFinder: found,
    paginationFinder: { status: 'EVERYTHING_LOADED' },
    isFetching: false,
  });
});

test('late suggestions leave the results of a search alone', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await next({ path: '/api/groups/suggestions', delay: 50 });
  // Not awaited, so the search below overtakes it. When the suggestions arrive, the cursor holds
  // 'bici' while they were asked for without a term, so load drops them and gives false.
  const late = lucia.run(groups.suggestions());
  expect(await lucia.run(groups.search('bici'))).toBeTruthy();
  expect(await late).toBe(false);
  const { groupsFinder, suggestionsText } = lucia.state().groups;
  expect(groupsFinder.map(({ name }) => name)).toEqual(['Madrid en bici']);
  // The search cleared the text, and dropped suggestions return before they would set it again.
  expect(suggestionsText).toBeUndefined();
});

test('joining and quitting show wherever the group does, unless they fail', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(groups.search());
  const found = () => lucia.state().groups.groupsFinder;
  // A group without a status, which the member can therefore still join.
  const id = found().find(({ status }) => !status)?.id ?? 0;
  await lucia.run(group.get(id));
  // The id alone is enough for the workers to recognise the group in discover.
  lucia.dispatch(discover.setGroupData({ id: Number(id) }));
  // A known start makes the count easy to follow: 7, then 8 after joining, then 7 after quitting.
  lucia.dispatch(myProfile.setSummaryGroups(7));
  // Gives the status in the finder, in the open group and in discover, then the count of groups. A
  // missing row and an empty status both read as null.
  const shown = () => {
    const { group: open, discover: feeds, myProfile: me } = lucia.state();
    const card = found().find((one) => one.id === id);
    const everywhere = [card, open.data, feeds.group.group];
    return [...everywhere.map((one) => one?.status || null), me.summary.groups];
  };

  await next({ path: '/api/groups/*/join', status: 500 });
  expect(await lucia.run(groups.join(id, 'groupsFinder'))).toBe(false);
  // A refused join must leave the three statuses and the count untouched.
  expect(shown()).toEqual([null, null, null, 7]);
  // Links name groups by text.
  expect(await lucia.run(groups.join(String(id), 'groupsFinder'))).toBe(true);
  expect(shown()).toEqual(['accepted', 'accepted', 'accepted', 8]);
  expect(await lucia.run(groups.quit(id, 'groupsFinder'))).toBe(true);
  // Quitting acts on the row and the count, so the open group and discover keep the status they
  // had.
  expect(shown()).toEqual([null, 'accepted', 'accepted', 7]);
});

test('a private group whose invitation was refused leaves the finder, a public one stays', async () => {
  const [lucia, marcos] = [await signIn('lucia@yorbel.test'), await signIn('marcos@yorbel.test')];
  // Lucía makes a group and invites Marcos, who finds it and refuses. What is left in his finder
  // comes back as pairs of name and status.
  const left = async (name: string, isPrivate: boolean) => {
    const body = { name, description: '', private: isPrivate };
    const { id } = (await lucia.api.groups.create(body)).data as Group;
    await lucia.api.groups.addUser({ groupId: id, userId: marcos.state().auth.user?.id ?? 0 });
    // Searched after the invitation, so that the row is in the finder when it is refused.
    await marcos.run(groups.search(name));
    await marcos.run(groups.reject(id, 'groupsFinder'));
    return marcos.state().groups.groupsFinder.map((group) => [group.name, group.status]);
  };
  expect(await left('Escalera B', true)).toEqual([]);
  expect(await left('Escalera C', false)).toEqual([['Escalera C', '']]);
});

test('an invitation leaves the list once its group is no more', async () => {
  const [lucia, marcos] = [await signIn('lucia@yorbel.test'), await signIn('marcos@yorbel.test')];
  const body = { name: 'Escalera D', description: '', private: true };
  const { id } = (await marcos.api.groups.create(body)).data as Group;
  // Called on the api directly, so Lucía's state learns of the invitation when she loads her
  // groups.
  await marcos.api.groups.addUser({ groupId: id, userId: lucia.state().auth.user?.id ?? 0 });
  await lucia.run(groups.fetchMyGroups());
  const names = () => lucia.state().groups.groups.map(({ name }) => name);
  expect(names()).toContain('Escalera D');
  // Deleted behind Lucía's back: her list still holds the invitation when she accepts it.
  await marcos.api.groups.deleteGroup({ id });
  // The back-end no longer finds the group, so the worker takes the row out, shows a message of
  // its own and gives false.
  expect(await lucia.run(groups.accept(id, 'groups'))).toBe(false);
  expect(names()).not.toContain('Escalera D');
  expect(lucia.state().global.error?.text).toMatch(/grupo/);
});

test('a link to a group joins it and lists it among the own ones', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(groups.search('bici'));
  const { id, idSlug = '' } = lucia.state().groups.groupsFinder[0] ?? {};
  // The last two arguments say that the id is a slug and that the member joins on arrival.
  expect(await lucia.run(group.get(idSlug, true, true))).toBeTruthy();
  // Null and not false, because load keeps null for a group that isn't found.
  expect(await lucia.run(group.get('99999-ninguno', true, true))).toBeNull();

  const { group: open, groups: lists, myProfile: me } = lucia.state();
  // The link that led nowhere has left the first group open and the busy flag down.
  expect(open).toMatchObject({ isFetching: false, data: { id, status: 'accepted' } });
  expect(open.data.members.map(({ name }) => name)).toContain('Lucía');
  expect(lists.groups).toMatchObject([{ id, image: expect.stringContaining('http') }]);
  expect(me.myGroups).toMatchObject([{ id }]);
});

test('a group is made, changed and deleted; a failure is told and changes nothing', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const body = { name: 'Patinetes', description: '', private: false };
  // Compared by identity, so another error with a similar text wouldn't pass.
  const isTold = () => lucia.state().global.error === errorModals.UNKNOWN;

  await next({ path: '/api/groups/', method: 'POST', status: 500 });
  expect(await lucia.run(group.save(null, body))).toBe(false);
  expect(isTold()).toBe(true);
  // A null id shows that no group was put in place by the failed save.
  expect(lucia.state().group).toMatchObject({ isFetching: false, data: { id: null } });

  expect(await lucia.run(group.save(null, body))).toBeTruthy();
  const { id } = lucia.state().group.data;
  // Discover has to hold the group beforehand, since load refreshes it there when the ids agree.
  lucia.dispatch(discover.setGroupData({ id: Number(id) }));
  await lucia.run(group.save(id, { ...body, name: 'Patinetes y patines' }));
  const listed = { id, name: 'Patinetes y patines', isMine: true };
  expect(lucia.state().discover.group.group).toMatchObject(listed);
  // The array must match in length too, so the edit has replaced the row and not added a second
  // one.
  expect(lucia.state().groups.groups).toMatchObject([listed]);

  // Without this, the error of the failed save would still be there and isTold would prove nothing
  // about the deletion.
  lucia.dispatch(global.cleanError());
  await next({ path: '/api/groups/*', method: 'DELETE', status: 403 });
  expect(await lucia.run(group.deleteGroup(id ?? 0))).toBe(false);
  expect(isTold()).toBe(true);
  expect(lucia.state().groups.groups).toMatchObject([listed]);
  // The refusal was for one request, so the same deletion now goes through.
  expect(await lucia.run(group.deleteGroup(id ?? 0))).toBe(true);
  expect(lucia.state().groups.groups).toEqual([]);
});

test('a group that is saved after its page was left takes the place of no other', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(groups.fetchMyGroups());
  const id = lucia.state().groups.groups[0]?.id ?? 0;
  await next({ path: '/api/groups/', method: 'POST', delay: 50 });
  // Left running while the page changes and another group opens, so its answer comes last.
  const late = lucia.run(group.save(null, { name: 'Patines', description: '', private: true }));
  lucia.dispatch(navigate('Members'));
  await lucia.run(group.get(id));
  expect(await late).toBeTruthy();
  // The saved group is shown through follow, not dispatch, and so doesn't replace the one opened
  // since.
  expect(lucia.state().group.data.id).toBe(id);
  // The lists are updated all the same, with the new group at the end.
  expect(lucia.state().groups.groups.at(-1)).toMatchObject({ name: 'Patines' });
});

test('an invitation and its revocation show at once, until they are refused', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(groups.fetchMyGroups());
  const { id: groupId } = lucia.state().groups.groups.find(({ isMine }) => isMine) ?? { id: 0 };
  await lucia.run(group.get(groupId));
  const members = () => lucia.state().group.data.members.map(({ id }) => id);
  const before = members();

  // Two refusals, one for the invitation and one for the removal.
  await next({ path: '/api/groups/*/users/*', status: 403, times: 2 });
  const newUser = { id: 9999, name: 'Zoe', avatar: '', status: 'invited' } as const;
  // Not awaited, so that the members can be read while the answer is still out: 9999 is there at
  // first and gone after the refusal.
  const invited = lucia.run(group.addUser(groupId, newUser));
  expect(members()).toEqual([...before, 9999]);
  expect(await invited).toBe(false);
  expect(members()).toEqual(before);
  // Somebody other than Lucía herself.
  const other = before.find((id) => id !== lucia.state().auth.user?.id) ?? 0;
  const removed = lucia.run(group.kickOutUser(groupId, other));
  expect(members()).not.toContain(other);
  expect(await removed).toBe(false);
  expect(members()).toContain(other);
  expect(lucia.state().group.isFetching).toBe(false);

  // The group is loaded while the answer is on its way.
  await lucia.run(group.get(groupId));
  await next({ path: '/api/groups/*/users/*', delay: 50 });
  lucia.dispatch(group.kickOutUser(groupId, other));
  await lucia.run(group.get(groupId));
  expect(members()).not.toContain(other);
});
