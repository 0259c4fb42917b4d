import searchFriends from '../state/searchFriends';
import { searchFriendsWorkers } from './searchFriends';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(searchFriendsWorkers);

test('a friend of a friend is asked once the back-end has taken the request', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(searchFriends.get());
  const { ids, search } = lucia.state().searchFriends;
  expect(search.total).toBe(ids.length);

  await lucia.run(searchFriends.get(ids[0]));
  const strangers = Object.values(lucia.state().searchFriends.byId).filter(
    ({ friendshipStatus, name }) => friendshipStatus === null && name !== 'Lucía',
  );
  const id = strangers[0]?.id ?? 0;
  const status = () => lucia.state().searchFriends.byId[id]?.friendshipStatus;
  await next({ path: '/api/user/friend/add', status: 500 });
  expect(await lucia.run(searchFriends.follow(id))).toBe(false);
  expect(status()).toBe(null);
  expect(await lucia.run(searchFriends.follow(id))).toBe(true);
  expect(status()).toBe('requested');
});
