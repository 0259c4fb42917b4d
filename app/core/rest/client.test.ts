import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { connectivity } from '../../platform/connectivity';
import { GlobalTypes } from '../global';
import { api } from './api';
import { client } from './client';
import { get } from './endpoint';

const seen: { line: string; body: string; authorization?: string }[] = [];
/** What the server answers next; nothing closes the connection, "late" never answers. */
let answer: { status: number; body?: string } | 'late' | undefined;
const server = createServer(async (request, response) => {
  let body = '';
  for await (const part of request) body += part;
  const { method, url, headers } = request;
  seen.push({ line: `${method} ${url}`, body, authorization: headers.authorization });
  if (!answer) response.destroy();
  else if (answer !== 'late') response.writeHead(answer.status).end(answer.body);
});

let url = '';
const state = { global: { connected: true }, system: { apiEndpoint: null as string | null } };
const done: string[] = [];
const store = {
  getState: () => state,
  dispatch: ({ type }: { type: string }) => done.push(type),
};
const signOut = () => void done.push('signed out');

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});
beforeEach(async () => {
  seen.length = 0;
  done.length = 0;
  answer = { status: 200, body: '{}' };
  state.global.connected = true;
  state.system.apiEndpoint = `${url}/v2/`;
  await client.connect(store, signOut, 1000);
});

const place = { lat: 40.4, lng: -3.7, radius: 3000, perPage: 20 };
const page = { page: 2, perPage: 10 };
test.each([
  ['GET /v2/api/product/3/show', '', () => api.products.get(3)],
  ['GET /v2/api/product/mesa-3', '', () => api.products.get('mesa-3', true)],
  ['GET /v2/api/user/a%2Fb%3Fc/show', '', () => api.profile.getUser('a/b?c', true)],
  [
    'GET /v2/api/user/7/gifts?state=all&page=1&perPage=10000',
    '',
    () => api.products.getGifts({ userId: 7 }),
  ],
  [
    'GET /v2/api/wish/search?lat=40.4&lng=-3.7&radius=3000&perPage=20&text=',
    '',
    () => api.wishes.search({ ...place, text: '', category_id: null }),
  ],
  [
    'GET /v2/api/user/7/friend-list?userId=7&page=2&perPage=10&search=%C3%8D%C3%B1igo%20%26%20Ana',
    '',
    () => api.friends.search({ userId: 7, ...page, search: 'Íñigo & Ana' }),
  ],
  [
    'DELETE /v2/api/user/device/a:b?token=a%3Ab&client_id=2',
    '',
    () => api.devices.remove({ token: 'a:b', client_id: '2' }),
  ],
  [
    'DELETE /v2/api/product-request/5?message=No&system=true',
    '',
    () => api.productsRequests.reject({ requestId: 5, params: { message: 'No', system: true } }),
  ],
  ['DELETE /v2/api/user/delete?anonimize=false', '', () => api.profile.deleteAccount()],
  ['PUT /v2/api/user/session', '', () => api.profile.session()],
  [
    'POST /v2/api/wish/4/like',
    '{"liked":false}',
    () => api.wishes.like({ wishId: 4, params: { liked: false } }),
  ],
  [
    'PUT /v2/api/product/4',
    '{"id":4,"name":"Mesa","priceReason":null}',
    () => api.products.edit({ id: 4, name: 'Mesa', priceReason: null }),
  ],
])('%s %s', async (line, body, call) => {
  await call();
  expect(seen).toEqual([expect.objectContaining({ line, body })]);
});

test.each(['', '.', '..', undefined, '\ud800'])('sends nothing for the id %j', async (id) => {
  const refused = { ok: false, problem: 'CLIENT_ERROR', data: null, status: null };
  expect(await api.products.delete(id as string)).toEqual(refused);
  expect(seen).toEqual([]);
});

test('signs requests with the stored token, but none to another server', async () => {
  await client.setAuthorization('abc');
  await client.connect(store, signOut); // as after a restart
  await api.profile.getMyUser();
  await get('/api/system/status', undefined, { url: `${url}/status` })();
  await client.removeAuthorization();
  await api.profile.getMyUser();
  expect(seen.map(({ line, authorization }) => [line, authorization])).toEqual([
    ['GET /v2/api/user', 'Bearer abc'],
    ['GET /status/api/system/status', undefined],
    ['GET /v2/api/user', ''],
  ]);
});

