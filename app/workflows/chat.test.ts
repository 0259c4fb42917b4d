import type { ChatSummary } from '../core/records';
import chat from '../state/chat';
import { chatWorkers } from './chat';
import { type Phone, withWorkers } from './testing';

const { next, signIn } = withWorkers(chatWorkers);

async function chatsOf({ api }: Phone) {
  const query = { page: 1, perPage: 2, simple: true, type: 'PRODUCTS' } as const;
  const { ok, data } = await api.productsRequests.list(query);
  return ok && data ? data.map(({ chatId }) => chatId) : [];
}

test('what comes late for one chat leaves the one that is open by then alone', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const [first = 0, second = 0] = await chatsOf(lucia);
  await lucia.run(chat.getMessages(first));
  await next({ path: `/api/chat/${first}/*`, delay: 50, times: 2 });
  lucia.dispatch(chat.fetchMessages(first));
  const isSent = lucia.run(chat.sendMessage(first, 'Hola'));
  await lucia.run(chat.getMessages(second));
  const open = lucia.state().chat.request;
  expect(open?.chat.id).toBe(second);

  expect(await isSent).toBe(true);
  // Its own screen reloads it once the message has arrived.
  expect(await lucia.run(chat.fetchMessages(first))).toBe(false);
  await lucia.run(chat.updateStatus(first, 'cancelled'));
  expect(lucia.state().chat).toMatchObject({ request: open, isFetching: false, isSending: false });
});

test('a chat that failed to open opens with the next reload', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const [first = 0, second = 0] = await chatsOf(lucia);
  await lucia.run(chat.getMessages(first));
  await next({ path: '/api/chat/*/request', status: 0 });
  expect(await lucia.run(chat.getMessages(second))).toBe(false);
  expect(await lucia.run(chat.fetchMessages(second))).toBe(true);
  expect(lucia.state().chat.request?.chat.id).toBe(second);
});

test('a chat that has been read is no more among the unread', async () => {
  const marcos = await signIn('marcos@yorbel.test');
  const [id = 0] = await chatsOf(marcos);
  await marcos.run(chat.checkSummaryV2());
  const { numPendingsV2 } = marcos.state().chat;
  await marcos.run(chat.getMessages(id));
  expect(marcos.state().chat.numPendingsV2).toBe(numPendingsV2 - 1);
});

test('messages sent in a row all arrive, in their order', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const [id = 0] = await chatsOf(lucia);
  await lucia.run(chat.getMessages(id));
  await next({ path: '/api/chat/*/message', delay: 50 });
  const sent = ['Uno', 'Dos'].map((text) => lucia.run(chat.sendMessage(id, text)));
  expect(await Promise.all(sent)).toEqual([true, true]);
  const messages = lucia.state().chat.request?.chat.messages ?? [];
  expect(messages.slice(0, 2).map(({ text }) => text)).toEqual(['Dos', 'Uno']);
});

test('a message whose answer and next reload got lost is sent once, wherever its writer is by then', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const [id = 0, other = 0] = await chatsOf(lucia);
  await lucia.run(chat.getMessages(id));
  const after = lucia.state().chat.request?.chat.messages[0]?.id;
  const send = (isRepeated = false) =>
    lucia.run(chat.sendMessage(id, 'Llevo una bolsa', { after, isRepeated }));
  const path = `/api/chat/${id}/message`;
  await next({ path, isDone: true });
  await next({ path: `/api/chat/${id}/request`, status: 0, times: 2 });
  expect(await send()).toBe(false);
  expect(await send(true)).toBe(false);
  await lucia.run(chat.getMessages(other));
  expect(await send(true)).toBe(true);

  // It can still be said a second time.
  await next({ path, isDone: true, status: 200 });
  expect(await send()).toBe(true);
  await lucia.run(chat.getMessages(id));
  const messages = lucia.state().chat.request?.chat.messages ?? [];
  expect(messages.filter(({ text }) => text === 'Llevo una bolsa')).toHaveLength(2);
});

const summary: ChatSummary = {
  unread: 0,
  starter_unread: 1,
  recipient_unread: 2,
  products: 4,
  wishes: 5,
};
test.each([
  ['', chat.checkSummary, '/api/chat/summary', [2, 1]],
  ['V2', chat.checkSummaryV2, '/api/chat/summary-v2', [1, 2]],
])(
  'the counters%s take the two sides as their summary means them',
  async (version, check, path, [gifts, wishes]) => {
    const lucia = await signIn('lucia@yorbel.test');
    const counters = {
      [`numPendings${version}`]: 0,
      [`numGiftPendings${version}`]: gifts,
      [`numWishPendings${version}`]: wishes,
      [`numGiftActive${version}`]: 4,
      [`numWishActive${version}`]: 5,
    };
    await next({ path, body: summary });
    await lucia.run(check());
    expect(lucia.state().chat).toMatchObject(counters);
    await next({ path, body: { products: 9 } });
    expect(await lucia.run(check())).toBe(false);
    expect(lucia.state().chat).toMatchObject(counters);
  },
);
