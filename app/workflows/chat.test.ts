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
