import type { UnknownAction } from '@reduxjs/toolkit';
import { deviceHelpers } from '../../core/device';
import { ask } from '../../core/dialogs/ask';
import { filled, type Loader, type Question } from '../../core/dialogs/dialog';
import global from '../../core/global';
import { devicePermissions } from '../../core/permissions';
import type { Id } from '../../core/records';
import { permissions } from '../../platform/permissions';
import { storage } from '../../platform/storage';
import { modalCatalogue } from './questions';

type Dispatch = (action: UnknownAction) => unknown;

const { TYPES, RESULTS } = devicePermissions;
const nothing = () => {};

async function offerSettings(dispatch: Dispatch, question: Question) {
  if (await ask(dispatch, question)) permissions.openSettings().catch(nothing);
}

/** Asks for push messages unless they are allowed. Ends once the member has chosen, whatever it is. */
export async function promptAllowPushNotifications(dispatch: Dispatch) {
  const status = await devicePermissions.requestIfDenied(TYPES.PUSH_NOTIFICATIONS, nothing);
  if (status === RESULTS.AUTHORIZED) return;
  if (status !== RESULTS.UNDETERMINED) {
    return offerSettings(dispatch, modalCatalogue.PUSH_NOTIFICATIONS_PERMISSION_DENIED);
  }
  await new Promise<void>((onEnd) => {
    dispatch(global.modalRequest(modalCatalogue.INTERACTION_NOTIFICATIONS_PERMISSIONS(onEnd)));
  });
}

/**
 * Asks where the member lives unless the position is allowed, with `force` in any case, and ends
 * as the one above. The page is filled by a component that calls `endCallback` when it is done.
 */
export async function promptAllowLocate(
  dispatch: Dispatch,
  content: Loader<{ dismiss: () => void; endCallback: () => void }>,
  force = false,
) {
  const status = await devicePermissions.check(TYPES.LOCATION);
  if (status === RESULTS.AUTHORIZED && !force) return;
  if (!force && !deviceHelpers.isAndroid && status !== RESULTS.UNDETERMINED) {
    return offerSettings(dispatch, modalCatalogue.LOCATION_PERMISSION_DENIED);
  }
  await new Promise<void>((endCallback) => {
    const page = modalCatalogue.INTERACTION_LOCATION_PERMISSIONS();
    dispatch(global.modalRequest(filled(page, content, { endCallback })));
  });
}

/** Explains a group to a new member, once. */
export async function showGroupWelcomeHelp(
  dispatch: Dispatch,
  { groupId, navTitle }: { groupId?: Id; navTitle?: string },
) {
  if (!groupId || !navTitle) return;
  const key = `MODAL_GROUP_WELCOME_HELP_${groupId}`;
  if ((await storage.get(key)) === '1') return;
  storage.set(key, '1').catch(nothing);
  dispatch(global.modalRequest(modalCatalogue.GROUP_WELCOME_HELP({ name: navTitle })));
}
