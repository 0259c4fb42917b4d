/** An open route. One that shows a navigator carries that navigator's state as well. */
export interface Route extends Partial<NavigatorState> {
  key: string;
  routeName: string;
  params?: object;
}

/** The open routes of a navigator, and which of them shows. */
export interface NavigatorState {
  index: number;
  routes: Route[];
}

/** The route of the screen that shows. */
export function getCurrentRoute(state?: Partial<NavigatorState> | null): Route | undefined {
  const route = state?.routes?.[state.index ?? 0];
  return route?.routes ? getCurrentRoute(route) : route;
}
