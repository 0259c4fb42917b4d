import { defineSlice } from '../kit/slice';
import type { NavigatorState } from '../route';
import type { RouteParams } from './params';
import {
  below,
  byKey,
  leave,
  setParams as merge,
  type Opening,
  oneBack,
  open,
  start,
  turn,
} from './router';
import { type RouteName, tree } from './tree';

/** The state counts what was opened, so that an action can be sent again, as those of dialogs are. */
interface State extends NavigatorState {
  opened?: number;
}
const initial: State = start(tree, 0);

type Named = Omit<Opening, 'id'>;
const opening = (routeName: string, params?: object): Named => ({ routeName, params });
const change = (state: State, next?: State): State => (next ? { ...state, ...next } : state);
const by =
  (way: Parameters<typeof open>[3]) =>
  (state: State, to: Named): State => {
    const id = (state.opened ?? 0) + 1;
    const next = open(tree, state, { ...to, id }, way);
    return change(state, next && { ...next, opened: id });
  };

/** Every step through the application: where the member is, is in the store. */
const slice = defineSlice('NAVIGATOR_', initial, ({ on }) => ({
  /** Shows a route wherever it sits in the tree; one that is open already is gone back to. */
  navigate: on(opening, by('navigate')),
  /** Adds an entry to the stack, even when the route is already there. */
  push: on(opening, by('push')),
  /** Puts an entry in the place of the top one. */
  replace: on(opening, by('replace')),
  /** Fills the stack anew: `reset(navigate('MainTab'), navigate('Chat', { chatId: 1 }))`. */
  reset: on(
    (first: Named, ...above: Named[]) => ({ first, above }),
    (state, { first, above }) => above.reduce(by('push'), by('reset')(state, first)),
  ),
  /** One step back from the screen that shows, or from the entry with the key given. */
  back: on(
    (from?: string) => ({ from }),
    (state, { from }) =>
      change(state, from ? leave(tree, state, from) : turn(tree, state, oneBack)),
  ),
  /** Closes entries of the innermost stack in view, but never the last. */
  pop: on(
    (count = 1) => ({ count }),
    (state, { count }) => change(state, turn(tree, state, below(count))),
  ),
  /** Shows a tab. */
  jump: on(
    (key: string) => ({ key }),
    (state, { key }) => change(state, turn(tree, state, byKey(key))),
  ),
  /** Merges params into an entry. */
  setParams: on(
    (key: string, params: object) => ({ key, params }),
    (state, { key, params }) => change(state, merge(state, key, params)),
  ),
}));

/** Opens a route; the compiler knows which params it takes. */
type Open = (<Name extends RouteName>(
  routeName: Name,
  ...params: undefined extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]]
) => Named & { type: string }) & { type: string };

type Creators = Omit<typeof slice.creators, 'navigate' | 'push' | 'replace'> &
  Record<'navigate' | 'push' | 'replace', Open>;

export const { navigate, push, replace, reset, back, pop, jump, setParams } =
  slice.creators as Creators;
export const { types: NavigatorTypes, reducer, initialState } = slice;

/** Whether there is a step back from an entry. */
export const canLeave = (state: NavigatorState, key: string) => reducer(state, back(key)) !== state;
