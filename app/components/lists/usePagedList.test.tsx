import { configureStore, type Middleware, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createRunner } from '../../core/kit/runner';
import { usePagedList } from './usePagedList';

jest.mock('./useNextPage', () => ({ useNextPage: (load: () => void) => load }));

/** What each command has asked for, and how to answer it. */
const asked: { command: UnknownAction; answer: (isDone: boolean) => Promise<void> }[] = [];
const bindings = ['GET', 'MORE'].map((type) => ({
  type,
  worker: (_: unknown, command: UnknownAction) =>
    new Promise((resolve) => {
      asked.push({ command, answer: (isDone) => act(async () => resolve(isDone)) });
    }),
}));
const answer = (isDone: boolean) => asked.shift()?.answer(isDone);

function open(query?: () => string, rows = () => ['Vecinos']) {
  asked.length = 0;
  const report = (error: unknown) => {
    throw error;
  };
  const runner = createRunner({}, bindings, { report }) as Middleware;
  const store = configureStore({ reducer: () => ({}), middleware: () => new Tuple(runner) });
  const { result } = renderHook(
    () =>
      usePagedList({
        rows: rows(),
        noMore: false,
        get: (searchTerm) => ({ type: 'GET', searchTerm }),
        loadMore: (searchTerm) => ({ type: 'MORE', searchTerm }),
        query,
      }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  return result;
}

test('a page that failed waits for the member, and what is under way is not asked for twice', async () => {
  const list = open();
  act(() => void list.current.load('bici'));
  await answer(true);
  act(() => list.current.loadMore());
  act(() => list.current.loadMore());
  expect(asked.map(({ command }) => command)).toEqual([{ type: 'MORE', searchTerm: 'bici' }]);
  await answer(false);
  expect(list.current).toMatchObject({ hasFailed: true, isLoadingMore: false });
  act(() => list.current.loadMore());
  expect(asked).toEqual([]);
  act(() => list.current.retry());
  expect(list.current).toMatchObject({ hasFailed: false, isLoadingMore: true });
});

test('an end that is reached while a page is under way brings the next one afterwards', async () => {
  const list = open();
  act(() => void list.current.load());
  act(() => list.current.loadMore());
  await answer(true);
  expect(asked.map(({ command }) => command.type)).toEqual(['MORE']);
  await answer(true);
  expect(asked).toEqual([]);
});

test('a list that is still empty has no end to be reached', async () => {
  let rows: string[] = [];
  const list = open(undefined, () => rows);
  act(() => void list.current.load());
  act(() => list.current.loadMore());
  rows = ['Vecinos'];
  await answer(true);
  expect(asked).toEqual([]);
});

test('rows show only as the answer to what was asked for last', async () => {
  let search = 'mesa';
  const list = open(() => search);
  act(() => void list.current.load());
  expect(list.current).toMatchObject({ isLoading: true, rows: [] });
  await answer(true);
  expect(list.current.rows).toEqual(['Vecinos']);

  search = 'silla';
  act(() => list.current.loadMore());
  expect(asked).toEqual([]);
  act(() => void list.current.load());
  await answer(false);
  expect(list.current).toMatchObject({ hasFailed: true, isLoading: false, rows: [] });
});
