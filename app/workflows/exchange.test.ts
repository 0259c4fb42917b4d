import type { UnknownAction } from '@reduxjs/toolkit';
import { FLAG_STATUS } from '../core/global';
import chat from '../state/chat';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import products from '../state/products';
import rate from '../state/rate';
import requests from '../state/requests';
import { bindings } from './bindings';
import { type Phone, withWorkers } from './testing';

const { next, signIn } = withWorkers(bindings);

/** All that a failed command must leave as it was: what is typed, shown, busy or told. */
function stateOf({ state, sent }: Phone) {
  const { chat: talk, global, ...slices } = state();
  const { connected: _, ...told } = global;
  const { chatId: __, ...shown } = talk;
  return { ...slices, told, shown, opened: sent(navigation.navigate).length };
}
const keysOf = ({ state }: Phone) => state().myProfile.profile?.balance.balance ?? Number.NaN;
const lastHandshake = async ({ api, state }: Phone) => {
  const userId = state().auth.user?.id ?? 0;
  const { ok, data } = await api.handshakes.getList({ userId, page: 1, perPage: 1 });
  return ok && data?.[0];
};

test.each([
  ['', undefined],
  [', though each call is refused once', { status: 500, body: { message: 'Server Error' } }],
  [', though each call gets no answer once', { status: 0 }],
  [', though each answer comes late', { delay: 20 }],
])('a gift goes from one member to another%s', async (_, fault) => {
  /** Sends a command, first with each of its calls failing. */
  async function take(phone: Phone, command: UnknownAction, ...calls: string[]) {
    for (const call of fault ? calls : []) {
      const before = stateOf(phone);
      const [method, path = ''] = call.split(' ');
      await next({ method, path, ...fault });
      const isDone = await phone.run({ ...command });
      if (isDone) return expect(fault).toHaveProperty('delay');
      expect(stateOf(phone)).toEqual(before);
    }
    expect(await phone.run({ ...command })).toBeTruthy();
  }

  const [lucia, marcos] = [await signIn('lucia@yorbel.test'), await signIn('marcos@yorbel.test')];
  const [given, spent] = [keysOf(lucia), keysOf(marcos)];

  await take(marcos, products.get(), 'GET /api/product/search');
  const { ids, byId } = marcos.state().products;
  const id = ids.find((one) => byId[one]?.name === 'Tetera de cerámica con taza') ?? 0;
  await take(marcos, products.getProduct(id), 'GET /api/product/*/show');
  await take(marcos, products.request(id, '¿Me la guardas?', 1), 'POST /api/product/*/request');
  const chatId = Number(marcos.state().global.flag[FLAG_STATUS.REQUEST_CHAT]);
  expect(marcos.state().products.product?.myRequest?.status).toBe('requested');

  await take(lucia, chat.getMessages(chatId), 'GET /api/chat/*/request');
  await take(lucia, products.getRequests(id), 'GET /api/product/*/request/pending');
  const requestId = lucia.state().products.requests[0]?.id ?? 0;
  await take(
    lucia,
    requests.accept(requestId, { productId: id }),
    'PUT /api/product-request/*/accept',
  );
  expect(lucia.state().chat.request?.status).toBe('accepted');

  await take(marcos, chat.getMessages(chatId), 'GET /api/chat/*/request');
  await take(marcos, chat.sendMessage(chatId, '¡Gracias!'), 'POST /api/chat/*/message');
  await take(lucia, chat.fetchMessages(String(chatId)), 'GET /api/chat/*/request');
  for (const { state } of [lucia, marcos]) {
    const texts = state().chat.request?.chat.messages.map(({ text }) => text);
    expect([texts?.[0], texts?.at(-1)]).toEqual(['¡Gracias!', '¿Me la guardas?']);
  }

  const confirm = 'PUT /api/product-request/*/confirm-delivery';
  await take(marcos, requests.confirm(requestId), confirm);
  await take(lucia, requests.confirm(requestId), confirm);
  expect(lucia.state().chat.request?.status).toBe('delivered');

  const rating = 'POST /api/product-request/*/rate';
  for (const { state, dispatch } of [lucia, marcos]) {
    dispatch(rate.set(state().chat.request));
    dispatch(rate.updateRate({ stars: 5, text: 'Todo perfecto' }));
  }
  await take(lucia, rate.sendRate(), rating);
  marcos.dispatch(rate.updateThankyou({ badges: [2], text: 'Qué amable', extraPoints: '1' }));
  await take(marcos, rate.send(), rating, 'POST /api/product-request/*/thank');

  expect(await lastHandshake(lucia)).toMatchObject({
    thankText: 'Qué amable',
    badges: [2],
    stars: 5,
  });
  expect(await lastHandshake(marcos)).toMatchObject({ ratingText: 'Todo perfecto' });
  await lucia.run(myProfile.get());
  expect([keysOf(lucia), keysOf(marcos)]).toEqual([given + 4, spent - 2]);
  for (const { state, sent } of [lucia, marcos]) {
    const { loading, products: gifts, chat: talk, requests: steps, rate: sending } = state();
    expect([
      loading.show,
      gifts.isFetching,
      talk.isSending,
      steps.isSending,
      sending.isSending,
    ]).not.toContain(true);
    expect(sent(navigation.navigate)).toMatchObject([{ action: { routeName: 'RateSuccess' } }]);
  }
});
