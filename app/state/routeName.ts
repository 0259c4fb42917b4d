import { defineSlice } from '../core/kit/slice';
import type { Route } from '../core/route';

/** The screen that shows, and the one before it. */
const initialState = {
  routeName: '',
  key: '',
  prev: null as Route | null,
  routeParams: null as object | null,
  /** How often the member has come to the feeds of the neighbourhood. */
  feedVisits: 0,
};

const slice = defineSlice('ROUTE_NAME_', initialState, ({ on, put, optional }) => ({
  set: put('routeName'),
  setKey: put('key'),
  setPrev: put('prev'),
  setRouteParams: optional('routeParams'),
  countFeedVisit: on((state) => ({ ...state, feedVisits: state.feedVisits + 1 })),
  // Nothing sends this one yet.
  clean: on(() => initialState),
}));
export const { types: RouteNameTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
