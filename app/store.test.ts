import { createBackend } from '../backend/createBackend';
import { password } from '../backend/sample/members';
import { config } from './core/config';
import { run } from './core/kit/runner';
import { api } from './core/rest/api';
import { getCurrentRoute } from './core/route';
import auth from './state/auth';
import myProfile from './state/myProfile';
import { startStore } from './store';

const backend = createBackend();
beforeAll(async () => {
  config.api.url = await backend.listen();
  config.status.url = `${backend.url}/status-server`;
});
afterAll(() => backend.close());
beforeEach(() => localStorage.clear());

/** Starts the application as after a launch, and waits until the shell would show its screens. */
async function start() {
  const store = startStore();
  while (!store.getState().system.isRehydrated) await new Promise((next) => setTimeout(next, 5));
  return store;
}
type Store = Awaited<ReturnType<typeof start>>;
const routeOf = (store: Store) => getCurrentRoute(store.getState().navigator)?.routeName;
const stored = (key: string) => JSON.parse(localStorage.getItem(`yorbel:${key}`) ?? '{}');

async function signIn(store: Store) {
  await run(store.dispatch, auth.login('password', { email: 'lucia@yorbel.test', password }));
  return store;
}

test('a first start leads to the onboarding, and a later one takes the member home', async () => {
  const first = await start();
  expect(routeOf(first)).toBe('PreWelcome');
  await signIn(first);
  const later = await start();
  expect(later.getState().auth.user?.name).toBe('Lucía');
  expect(routeOf(later)).toBe('HomeIndex');
});

test('no secret and nothing that was under way is stored', async () => {
  const store = await signIn(await start());
  store.dispatch(myProfile.setSending());
  await null;
  expect(stored('myProfile')).toHaveProperty('profile.name', 'Lucía');
  for (const name of ['isSending', 'isFetching', 'editProfile']) {
    expect(stored('myProfile')).not.toHaveProperty(name);
  }
  expect(store.getState().auth.token).toBeTruthy();
  expect(stored('auth')).not.toHaveProperty('token');
  expect(stored('auth')).not.toHaveProperty('providerData');
  expect(stored('global')).not.toHaveProperty('intervals');
});

test('the token of an application that was deleted signs no call of the next one', async () => {
  const { token } = (await signIn(await start())).getState().auth;
  expect(localStorage.getItem('secret:AUTH_TOKEN')).toBe(token?.access_token);
  // An iPhone deletes everything but its secrets.
  localStorage.clear();
  localStorage.setItem('secret:AUTH_TOKEN', String(token?.access_token));
  await start();
  expect(localStorage.getItem('secret:AUTH_TOKEN')).toBeNull();
  expect((await api.profile.getMyUser()).status).toBe(401);
});

test('what another version has stored is dropped', async () => {
  await signIn(await start());
  localStorage.setItem('reducerVersion', '1.0.0');
  expect((await start()).getState().auth.user).toBeNull();
  expect(localStorage.getItem('reducerVersion')).toBe('1.1.0');
});
