import type { Store } from '@reduxjs/toolkit';
import {
  type InteractionPage,
  type ModalContent,
  type ModalRequest,
  perform,
} from '../../core/dialogs/dialog';
import global from '../../core/global';
import type { RootState } from '../../state/root';

const clean = {
  error: global.cleanError,
  success: global.cleanSuccess,
  info: global.cleanInfo,
  modalRequest: global.cleanModalRequest,
};
export type Source = keyof typeof clean;
/** Where dialogs stand in the store, the most urgent first. */
export const sources = Object.keys(clean) as Source[];

/** Whether it fills the screen, as a page. */
export const isPage = (dialog: ModalContent | ModalRequest | null): dialog is InteractionPage =>
  Boolean(dialog && 'isInteraction' in dialog && dialog.isInteraction);

/** What closes a dialog, unless another one has taken its place meanwhile. */
export const dismissal =
  (store: Store<RootState>, source: Source, dialog: RootState['global'][Source]) => () => {
    if (!dialog || store.getState().global[source] !== dialog) return;
    store.dispatch(clean[source]());
    perform(store.dispatch, dialog.callback);
  };

const hasToBeAnswered = (dialog: ModalContent | ModalRequest) =>
  'hideCancel' in dialog && dialog.hideCancel && dialog.hideClose;

/** Closes what would lie over the page that a message or a link opens. */
export function makeWay(store: Store<RootState>, open: () => void) {
  const { global: dialogs } = store.getState();
  const closing = sources.filter((name) => dialogs[name] && !hasToBeAnswered(dialogs[name]));
  for (const name of closing) dismissal(store, name, dialogs[name])();
  // Whoever waited for the end of a dialog goes on first, beneath that page.
  if (closing.length) setTimeout(open);
  else open();
}
