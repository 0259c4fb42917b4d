import { combineReducers, configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import { analytics } from './core/analytics/analytics';
import { setSession } from './core/analytics/session';
import { config } from './core/config';
import { createRunner } from './core/kit/runner';
import { reducer as navigator } from './core/navigator/navigator';
import { type Persisted, restorable, restore } from './core/persistence';
import { api } from './core/rest/api';
import { getCurrentRoute } from './core/route';
import system from './core/system';
import auth from './state/auth';
import { type RootState, reducers } from './state/root';
import { routeTracker } from './state/routeTracker';
import { bindings } from './workflows/bindings';

/**
 * What survives a restart. Timers, dialogs with what they set going, tokens and half-typed profiles
 * with their passwords never do.
 */
const persisted: Persisted<RootState> = {
  address: [],
  auth: ['token', 'providerData'],
  myProfile: ['editProfile'],
  requests: [],
  chat: [],
  global: ['intervals', 'loading', 'loadingOpacity', 'info', 'success', 'error', 'modalRequest'],
  wizard: [],
};

const placeOf = ({ navigator }: RootState) => getCurrentRoute(navigator);
const report = (fault: unknown) => {
  const message = fault instanceof Error ? fault.message : String(fault);
  analytics.crashlytics.captureCrashMessage(`WORKERS ${message}`);
};

/** The whole application but its screens. It starts once the stored slices are back. */
export function startStore() {
  const store = configureStore({
    reducer: restorable(combineReducers({ ...reducers, navigator })),
    devTools: false,
    middleware: () =>
      new Tuple<Middleware[]>(
        routeTracker,
        createRunner(api, bindings, { report, placeOf }) as Middleware,
      ),
  });
  setSession({
    getMember: () => store.getState().auth.user,
    cleanStore: () => store.dispatch(system.cleanStore()),
  });
  api.client.connect(store, () => store.dispatch(auth.logout()));

  const { active, ...settings } = config.persistence;
  const restored = active ? restore(store, persisted, settings) : Promise.resolve(false);
  restored.then((isNew) => {
    // An iPhone keeps the token of an application that was deleted, for the next one.
    if (isNew) api.client.removeAuthorization();
    store.dispatch(system.startup());
  });
  return store;
}
