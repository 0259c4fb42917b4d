import { config } from '../core/config';
import { deviceHelpers } from '../core/device';
import type { Steps as DialogSteps } from '../core/dialogs/dialog';
import global from '../core/global';
import type { ServerHint } from '../core/records';
import { trans } from '../core/texts/trans';
import { device } from '../platform/device';
import { push } from '../platform/push';
import auth from '../state/auth';
import { bind, type Steps } from './shared/steps';
import { savePermissions } from './system';

/** How the application itself signs in. */
export const credentials = {
  client_id: config.api.clientId,
  client_secret: config.api.clientSecret,
};

/** Why the back-end doesn't let the member go on, and what the only button does. */
export const showServerHint = (
  { dispatch }: Steps,
  { title, body, action: okText = 'Ok', hideClode: hideClose = true }: ServerHint,
  action: DialogSteps,
) =>
  dispatch(
    global.modalRequest({
      title,
      text: body,
      okText,
      action,
      hideClose,
      hideCancel: true,
      secondary: true,
    }),
  );

const notAllowed: ServerHint = {
  title: trans('deviceNotAllowed.title'),
  body: trans('deviceNotAllowed.text'),
  action: trans('deviceNotAllowed.btn'),
};

/**
 * Who has signed out gets no more messages here, also when that was done without a connection:
 * repeated with each return of the connection or the application.
 */
async function forgetFormer({ api, dispatch, getState, wait }: Steps) {
  const { formerToken: token } = getState().auth;
  if (!token) return;
  const { ok, problem } = await wait(api.devices.remove({ token, ...credentials }));
  if (ok || problem === 'CLIENT_ERROR') dispatch(auth.setFormerToken(null));
}

/** Tells the back-end where it reaches the member. It may not want this device. */
async function register(steps: Steps, token: string | null, isNewToken = false) {
  const { api, dispatch, getState, wait } = steps;
  const { os } = deviceHelpers;
  const uniqueId = await wait(device.uniqueId());
  const { ok, data } = await wait(api.devices.add({ token, os, uniqueId, isNewToken }));
  if (!ok) return false;
  // It is this member's by now.
  if (token === getState().auth.formerToken) dispatch(auth.setFormerToken(null));
  if (data?.allowed !== false) return true;
  showServerHint(steps, data.hint ?? notAllowed, auth.logout());
  return false;
}

async function changeToken({ api, dispatch, getState, wait }: Steps, token: string | null) {
  const { notificationToken: old } = getState().auth;
  if (old) await wait(api.devices.remove({ token: old, ...credentials }));
  dispatch(auth.setNotificationToken(token));
}

/** Keeps the push token at the back-end as the device has it; null while pushes aren't allowed. */
async function saveToken(steps: Steps, token: string | null) {
  const { authenticated, notificationToken } = steps.getState().auth;
  if (!authenticated) {
    await changeToken(steps, null);
    return false;
  }
  const isNew = !token || token !== notificationToken;
  if (isNew) await changeToken(steps, token);
  return register(steps, token, isNew);
}

export const deviceWorkers = [
  ...bind(global, { connect: forgetFormer }),
  ...bind(auth, {
    async getAndSaveNotificationToken(steps) {
      await forgetFormer(steps);
      const { authenticated, notificationToken } = steps.getState().auth;
      if (!authenticated) return false;
      // A failure says nothing of what the member allows: the device stays as it is known.
      const token = await steps.wait(push.token().catch(() => undefined));
      const isRegistered = await saveToken(steps, token === undefined ? notificationToken : token);
      // Elsewhere the system itself tells what the member allows.
      if (deviceHelpers.isAndroid && token !== undefined) {
        const notification = token ? 'authorized' : 'denied';
        await savePermissions(steps, { permissions: { notification } });
      }
      return isRegistered;
    },
    saveNotificationToken: (steps, { notificationToken }) => saveToken(steps, notificationToken),
    addDevice: (steps, { notificationToken }) =>
      register(steps, notificationToken ?? steps.getState().auth.notificationToken),
  }),
];