const product = '{"id":3}';
test.each([
  ['a record', 200, product, { ok: true, problem: null, data: { id: 3 } }],
  ['nothing', 204, undefined, { ok: false, problem: 'SERVER_ERROR', data: null }],
  ['an empty record', 200, '{}', { ok: false, problem: 'SERVER_ERROR', data: null }],
  ['another form', 200, '[1]', { ok: false, problem: 'SERVER_ERROR', data: null }],
  ['a refusal', 422, '{"error":"E"}', { problem: 'CLIENT_ERROR', data: { error: 'E' } }],
  ['a text', 400, '"No"', { problem: 'CLIENT_ERROR', data: { message: 'No' } }],
  ['a breakdown', 502, '<html>', { ok: false, problem: 'SERVER_ERROR', data: null }],
])('reads %s', async (_, status, body, expected) => {
  answer = { status, body };
  expect(await api.products.get(3)).toMatchObject({ status, ...expected });
});

test('takes a list only where one is due, and a page also as a bare list', async () => {
  answer = { status: 200, body: '[{"id":3}]' };
  expect((await api.products.requestList(1)).data).toEqual([{ id: 3 }]);
  expect((await api.groups.search({})).data).toMatchObject({ data: [{ id: 3 }] });
  answer = { status: 200, body: '{"message":"?"}' };
  expect((await api.products.requestList(1)).data).toBeNull();
  expect((await api.groups.search({})).data).toBeNull();
});

const gift = { id: 3, price: '18.50', photos: null };
test.each<[string, () => Promise<{ data: unknown }>, given: object, read: object]>([
  [
    'a gift',
    () => api.products.get(3),
    gift,
    { price: 18.5, photos: [], visibleForGroups: [], requestCount: 0 },
  ],
  [
    'a request',
    () => api.chat.get(3),
    { id: 3, product: gift, wish: { photo: null }, chat: { subject: { product: gift } } },
    {
      product: { price: 18.5 },
      wish: { price: 0, photo: [] },
      chat: { subject: { product: { price: 18.5 } } },
    },
  ],
  [
    'a member',
    () => api.profile.getUser(3),
    { id: 3, karmaLevel: 'Karma 4', availableBalance: 5, metadata: null },
    { karmaLevelNumber: 4, balance: { balance: 5, availableBalance: 5 }, metadata: [] },
  ],
  [
    'a group',
    () => api.groups.get(3),
    { id: 3, members: [{ id: 4 }] },
    { members: [{ id: 4, status: 'accepted' }] },
  ],
  [
    'suggested groups',
    api.groups.suggestions,
    { groups: [{ id: 3 }] },
    { data: [{ id: 3, private: true, members: [] }] },
  ],
  ['who has no cards', api.payments.getPublishableKey, { key: 'pk' }, { paymentMethods: [] }],
])('fills the gaps of %s', async (_, call, given, read) => {
  answer = { status: 200, body: JSON.stringify(given) };
  expect((await call()).data).toMatchObject(read);
});

const device = { token: null, os: 'iOS', uniqueId: 'u', isNewToken: false } as const;
const { CONNECT, DISCONNECT } = GlobalTypes;
test.each([
  ['an answer while connected', { status: 200 }, true, []],
  ['the first answer again', { status: 200 }, false, [CONNECT]],
  ['a failure while not connected', { status: 500 }, false, []],
  ['a refused token', { status: 401 }, true, ['signed out']],
  ['no answer', undefined, false, [DISCONNECT]],
  ['a late answer', 'late' as const, true, [DISCONNECT]],
])('after %s', async (_, given, connected, expected) => {
  answer = given;
  state.global.connected = connected;
  const { status } = await api.profile.getMyUser();
  expect(status).toBe(typeof given === 'object' ? given.status : null);
  expect(done).toEqual(expected);
});

test('a refused device and another server sign nobody out', async () => {
  answer = { status: 401 };
  await api.devices.add(device);
  await api.devices.remove({ token: 't' });
  await get('/api/system/status', undefined, { url })();
  expect(done).toEqual([]);
});

test.each([200, 401])('an answer %j to who has signed out since reaches nobody', async (status) => {
  await client.setAuthorization('abc');
  answer = { status, body: '{"id":3}' };
  const [late] = await Promise.all([api.profile.getMyUser(), client.removeAuthorization()]);
  expect(late).toMatchObject({ ok: false, data: null });
  expect(done).toEqual([]);
});

test('asks the device for its connection when nothing is found', async () => {
  answer = { status: 404 };
  await api.products.get(3);
  expect(done).toEqual([]);
  jest.spyOn(connectivity, 'isConnected').mockResolvedValueOnce(false);
  await api.products.get(3);
  await Promise.resolve();
  expect(done).toEqual([DISCONNECT]);
});
