import type { UnknownAction } from '@reduxjs/toolkit';
import { deviceHelpers } from '../../core/device';
import type { Confirmation } from '../../core/dialogs/dialog';
import global from '../../core/global';
import { devicePermissions } from '../../core/permissions';
import type { Id } from '../../core/records';
import { storage } from '../../platform/storage';
import { modalCatalogue } from './questions';

type Dispatch = (action: UnknownAction) => unknown;
type Handler = () => unknown;
const nothing = () => {};

const { TYPES, RESULTS } = devicePermissions;

/** Leads to the settings of the system, and goes on whatever the member chooses. */
const goingOn = (request: Confirmation, onDone: Handler): Confirmation => ({
  ...request,
  action: [request.action, onDone].flat(),
  callback: onDone,
});

/** Asks for push messages unless they are allowed, and then goes on. */
export async function promptAllowPushNotifications(dispatch: Dispatch, onDone: Handler = nothing) {
  const status = await devicePermissions.requestIfDenied(TYPES.PUSH_NOTIFICATIONS, nothing);
  if (status === RESULTS.AUTHORIZED) return onDone();
  const request =
    status === RESULTS.UNDETERMINED
      ? modalCatalogue.INTERACTION_NOTIFICATIONS_PERMISSIONS(onDone)
      : goingOn(modalCatalogue.PUSH_NOTIFICATIONS_PERMISSION_DENIED, onDone);
  dispatch(global.modalRequest(request));
}

/** Asks where the member lives unless the position is allowed, with `force` in any case. */
export async function promptAllowLocate(
  dispatch: Dispatch,
  onDone: Handler = nothing,
  force = false,
) {
  const status = await devicePermissions.check(TYPES.LOCATION);
  if (status === RESULTS.AUTHORIZED && !force) return onDone();
  const request =
    force || deviceHelpers.isAndroid || status === RESULTS.UNDETERMINED
      ? modalCatalogue.INTERACTION_LOCATION_PERMISSIONS(onDone)
      : goingOn(modalCatalogue.LOCATION_PERMISSION_DENIED, onDone);
  dispatch(global.modalRequest(request));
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
