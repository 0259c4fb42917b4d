import { FLAG_STATUS } from '../core/global';
import { navigate } from '../core/navigator/navigator';
import type { Id } from '../core/records';
import friends from '../state/friends';
import friendsRequests from '../state/friendsRequests';
import friendsSuggestions from '../state/friendsSuggestions';
import myProfile from '../state/myProfile';
import profile from '../state/profile';
import { friendsWorkers } from './friends';
import { friendsRequestsWorkers } from './friendsRequests';
import { friendsSuggestionsWorkers } from './friendsSuggestions';
import { profileWorkers } from './profile';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(
  friendsWorkers,
  friendsRequestsWorkers,
  friendsSuggestionsWorkers,
  profileWorkers,
);
const openAsLucia = async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const statusOf = (id: Id) => lucia.state().profile.byId[id]?.friendshipStatus;
  return { lucia, statusOf };
};

test('whoever is removed leaves the list that the profile was opened from', async () => {
  const { lucia, statusOf } = await openAsLucia();
  await lucia.run(friends.get('list'));
  const list = () => lucia.state().friends.instances.list?.ids ?? [];
  const [first = 0, second = 0, third = 0] = list();
  await lucia.run(profile.get(first));
  expect(statusOf(first)).toBe('accepted');

  await next({ path: '/api/user/friend/remove', status: 500 });
  expect(await lucia.run(friends.unfollow('list', first))).toBe(false);
  expect(list()).toContain(first);
  expect(statusOf(first)).toBe('accepted');

  await Promise.all([first, second].map((id) => lucia.run(friends.unfollow('list', id))));
  expect(list()[0]).toBe(third);
  expect(statusOf(first)).toBeNull();

  await lucia.run(profile.get(third));
  await lucia.run(friends.unfollow('', third));
  expect(statusOf(third)).toBe('accepted');
});

test('each list gets its own pages, also when another one is opened meanwhile', async () => {
  const { lucia } = await openAsLucia();
  const me = lucia.state().auth.user?.id;
  const idsOf = (key: string) => lucia.state().friends.instances[key]?.ids ?? [];
  await lucia.run(friends.get('mine'));
  const [friend = 0] = idsOf('mine');
  await next({ path: '/api/user/friend/list', delay: 50 });
  const pages = [friends.loadMore('mine'), friends.get('theirs', friend)];
  expect(await Promise.all(pages.map(lucia.run))).toEqual([true, true]);
  expect(idsOf('mine').length).toBeGreaterThan(10);
  expect(idsOf('mine')).not.toContain(me);
  expect(idsOf('theirs')).toContain(me);
  expect(idsOf('theirs')).not.toContain(friend);
});

test('several friend requests answered at once all count, failed answers leave theirs', async () => {
  const { lucia, statusOf } = await openAsLucia();
  await lucia.run(friendsRequests.get());
  const list = () => lucia.state().friendsRequests;
  const [first = 0, second = 0] = list().ids;
  expect(list().byId[first]).toMatchObject({ reason: expect.any(String), isFriend: false });
  await lucia.run(profile.get(first));

  await next({ path: '/api/friendships/*', status: 500 });
  expect(await lucia.run(friendsRequests.blockRequest(second))).toBe(false);
  expect(list().ids).toEqual([first, second]);

  await Promise.all(
    [friendsRequests.acceptRequest(first), friendsRequests.rejectRequest(second)].map(lucia.run),
  );
  expect(list()).toMatchObject({ ids: [first], isFetching: false });
  expect(list().byId[first]).toMatchObject({ isFriend: true, friendshipStatus: 'requested' });
  expect(statusOf(first)).toBe('accepted');
  expect(lucia.sent(myProfile.get)).toHaveLength(2);
});

test('a friend request that was taken back meanwhile shows as gone', async () => {
  const { lucia, statusOf } = await openAsLucia();
  await lucia.run(friendsRequests.get());
  const [id = 0] = lucia.state().friendsRequests.ids;
  await lucia.run(profile.get(id));
  const nadia = await signIn('nadia@yorbel.test');
  await nadia.api.friends.remove(lucia.state().auth.user?.id ?? 0);
  expect(await lucia.run(friendsRequests.acceptRequest(id))).toBe(false);
  expect(statusOf(id)).toBeNull();
});

test('members and friends are looked for, and a request that fails leaves no mark', async () => {
  const { lucia } = await openAsLucia();
  const list = () => lucia.state().friendsSuggestions;
  const names = () => list().ids.map((id) => list().byId[id]?.name);
  await lucia.run(friendsSuggestions.get());
  expect(names()).not.toContain('Marcos');
  lucia.dispatch(friendsSuggestions.updateText('marc'));
  await lucia.run(friendsSuggestions.search('getFriends'));
  expect(names()).toEqual(['Marcos']);
  await next({ path: '/api/user/*/friend-list', delay: 50 });
  const late = lucia.run(friendsSuggestions.search('getFriends'));
  await lucia.run(friendsSuggestions.cleanSearch({ behaviour: 'addFriends' }));
  expect(list().text).toBe('');
  await late;
  expect(names()).not.toContain('Marcos');

  const [id = 0] = list().ids;
  const status = () => list().byId[id]?.friendshipStatus;
  await next({ path: '/api/user/friend/add', status: 500 });
  const refused = lucia.run(friendsSuggestions.follow(id));
  expect(status()).toBe('requested');
  expect(await refused).toBe(false);
  expect(status()).toBeNull();
  expect(await lucia.run(friendsSuggestions.follow(id))).toBe(true);
  expect(status()).toBe('requested');
});

test('friends from Facebook show once it is linked; turning back leaves no trace', async () => {
  const { lucia } = await openAsLucia();
  const invite = () => lucia.run(friendsSuggestions.inviteFacebook());
  expect(await invite()).toBe(false);
  expect(lucia.state().global.flag).toEqual({});

  globalThis.prompt = () => 'lucia@facebook.test';
  expect(await invite()).toBe(true);
  expect(lucia.sent(myProfile.addSocialNetwork)).toMatchObject([{ provider: 'facebook' }]);
  expect(lucia.state().global.flag[FLAG_STATUS.FACEBOOK_FRIENDS]).toBe(true);

  const me = lucia.state().myProfile.profile;
  if (me) lucia.dispatch(myProfile.set({ ...me, networks: ['facebook'] }));
  await invite();
  expect(lucia.sent(navigate)).toMatchObject([{ routeName: 'FriendsFacebook' }]);
});
