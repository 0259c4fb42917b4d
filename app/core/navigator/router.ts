import type { NavigatorState, Route } from '../route';

/**
 * One of the navigators that the screens are nested in. A switch shows one branch and forgets the
 * others; a stack puts each screen over the one below; tabs are all open from the start.
 */
export interface Navigator {
  kind: 'switch' | 'stack' | 'bottomTabs' | 'topTabs';
  /** What each route shows: a screen, or another navigator. The first is open at the start. */
  routes: Record<string, 'screen' | Navigator>;
}

/** A route to open. */
export type Opening = {
  routeName: string;
  params?: object;
  /** Goes into the keys of new entries, so it is another one each time. */
  id: number;
};

// What follows answers undefined when there is nothing to change.
type Result = NavigatorState | undefined;

/**
 * Opens a route wherever it sits in the tree. Open navigators are asked first, so that a name known
 * in several places is found near what shows; then comes an open route of that name, which only
 * `navigate` goes back to, and last a new entry.
 */
export function open(
  navigator: Navigator,
  { index, routes }: NavigatorState,
  to: Opening,
  way: 'navigate' | 'push' | 'replace' | 'reset',
): Result {
  const offers = routes.map((route) =>
    inside(navigator, route, (inner, state) => open(inner, state, to, way)),
  );
  const named = routes.find(({ routeName }) => routeName === to.routeName);
  const own = named && way === 'navigate' ? withParams(named, to.params) : undefined;
  if (navigator.kind === 'stack') {
    const kept = { navigate: routes.length, push: routes.length, replace: -1, reset: 0 }[way];
    const shown = offers.findLast(Boolean) ?? own;
    return shown ? turnTo(navigator, routes, shown) : add(navigator, routes.slice(0, kept), to);
  }
  const shown = offers[index] ?? own ?? offers.find(Boolean);
  if (shown || navigator.kind !== 'switch') return turnTo(navigator, routes, shown);
  return add(navigator, [], to);
}

/** Adds an entry for the named route, or for the one whose navigator knows the name. */
function add(navigator: Navigator, below: Route[], to: Opening): Result {
  const entries = fresh(navigator, to.id);
  const named = entries.find(({ routeName }) => routeName === to.routeName);
  if (named) return turnTo(navigator, below, withParams(named, to.params));
  const knows = (entry: Route) =>
    inside(navigator, entry, (inner, state) => open(inner, state, to, 'navigate'));
  return turnTo(navigator, below, entries.map(knows).find(Boolean));
}

/** Chooses which of its open routes a navigator turns to, if to any. */
type Choose = (navigator: Navigator, state: NavigatorState) => Route | undefined;

/** Back from any tab leads to the first one; a group of lists leaves it to what holds the group. */
export const oneBack: Choose = ({ kind }, { index, routes }) => {
  if (kind === 'stack') return routes[index - 1];
  return kind === 'bottomTabs' && index > 0 ? routes[0] : undefined;
};
export const below =
  (count: number): Choose =>
  ({ kind }, { index, routes }) =>
    kind === 'stack' && index > 0 ? routes[Math.max(0, index - count)] : undefined;
export const byKey =
  (key: string): Choose =>
  (_, { routes }) =>
    routes.find((route) => route.key === key);

/**
 * Asks the navigators around the screen that shows to turn to another of their routes: the innermost
 * one that has an answer does.
 */
export function turn(
  navigator: Navigator,
  { index, routes }: NavigatorState,
  choose: Choose,
): Result {
  const around = routes[index];
  const inner = inside(navigator, around, (next, state) => turn(next, state, choose));
  return turnTo(navigator, routes, inner ?? (around && choose(navigator, { index, routes })));
}

/**
 * One step back from the entry with the key `from`. Where others cover it by now, it goes alone: who
 * has opened them stays there.
 */
export function leave(navigator: Navigator, state: NavigatorState, from: string): Result {
  const { index, routes } = state;
  const at = routes.findIndex((route) => holds(route, from));
  const around = routes[at];
  const inner = inside(navigator, around, (next, nested) => leave(next, nested, from));
  if (at === index) return turnTo(navigator, routes, inner ?? oneBack(navigator, state));
  if (inner) return { index, routes: routes.map((route) => (route === around ? inner : route)) };
  if (navigator.kind !== 'stack' || at < 1) return undefined;
  return { index: index - 1, routes: routes.filter((route) => route !== around) };
}

const holds = (route: Route, key: string): boolean =>
  route.key === key || Boolean(route.routes?.some((inner) => holds(inner, key)));

/** Merges params into the entry with the key given. */
export function setParams(state: NavigatorState, key: string, params: object): Result {
  const routes = state.routes.map((route) => {
    if (route.key === key) return withParams(route, params);
    const inner = route.routes && setParams(route as NavigatorState, key, params);
    return inner ? { ...route, ...inner } : route;
  });
  return routes.some((route, i) => route !== state.routes[i]) ? { ...state, routes } : undefined;
}

const withParams = (route: Route, params?: object): Route =>
  params ? { ...route, params: { ...route.params, ...params } } : route;

/** Changes the state of the navigator that a route shows, if it shows one. */
function inside(
  { routes }: Navigator,
  route: Route | undefined,
  change: (navigator: Navigator, state: NavigatorState) => Result,
): Route | undefined {
  if (!route?.routes) return undefined;
  const state = change(routes[route.routeName] as Navigator, route as NavigatorState);
  return state && { ...route, ...state };
}

/** Shows a route, changed or new. On a stack, what lay above it is gone. */
function turnTo(navigator: Navigator, routes: Route[], route?: Route): Result {
  if (!route) return undefined;
  const index = [...routes, route].findIndex(({ key }) => key === route.key);
  const above = hasTabs(navigator) ? routes.slice(index + 1) : [];
  return { index, routes: [...routes.slice(0, index), route, ...above] };
}

const hasTabs = ({ kind }: Navigator) => kind === 'bottomTabs' || kind === 'topTabs';

/** The state of a navigator that has just opened. */
export function start(navigator: Navigator, id: number): NavigatorState {
  const routes = fresh(navigator, id);
  return { index: 0, routes: hasTabs(navigator) ? routes : routes.slice(0, 1) };
}

/** A new entry for each route. */
const fresh = ({ routes }: Navigator, id: number): Route[] =>
  Object.entries(routes).map(([routeName, shown]) => ({
    key: `${routeName}-${id}`,
    routeName,
    ...(shown !== 'screen' && start(shown, id)),
  }));
