/*
 * Walks through screens in a store made of the real reducers and the tracker, then compares the
 * number of feed visits counted.
 */
import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { navigate, reducer as navigator } from '../core/navigator/navigator';
import type { RouteName } from '../core/navigator/tree';
import { reducers } from './root';
import { routeTracker } from './routeTracker';

// In the first row Product belongs to the visit already begun, so coming back adds nothing. Wish
// isn't part of a visit to DiscoverProducts, so the fourth row counts a second one.
test.each<[visits: number, ...RouteName[]]>([
  [1, 'Product', 'DiscoverProducts'],
  [1, 'FinderMap', 'DiscoverProducts'],
  [1, 'DiscoverWishes', 'Wish', 'DiscoverWishes', 'DiscoverProducts'],
  [2, 'Wish', 'DiscoverProducts'],
  [2, 'HomeIndex', 'DiscoverWishes', 'DiscoverProducts'],
])('%i visits to the feeds, where from the first one the member goes to %s', (visits, ...names) => {
  const store = configureStore({
    reducer: combineReducers({ ...reducers, navigator }),
    // This takes the place of the default middleware, so the tracker runs alone.
    middleware: () => new Tuple(routeTracker),
  });
  // The step from HomeIndex to DiscoverProducts makes the first visit of each walk.
  for (const name of ['HomeIndex', 'DiscoverProducts', ...names]) {
    store.dispatch(navigate(name as 'HomeIndex'));
  }
  expect(store.getState().routeName.feedVisits).toBe(visits);
});
