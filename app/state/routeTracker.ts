import type { Middleware } from '@reduxjs/toolkit';
import { NavigatorTypes } from '../core/navigator/navigator';
import { getCurrentRoute } from '../core/route';
import discover from './discover';
import products from './products';
import type { RootState } from './root';
import routeName from './routeName';
import wishes from './wishes';

const { NAVIGATE, PUSH, REPLACE, RESET, BACK, POP, JUMP } = NavigatorTypes;
const steps = new Set([NAVIGATE, PUSH, REPLACE, RESET, BACK, POP, JUMP]);

/** A nearby feed is kept only while the member looks at one of its items or at the map. */
const feeds: Record<string, { item: string; clean: () => { type: string }[] }> = {
  DiscoverProducts: {
    item: 'Product',
    clean: () => [products.clean(), discover.cleanDiscoverProducts()],
  },
  DiscoverWishes: {
    item: 'Wish',
    clean: () => [wishes.clean(), discover.cleanDiscoverWishes()],
  },
};

/** Whether a screen is part of the visit to a feed. */
const isPartOf = (feed: string, routeName: string) =>
  routeName === 'FinderMap' || routeName === feeds[feed]?.item;
/** It goes on when the member comes back from there, or from the other feed beside it. */
const beginsVisit = (before: string, after: string) =>
  after in feeds && !(before in feeds) && !isPartOf(after, before);

/** Tells the store which screen shows, for whom the navigator's tree says too much. */
export const routeTracker: Middleware<object, RootState> =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    if (!steps.has((action as { type: string }).type)) return next(action);
    const before = getCurrentRoute(getState().navigator);
    const result = next(action);
    const after = getCurrentRoute(getState().navigator);
    if (!before || !after) return result;

    if (!isPartOf(before.routeName, after.routeName)) {
      feeds[before.routeName]?.clean().forEach(dispatch);
    }
    if (beginsVisit(before.routeName, after.routeName)) dispatch(routeName.countFeedVisit());
    if (after.routeName !== before.routeName) {
      dispatch(routeName.set(after.routeName));
      dispatch(routeName.setRouteParams(after.params ?? null));
      dispatch(routeName.setPrev(before));
    }
    dispatch(routeName.setKey(after.key));
    return result;
  };
