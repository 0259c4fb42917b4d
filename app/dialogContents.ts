import type { DialogContents } from './navigation/shell/RaisedPage';

/**
 * What fills the pages that are raised as dialogs, fetched when one is:
 * `WishMatchScreen: lazy(() => import('./screens/publish/WishMatch'))`, with React's `lazy`.
 */
export const dialogContents: DialogContents = {};
