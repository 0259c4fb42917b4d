import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { binder, createRunner, run } from './runner';
import { defineSlice } from './slice';

const api = {
  get: (id: number, ms: number) =>
    new Promise<string>((resolve) => setTimeout(resolve, ms, `answer ${id}`)),
};
const { creators, reducer } = defineSlice('LOG_', [] as string[], ({ on, command, asking }) => ({
  tell: on(
    (text: string) => ({ text }),
    (log, { text }) => [...log, text],
  ),
  load: command((id: number, ms: number) => ({ id, ms })),
  buy: command((id: number) => ({ id })),
  give: command((id: number) => ({ id })),
  signOut: command(),
  cover: command((ms?: number) => ({ ms })),
  fail: command(),
  count: asking<number>(),
  read: asking<string>()((id: number) => ({ id })),
}));
const workers = binder<string[], typeof api>()(
  creators,
  {
    async load({ api, dispatch, wait }, { id, ms }) {
      dispatch(creators.tell(await wait(api.get(id, ms))));
      return true;
    },
    async buy({ dispatch, delay }, { id }) {
      await delay(5);
      dispatch(creators.tell(`bought ${id}`));
    },
    async cover({ api, during, wait }, { ms }) {
      if (!ms) return;
      await during(creators.tell('on'), creators.tell('off'), () => wait(api.get(1, ms)));
    },
    fail() {
      throw new Error('broken');
    },
    async give({ dispatch, delay, follow }, { id }) {
      await delay(5);
      dispatch(creators.tell(`gave ${id}`));
      follow(creators.tell('thanked'));
    },
    signOut: ({ endOthers }) => endOthers(),
    count: async ({ getState }) => getState().length,
    read: async ({ api, wait }, { id }) => id > 0 && wait(api.get(id, 1)),
  },
  { queued: ['buy'], once: ['give'] },
);

function createStore() {
  const reported: unknown[] = [];
  const report = (error: unknown) => reported.push(error);
  const place = { key: 'here', routeName: 'Product' };
  const store = configureStore({
    reducer,
    middleware: () =>
      [createRunner(api, workers, { report, placeOf: () => ({ ...place }) })] as never,
  });
  const start = <Command extends UnknownAction>(command: Command) => run(store.dispatch, command);
  return { reported, place, store, start };
}

test('the newest worker of a type wins, queued ones all finish, a broken one stops nobody', async () => {
  const { reported, store, start } = createStore();
  const ends = await Promise.all([
    start(creators.load(1, 30)),
    start(creators.load(2, 1)),
    start(creators.buy(1)),
    start(creators.fail()),
    start(creators.buy(2)),
  ]);
  expect(ends).toEqual([false, true, true, false, true]);
  expect(store.getState()).toEqual(['answer 2', 'bought 1', 'bought 2']);
  expect(reported).toHaveLength(1);
});

test("what must not happen twice doesn't, however often it is asked for meanwhile", async () => {
  const { place, store, start } = createStore();
  const ends = await Promise.all([1, 1, 2].map((id) => start(creators.give(id))));
  expect(ends).toEqual([true, true, true]);
  expect(store.getState()).toEqual(['gave 1', 'thanked', 'gave 2', 'thanked']);

  const third = start(creators.give(1));
  place.key = 'elsewhere';
  await third;
  expect(store.getState().slice(4)).toEqual(['gave 1']);

  // Who asks for it again there is led on from there.
  const fourth = start(creators.give(1));
  place.key = 'further';
  expect(await Promise.all([fourth, start(creators.give(1))])).toEqual([true, true]);
  expect(store.getState().slice(5)).toEqual(['gave 1', 'thanked']);
});

test('signing out ends whatever is under way or waits for its turn', async () => {
  const { store, start } = createStore();
  const ends = [start(creators.buy(1)), start(creators.buy(2)), start(creators.cover(5))];
  ends.push(start(creators.give(1)));
  await start(creators.signOut());
  expect(store.getState()).toEqual(['on', 'off']);
  // The next member does the same.
  const next = start(creators.give(1));
  expect(await Promise.all(ends)).toEqual([false, false, false, false]);
  expect(await next).toBe(true);
  expect(store.getState()).toEqual(['on', 'off', 'gave 1', 'thanked']);
});

test('a command gives what it asks for, or false', async () => {
  const { start } = createStore();
  const count: number | false = await start(creators.count());
  const texts: (string | false)[] = await Promise.all([0, 3].map((id) => start(creators.read(id))));
  expect([count, ...texts]).toEqual([0, false, 'answer 3']);
  // @ts-expect-error: whoever gives something else is told at once
  binder<string[], typeof api>()(creators, { count: async () => 'three' });
});

test('what a worker has switched on goes off once, at the latest before a newer one starts', async () => {
  const { store, start } = createStore();
  await Promise.all([start(creators.cover(5)), start(creators.cover())]);
  expect(store.getState()).toEqual(['on', 'off']);
  await Promise.all([start(creators.cover(5)), start(creators.cover(1))]);
  expect(store.getState()).toEqual(['on', 'off', 'on', 'off', 'on', 'off']);
});
