import { lazy } from './navigation/lazy';
import type { DialogContents } from './navigation/shell/RaisedPage';

/**
 * What fills the pages that are raised as dialogs, fetched when one is:
 * `WishMatchScreen: lazy(() => import('./screens/publish/WishMatch'))`, with `lazy` of `navigation`.
 */
export const dialogContents: DialogContents = {
  RequestAccepted: lazy(() => import('./screens/requests/RequestAccepted')),
  RequestRejected: lazy(() => import('./screens/requests/RequestRejected')),
};
