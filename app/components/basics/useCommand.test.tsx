import { combineReducers, configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import global from '../../core/global';
import { createRunner } from '../../core/kit/runner';
import { errorModals } from '../../state/dialogs/errors';
import { reducers } from '../../state/root';
import { useCommand } from './useCommand';

test('a failure is told although a question is open, but not over what the worker says itself', async () => {
  const report = (error: unknown) => {
    throw error;
  };
  const runner = createRunner({}, [{ type: 'FAIL', worker: () => false }], { report });
  const store = configureStore({
    reducer: combineReducers(reducers),
    middleware: () => new Tuple(runner as Middleware),
  });
  const { result } = renderHook(() => useCommand({ tells: true }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  const fail = () => act(async () => void (await result.current[0]({ type: 'FAIL' })));

  store.dispatch(global.modalRequest({ text: '¿Seguro?' }));
  await fail();
  expect(store.getState().global.error).toBe(errorModals.UNKNOWN);
  store.dispatch(global.error(errorModals.REQUEST_ENDED));
  await fail();
  expect(store.getState().global.error).toBe(errorModals.REQUEST_ENDED);
});
