import type { UnknownAction } from '@reduxjs/toolkit';
import { password } from '../../backend/sample/members';
import { run } from '../core/kit/runner';
import { getCurrentRoute } from '../core/route';
import system from '../core/system';
import auth from '../state/auth';
import chat from '../state/chat';
import handshakes from '../state/handshakes';
import myProfile from '../state/myProfile';
import products from '../state/products';
import rate from '../state/rate';
import requests from '../state/requests';
import searchProducts from '../state/searchProducts';
import { bindings } from './bindings';
import { type Phone, withWorkers } from './testing';

const { startPhone } = withWorkers(bindings);

type Answer = () => Promise<Response>;
const send = globalThis.fetch;
const struck = new Set<string>();
/** Spoils each call the first time that it is made. */
function strike(fault: (answer: Answer) => Promise<Response>) {
  jest.spyOn(globalThis, 'fetch').mockImplementation((address, options) => {
    const answer = () => send(address, options);
    const call = `${options?.method} ${new URL(String(address)).pathname}`;
    if (struck.has(call)) return answer();
    struck.add(call);
    return fault(answer);
  });
}
afterEach(() => jest.restoreAllMocks());

/** All that a failed command must leave as it was: what is typed, shown, busy or told as done. */
function stateOf({ state }: Phone) {
  const { chat: talk, global, ...slices } = state();
  const { connected: _, error: __, ...told } = global;
  const { chatId: ___, ...shown } = talk;
  return { ...slices, told, shown };
}
const busyIn = (state: object) =>
  Object.entries(state).flatMap(([name, slice]) =>
    Object.entries(slice ?? {})
      .filter(([flag, value]) => value === true && /^is\w*(ing|more)|^show$/i.test(flag))
      .map(([flag]) => `${name}.${flag}`),
  );
const keysOf = ({ state }: Phone) => state().myProfile.profile?.balance.balance ?? Number.NaN;
const routeOf = ({ state }: Phone) => getCurrentRoute(state().navigator)?.routeName;

const refused = () => Promise.resolve(Response.json({ message: 'Server Error' }, { status: 500 }));
const answeredByWifi = () => Promise.resolve(new Response('<html><form>', { status: 200 }));
const unanswered = () => Promise.reject(new TypeError('fetch failed'));
const lost = (answer: Answer) => answer().then(unanswered);
const late = (answer: Answer) => new Promise((end) => setTimeout(end, 20)).then(answer);

test.each([
  ['', undefined],
  [', though each call of each step is refused once', refused],
  [', though each call of each step gets no answer once', unanswered],
  [', though a public Wi-Fi answers each call of each step once', answeredByWifi],
  [', though the answer to each call of each step gets lost once', lost],
  [', though the answers come late, some of them during later steps', late],
])('a gift goes from one member to another%s', async (_, fault) => {
  if (fault) strike(fault);
  const fails = fault && fault !== late;

  /** Sends a command until it is done. */
  async function take(phone: Phone, command: UnknownAction) {
    struck.clear();
    for (let tries = 0; ; tries += 1) {
      const before = stateOf(phone);
      const known = struck.size;
      const isDone = await (fault === late
        ? run(phone.dispatch, command)
        : phone.run({ ...command }));
      if (isDone) return fails && expect(tries).toBeGreaterThan(0);
      expect(stateOf(phone)).toEqual(before);
      // No step fails by itself.
      expect(struck.size).toBeGreaterThan(known);
    }
  }
  async function start(name: string) {
    const phone = await startPhone();
    struck.clear();
    await phone.run(system.startup());
    expect(routeOf(phone)).toBe('PreWelcome');
    const email = `${name}@yorbel.test`;
    await take(phone, auth.check('password', { email }));
    await take(phone, auth.login('password', { email, password, source: 'loginEmail' }));
    expect(routeOf(phone)).toBe('HomeIndex');
    return phone;
  }

  const [lucia, marcos] = [await start('lucia'), await start('marcos')];
  const [given, spent] = [keysOf(lucia), keysOf(marcos)];

  marcos.dispatch(searchProducts.updateText('tetera'));
  await take(marcos, searchProducts.get());
  const id = marcos.state().searchProducts.ids[0] ?? 0;
  await take(marcos, products.getProduct(id));
  await take(marcos, products.request(id, '¿Me la guardas?', 1));
  const chatId = Number(marcos.state().products.product?.myRequest?.chat.id);
  expect(marcos.state().products.product?.myRequest?.status).toBe('requested');

  await take(lucia, chat.getMessages(chatId));
  await take(lucia, products.getRequests(id));
  const requestId = lucia.state().products.requests[0]?.id ?? 0;
  await take(lucia, requests.accept(requestId, { productId: id }));
  expect(lucia.state().chat.request?.status).toBe('accepted');

  await take(marcos, chat.getMessages(chatId));
  await take(marcos, chat.sendMessage(chatId, '¡Gracias!'));
  await take(lucia, chat.fetchMessages(String(chatId)));
  for (const { state } of [lucia, marcos]) {
    const texts = state().chat.request?.chat.messages.map(({ text }) => text);
    expect([texts?.[0], texts?.at(-1)]).toEqual(['¡Gracias!', '¿Me la guardas?']);
  }

  await take(marcos, requests.confirm(requestId));
  await take(lucia, requests.confirm(requestId));
  expect(lucia.state().chat.request?.status).toBe('delivered');

  for (const { state, dispatch } of [lucia, marcos]) {
    dispatch(rate.set(state().chat.request));
    dispatch(rate.updateRate({ stars: 5, text: 'Todo perfecto' }));
  }
  await take(lucia, rate.sendRate());
  marcos.dispatch(rate.updateThankyou({ badges: [2], text: 'Qué amable', extraPoints: '1' }));
  await take(marcos, rate.send());

  for (const phone of [lucia, marcos]) {
    expect(routeOf(phone)).toBe('RateSuccess');
    await take(phone, handshakes.getList(phone.state().auth.user?.id ?? 0));
    await take(phone, myProfile.get());
  }
  const lastOf = ({ state }: Phone) => {
    const list = state().handshakes.instances[state().auth.user?.id ?? 0];
    return list?.byId[list.ids[0] ?? 0];
  };
  expect(lastOf(lucia)).toMatchObject({ thankText: 'Qué amable', badges: [2], stars: 5 });
  expect(lastOf(marcos)).toMatchObject({ ratingText: 'Todo perfecto' });
  expect([keysOf(lucia), keysOf(marcos)]).toEqual([given + 4, spent - 2]);
  const untouched = busyIn((await startPhone()).state());
  for (const { state } of [lucia, marcos]) {
    expect(busyIn(state()).filter((flag) => !untouched.includes(flag))).toEqual([]);
  }
});
