import { navigate } from '../core/navigator/navigator';
import type { PushMessage } from '../platform/push';
import chat from '../state/chat';
import navigation from '../state/navigation';
import { receiveMessage } from './pushMessages';
import { withWorkers } from './testing';

const { signIn, startPhone } = withWorkers();
const text = { title: 'Lucía', body: '¿Quedamos hoy?' };

test.each<[string, PushMessage, number, boolean]>([
  ['the open chat', { notification: text, data: { meta: { model: 'Chat', id: '42' } } }, 0, false],
  ['another chat', { notification: text, data: { meta: '{"model":"Chat","id":41}' } }, 1, true],
  ['a gift', { notification: text, data: { meta: { model: 'Product', id: 42 } } }, 1, false],
  ['nobody knows what', { notification: text, data: { meta: '{"model"' } }, 1, false],
  ['a chat, without a text', { data: { meta: { model: 'Chat', id: 41 } } }, 0, true],
])('a message about %s', async (_, message, banners, refreshes) => {
  const phone = await signIn('lucia@yorbel.test');
  phone.dispatch(navigate('Chat', { chatId: 41 }));
  phone.dispatch(navigate('Chat', { chatId: 42 }));
  receiveMessage({ dispatch: phone.dispatch as never, getState: phone.state }, message);
  expect(phone.state().notification.localNotifications).toHaveLength(banners);
  expect(phone.sent(chat.refreshV2)).toHaveLength(refreshes ? 1 : 0);
});

test('what comes for a member who has signed out shows to nobody', async () => {
  const phone = await startPhone();
  const store = { dispatch: phone.dispatch as never, getState: phone.state };
  receiveMessage(store, { notification: text, data: { meta: { model: 'Chat', id: 41 } } });
  expect(phone.sent()).toEqual([]);
});

test('each banner leads where its own message does', async () => {
  const phone = await signIn('lucia@yorbel.test');
  const store = { dispatch: phone.dispatch as never, getState: phone.state };
  for (const id of [1, 2]) {
    const action = JSON.stringify({ deepLink: `yorbel://yorbel/chat/${id}` });
    receiveMessage(store, { notification: { title: 'Hola' }, data: { action } });
  }
  const [first, second] = phone.state().notification.localNotifications;
  expect(first).toMatchObject({ text: 'Hola', duration: 10000 });
  expect(first?.id).not.toBe(second?.id);
  second?.onPress?.(second);
  expect(phone.sent(navigation.followLink)).toMatchObject([{ url: 'yorbel://yorbel/chat/2' }]);
});
