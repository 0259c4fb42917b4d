import type { Dispatch } from '@reduxjs/toolkit';
import { type Id, sameId } from '../core/records';
import { getCurrentRoute } from '../core/route';
import type { PushMessage } from '../platform/push';
import chat from '../state/chat';
import navigation from '../state/navigation';
import notification from '../state/notification';
import type { RootState } from '../state/root';

interface Store {
  dispatch: Dispatch;
  getState(): RootState;
}
interface Fields {
  /** What the message is about, such as the model "Chat" with the chat's id. */
  meta: { model?: string; id?: Id };
  action: { deepLink?: string };
}

/** The service hands over records or their JSON text. */
function read(value: unknown): object {
  if (typeof value !== 'string') return value ?? {};
  try {
    return read(JSON.parse(value));
  } catch {
    return {};
  }
}
const fieldOf = <Name extends keyof Fields>(
  { data, _data }: PushMessage,
  name: Name,
): Fields[Name] => read(data?.[name] ?? _data?.[name]);

/** Goes where a message leads that the member has touched. */
export function openMessage(dispatch: Dispatch, message: PushMessage) {
  dispatch(navigation.followLink(fieldOf(message, 'action').deepLink));
}

let banners = 0;

/**
 * Shows what arrives while the application is open, unless the member has it in view or has signed
 * out: the back-end may not know yet.
 */
export function receiveMessage({ dispatch, getState }: Store, message: PushMessage) {
  if (!getState().auth.authenticated) return;
  const { model, id } = fieldOf(message, 'meta');
  const { routeName, params } = getCurrentRoute(getState().navigator) ?? {};
  const { chatId } = (params ?? {}) as { chatId?: Id };
  if (id && routeName === model && sameId(chatId, id)) return;
  if (id && model === 'Chat') dispatch(chat.refreshV2());

  const { title, body } = message.notification ?? {};
  if (!title && !body) return;
  dispatch(
    notification.pushLocalNotification({
      id: `message ${++banners}`,
      ...(body ? { title, text: body } : { text: title as string }),
      duration: 10000,
      onPress: () => openMessage(dispatch, message),
    }),
  );
}
