import type { Screens } from './navigation/Navigator';

/**
 * The screen of each route, fetched when it is first needed:
 * `Finder: lazy(() => import('./screens/marketplace/FinderScreen'))`, with `lazy` of `navigation`.
 * A route that isn't here yet shows its name.
 */
export const screens: Screens = {};
