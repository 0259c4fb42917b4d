import { defineSlice } from '../kit/slice';
import type { NavigatorState } from '../route';
import type { RouteParams } from './params';
import {
  below,
  byKey,
  setParams as merge,
  type Opening,
  oneBack,
  open,
  start,
  turn,
} from './router';
import { type RouteName, tree } from './tree';

let made = 0;
const opening = (routeName: string, params?: object): Opening => ({
  id: ++made,
  routeName,
  params,
});
const by = (way: Parameters<typeof open>[3]) => (state: NavigatorState, to: Opening) =>
  open(tree, state, to, way) ?? state;

/** Every step through the application: where the member is, is in the store. */
const slice = defineSlice('NAVIGATOR_', start(tree, 0), ({ on }) => ({
  /** Shows a route wherever it sits in the tree; one that is open already is gone back to. */
  navigate: on(opening, by('navigate')),
  /** Adds an entry to the stack, even when the route is already there. */
  push: on(opening, by('push')),
  /** Puts an entry in the place of the top one. */
  replace: on(opening, by('replace')),
  /** Fills the stack anew: `reset(navigate('MainTab'), navigate('Chat', { chatId: 1 }))`. */
  reset: on(
    (first: Opening, ...above: Opening[]) => ({ first, above }),
    (state, { first, above }) => above.reduce(by('push'), by('reset')(state, first)),
  ),
  /** One step back from the screen that shows, or from the entry with the key given. */
  back: on(
    (from?: string) => ({ from }),
    (state, { from }) => turn(tree, state, oneBack, from) ?? state,
  ),
  /** Closes entries of the innermost stack in view, but never the last. */
  pop: on(
    (count = 1) => ({ count }),
    (state, { count }) => turn(tree, state, below(count)) ?? state,
  ),
  /** Shows a tab. */
  jump: on(
    (key: string) => ({ key }),
    (state, { key }) => turn(tree, state, byKey(key)) ?? state,
  ),
  /** Merges params into an entry. */
  setParams: on(
    (key: string, params: object) => ({ key, params }),
    (state, { key, params }) => merge(state, key, params) ?? state,
  ),
}));

/** Opens a route; the compiler knows which params it takes. */
type Open = (<Name extends RouteName>(
  routeName: Name,
  ...params: undefined extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]]
) => Opening & { type: string }) & { type: string };

type Creators = Omit<typeof slice.creators, 'navigate' | 'push' | 'replace'> &
  Record<'navigate' | 'push' | 'replace', Open>;

export const { navigate, push, replace, reset, back, pop, jump, setParams } =
  slice.creators as Creators;
export const { types: NavigatorTypes, reducer, initialState } = slice;
