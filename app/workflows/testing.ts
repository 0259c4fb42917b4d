import {
  configureStore,
  type Dispatch,
  type Middleware,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { createBackend } from '../../backend/createBackend';
import { password } from '../../backend/sample/members';
import { config } from '../core/config';
import { type Binding, createRunner, run } from '../core/kit/runner';
import { reducer as navigator } from '../core/navigator/navigator';
import type { AccessGrant, Address, UserProfile } from '../core/records';
import { type Api, api } from '../core/rest/api';
import { type Client, createClient } from '../core/rest/client';
import { through } from '../core/rest/endpoint';
import { getCurrentRoute } from '../core/route';
import address from '../state/address';
import auth from '../state/auth';
import myProfile from '../state/myProfile';
import { type RootState, reducers } from '../state/root';
import { normalize } from '../state/shared/normalizers';

type Worker = Binding<RootState, Api>;

/** Workers pause for the member's eye only. */
const withoutDelays = ({ worker, ...binding }: Worker): Worker => ({
  ...binding,
  worker: (steps, action) => worker({ ...steps, delay: () => steps.delay(0) }, action),
});

/** The same calls, signed with the token of another client. */
function callsOf(client: Client): Api {
  const callsThrough = (group: object) =>
    Object.fromEntries(
      Object.entries(group).map(([name, call]) => [
        name,
        (...args: unknown[]) => through(client, () => call(...args)),
      ]),
    );
  const groups = Object.entries(api).map(([name, group]) => [name, callsThrough(group)]);
  return { ...Object.fromEntries(groups), client };
}

/**
 * The application without its screens, run by the given workers against a back-end of its own that
 * starts afresh for each test:
 *
 *     const { signIn, next } = withWorkers(productWorkers);
 *     const lucia = await signIn('lucia@yorbel.test');
 *     await next({ path: '/api/product/search', status: 500 });
 *     expect(await lucia.run(products.get())).toBe(false);
 *     expect(lucia.state().products.isFetching).toBe(false);
 */
export function withWorkers(...workers: Worker[][]) {
  const backend = createBackend();
  const faults: unknown[] = [];
  let phones = 0;

  // A test may put something in the place of the global one.
  const { fetch } = globalThis;
  const tell = (what: string, body: object = {}) =>
    fetch(`${backend.url}/_test/${what}`, { method: 'POST', body: JSON.stringify(body) });

  beforeAll(async () => {
    config.api.url = await backend.listen();
    config.status.url = `${backend.url}/status-server`;
  });
  beforeEach(async () => {
    localStorage.clear();
    await tell('reset');
  });
  afterEach(async () => {
    // What escapes a worker is a fault of its own, whatever the test looks at.
    expect(faults.splice(0)).toEqual([]);
    expect({ neverAsked: await (await tell('unused')).json() }).toEqual({ neverAsked: [] });
  });
  afterAll(() => backend.close());

  /**
   * A phone on which nobody has signed in, unless it starts with the state and token of another. As a
   * new process it also has workers of its own, which remember nothing.
   */
  async function startPhone(
    state: Partial<RootState> = {},
    tokenKey = `phone ${++phones}`,
    ownWorkers = workers,
  ) {
    const bindings = ownWorkers.flat().map(withoutDelays);
    const client = createClient(tokenKey);
    const ownApi = callsOf(client);
    const actions: UnknownAction[] = [];
    const underWay = new Set<Promise<unknown>>();

    const follow = () => (dispatch: Dispatch) => (action: UnknownAction) => {
      actions.push(action);
      const end = run(dispatch, action);
      underWay.add(end);
      end.finally(() => underWay.delete(end));
      return action;
    };
    const store = configureStore({
      reducer: { ...reducers, navigator },
      preloadedState: state as RootState,
      middleware: (usual) =>
        usual({ thunk: false, immutableCheck: false, serializableCheck: false }).concat([
          follow as Middleware,
          createRunner(ownApi, bindings, {
            report: (fault) => faults.push(fault),
            placeOf: ({ navigator }: RootState) => getCurrentRoute(navigator),
          }),
        ]),
    });
    await client.connect(store, () => store.dispatch(auth.logout()));

    return {
      api: ownApi,
      tokenKey,
      state: () => store.getState(),
      dispatch: (action: UnknownAction) => store.dispatch(action),
      /** Gives the worker's result once everything that it has set going has ended as well. */
      async run(command: UnknownAction) {
        const result = await run(store.dispatch, command);
        while (underWay.size) await Promise.all(underWay);
        return result;
      },
      /** The actions dispatched so far, all or those of one creator: `sent(navigate)`. */
      sent: (creator?: { type: string }) =>
        actions.filter(({ type }) => !creator || type === creator.type),
    };
  }

  /** A phone on which a member of the neighbourhood is signed in. */
  async function signIn(email: string) {
    const phone = await startPhone();
    const { client, auth: grants, profile, address: addresses } = phone.api;
    const { data: grant } = await grants.login({
      grant_type: 'password',
      username: email,
      password,
      client_id: config.api.clientId,
      client_secret: config.api.clientSecret,
    });
    await client.setAuthorization((grant as AccessGrant).access_token);
    const [member, places] = await Promise.all([profile.getMyUser(), addresses.list()]);
    const { ids, byId } = normalize(places.data as Required<Address>[]);
    phone.dispatch(auth.setUser(member.data as UserProfile));
    phone.dispatch(myProfile.set(member.data as UserProfile));
    phone.dispatch(address.set(ids, byId));
    phone.dispatch(address.setMainAddress(ids[0] ?? null));
    return phone;
  }

  /**
   * What the back-end answers to the next call that fits: another status (0 closes the connection)
   * or body, or the true answer later (`delay`, in milliseconds). With `isDone` the back-end does what
   * it is asked for, and only its answer gets lost. `*` stands for a part of the path.
   */
  const next = (answer: {
    path: string;
    method?: string;
    status?: number;
    body?: unknown;
    isDone?: boolean;
    delay?: number;
    times?: number;
  }) => tell('next', answer);

  return { startPhone, signIn, next, tell };
}
export type Phone = Awaited<ReturnType<ReturnType<typeof withWorkers>['startPhone']>>;
