import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { binder, createRunner, run } from './runner';
import { defineSlice } from './slice';

const api = {
  get: (id: number, ms: number) =>
    new Promise<string>((resolve) => setTimeout(resolve, ms, `answer ${id}`)),
};
const { creators, reducer } = defineSlice('LOG_', [] as string[], ({ on, command }) => ({
  tell: on(
    (text: string) => ({ text }),
    (log, { text }) => [...log, text],
  ),
  load: command((id: number, ms: number) => ({ id, ms })),
  buy: command((id: number) => ({ id })),
  cover: command((ms?: number) => ({ ms })),
  fail: command(),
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
  },
  ['buy'],
);

function createStore() {
  const reported: unknown[] = [];
  const store = configureStore({
    reducer,
    middleware: () => [createRunner(api, workers, (error) => reported.push(error))] as never,
  });
  return { reported, store, start: (command: UnknownAction) => run(store.dispatch, command) };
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
  expect(ends).toEqual([false, true, undefined, false, undefined]);
  expect(store.getState()).toEqual(['answer 2', 'bought 1', 'bought 2']);
  expect(reported).toHaveLength(1);
});

test('what a worker has switched on goes off once, at the latest before a newer one starts', async () => {
  const { store, start } = createStore();
  await Promise.all([start(creators.cover(5)), start(creators.cover())]);
  expect(store.getState()).toEqual(['on', 'off']);
  await Promise.all([start(creators.cover(5)), start(creators.cover(1))]);
  expect(store.getState()).toEqual(['on', 'off', 'on', 'off', 'on', 'off']);
});
