import { defineSlice } from '../core/kit/slice';
import type { Route } from '../core/route';

/** The screen that shows, and the one before it. */
const initialState = {
  routeName: '',
  key: '',
  prev: null as Route | null,
  routeParams: null as object | null,
};

const slice = defineSlice('ROUTE_NAME_', initialState, ({ on, put, optional }) => ({
  set: put('routeName'),
  setKey: put('key'),
  setPrev: put('prev'),
  setRouteParams: optional('routeParams'),
  // Nothing sends this one yet.
  clean: on(() => initialState),
}));
export const { types: RouteNameTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
