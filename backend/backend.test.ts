import { request as open } from 'node:http';
import type {
  Chat,
  Handshake,
  Page,
  Photo,
  Product,
  ProductRequest,
  RequestListEntry,
  TimelineCard,
  UserProfile,
} from '../app/core/records';
import { createBackend } from './createBackend';

const backend = createBackend();
beforeAll(() => backend.listen());
afterAll(() => backend.close());
beforeEach(() => send('POST', '/_test/reset'));

type Answer<Data> = { status: number; data: Data };
async function send<Data = Record<string, never>>(
  method: string,
  path: string,
  body?: unknown,
  token = '',
): Promise<Answer<Data>> {
  const response = await fetch(backend.url + path, {
    method,
    headers: { Authorization: `Bearer ${token}` },
    body: typeof body === 'string' ? body : body && JSON.stringify(body),
  } as RequestInit);
  const text = await response.text();
  return { status: response.status, data: text && JSON.parse(text) };
}

/** Signs a member of the neighbourhood in and gives a client for it. */
async function signIn(name: string) {
  const grant = { grant_type: 'password', username: `${name}@yorbel.test`, password: 'yorbel123' };
  const { data } = await send<{ access_token: string }>('POST', '/oauth/token', grant);
  const call = <Data>(method: string, path: string, body?: unknown) =>
    send<Data>(method, path, body, data.access_token);
  const me = (await call<UserProfile>('GET', '/api/user')).data;
  return {
    id: me.id,
    call,
    get: async <Data>(path: string) => (await call<Data>('GET', path)).data,
    keys: async () => (await call<UserProfile>('GET', `/api/user/${me.id}`)).data.balance,
  };
}

const place = { location_name: 'Calle Mayor, 1', location_lat: 40.41, location_lng: -3.7 };
const lamp = {
  name: 'Lámpara de lectura',
  category_id: 3,
  condition: 'GOOD',
  photos: [],
  ...place,
};

test('a gift goes from one member to another', async () => {
  const [lucia, marcos] = [await signIn('lucia'), await signIn('marcos')];
  const [before, keysOfMarcos] = [await lucia.keys(), await marcos.keys()];

  const { data: gift } = await lucia.call<Product>('POST', '/api/product', lamp);
  const near = 'lat=40.41&lng=-3.7&radius=3000&perPage=20';
  const found = await marcos.get<{ data: Product[] }>(`/api/product/search?text=lectura&${near}`);
  expect(found.data.map(({ id }) => id)).toEqual([gift.id]);

  const ask = { message: 'Leo mucho.', bid: 1 };
  const path = `/api/product/${gift.id}/request`;
  const { data: request } = await marcos.call<ProductRequest>('POST', path, ask);
  expect(request).toMatchObject({ status: 'requested', product: { user_id: lucia.id } });
  expect(await marcos.keys()).toMatchObject({
    balance: keysOfMarcos.balance,
    availableBalance: keysOfMarcos.availableBalance - 1,
  });

  const [pending] = await lucia.get<ProductRequest[]>(`${path}/pending`);
  expect(pending).toMatchObject({ id: request.id, user: { id: marcos.id }, message: 'Leo mucho.' });
  const step = async (who: typeof lucia, method: string, name: string, body?: object) =>
    (await who.call<ProductRequest>(method, `/api/product-request/${request.id}/${name}`, body))
      .data.status;
  expect(await step(lucia, 'PUT', 'accept')).toBe('accepted');

  const chat = `/api/chat/${request.chat.id}`;
  await lucia.call('POST', `${chat}/message`, { text: '¿Mañana?' });
  const { data: answer } = await marcos.call<Chat>('POST', `${chat}/message`, { text: 'Voy.' });
  expect(answer.messages.filter(({ system }) => !system).map(({ text }) => text)).toEqual([
    'Leo mucho.',
    '¿Mañana?',
    'Voy.',
  ]);

  expect(await step(marcos, 'PUT', 'confirm-delivery')).toBe('confirmed_by_receiver');
  expect(await step(lucia, 'PUT', 'confirm-delivery')).toBe('delivered');
  expect(await step(lucia, 'POST', 'rate', { stars: 5 })).toBe('rated');
  expect(await step(marcos, 'POST', 'rate', { stars: 4, text: 'Puntual', condition: null })).toBe(
    'delivered',
  );
  // The thanks failed on the way, so the rating comes again.
  expect(await step(marcos, 'POST', 'rate', { stars: 5, text: 'Puntual' })).toBe('delivered');
  expect(await step(marcos, 'POST', 'thank', { badges: [2, 5], text: '', extraPoints: 0 })).toBe(
    'completed',
  );

  const handshake = { product: { id: gift.id }, ratingText: 'Puntual', badges: [2, 5], amount: 3 };
  const given = await lucia.get<Handshake[]>(`/api/user/${lucia.id}/handshakes`);
  expect(given[0]).toMatchObject({ ...handshake, type: 'product', judge: { id: marcos.id } });
  const received = await marcos.get<Handshake[]>(`/api/user/${marcos.id}/handshakes`);
  expect(received[0]).toMatchObject({ type: 'wish', judge: { id: lucia.id }, amount: -1 });
  expect((await lucia.keys()).balance).toBe(before.balance + 3);
  expect((await marcos.keys()).balance).toBe(keysOfMarcos.balance - 1);
});

test('an offer for a wish is taken without keys, in the same chat', async () => {
  const [lucia, marcos] = [await signIn('lucia'), await signIn('marcos')];
  const { data: wish } = await marcos.call<{ id: number }>('POST', '/api/wish', {
    title: 'Luz para leer',
    ...place,
  });
  const { data: gift } = await lucia.call<Product>('POST', '/api/product', lamp);
  const offer = { product_id: gift.id, message: 'Tengo una.' };
  const path = `/api/wish/${wish.id}/offer`;
  const { data: offered } = await lucia.call<ProductRequest>('POST', path, offer);
  expect(offered).toMatchObject({ status: 'offering', wishId: wish.id });
  expect((await lucia.call('POST', path, offer)).data).toMatchObject({ error: 'offered' });
  const { data: taken } = await marcos.call<ProductRequest>(
    'POST',
    `/api/product/${gift.id}/request`,
    { message: '¡Sí!', bid: 0 },
  );
  expect(taken).toMatchObject({ id: offered.id, status: 'requested', bid: 0 });
});

test('a gift that is there several times takes requests while one of them is reserved', async () => {
  const [lucia, ...others] = [await signIn('lucia'), await signIn('marcos'), await signIn('ana')];
  const { data: gift } = await lucia.call<Product>('POST', '/api/product', {
    ...lamp,
    multiple: true,
  });
  for (const one of others) {
    const ask = { message: 'Hola', bid: 0 };
    const path = `/api/product/${gift.id}/request`;
    const { data: request } = await one.call<ProductRequest>('POST', path, ask);
    const accepted = await lucia.call('PUT', `/api/product-request/${request.id}/accept`);
    expect(accepted.status).toBe(200);
  }
});

test('members act only for themselves', async () => {
  const [lucia, marcos, ana] = [await signIn('lucia'), await signIn('marcos'), await signIn('ana')];
  const { data: gift } = await lucia.call<Product>('POST', '/api/product', lamp);
  const path = `/api/product/${gift.id}`;
  const ask = { message: 'Hola', bid: 1 };
  const { data: request } = await marcos.call<ProductRequest>('POST', `${path}/request`, ask);
  const refused: [typeof lucia, string, string, object?][] = [
    [marcos, 'PUT', `/api/product-request/${request.id}/accept`],
    [ana, 'PUT', `/api/product-request/${request.id}/accept`],
    [ana, 'DELETE', `/api/product-request/${request.id}`],
    [ana, 'GET', `/api/chat/${request.chat.id}/request`],
    [ana, 'POST', `/api/chat/${request.chat.id}/message`, { text: 'Hola' }],
    [marcos, 'GET', `${path}/request/pending`],
    [marcos, 'PUT', path, { name: 'Mía' }],
    [marcos, 'DELETE', path],
    [lucia, 'POST', `${path}/request`, ask],
  ];
  for (const [who, method, target, body] of refused) {
    expect([method, target, (await who.call(method, target, body)).status]).toEqual([
      method,
      target,
      403,
    ]);
  }
  expect((await send('GET', '/api/user', undefined, 'nobody')).status).toBe(401);
  const wrong = { grant_type: 'password', username: 'lucia@yorbel.test', password: 'x' };
  expect((await send('POST', '/oauth/token', wrong)).status).toBe(400);
});

test('a gift that is deleted or handed over leaves the home decks', async () => {
  const [marcos, ana] = [await signIn('marcos'), await signIn('ana')];
  const deck = async () => (await marcos.get<Page<TimelineCard>>('/api/user/timeline')).data;
  const cardOf = async (gift: string) => (await deck()).find(({ title }) => title === gift);
  const [scarf, painting] = ['Bufanda y guantes de lana', 'Cuadro de montañas'];
  const id = (await cardOf(scarf))?.action?.deepLink?.split('/').at(-1);
  expect((await ana.call('DELETE', `/api/product/${id}`)).status).toBe(200);
  expect(await cardOf(scarf)).toBeUndefined();

  expect(await cardOf(painting)).toBeDefined();
  const chats = await marcos.get<RequestListEntry[]>('/api/chat/list');
  const request = chats.find(({ product }) => product.name === painting);
  for (const [member, step] of [
    [ana, 'accept'],
    [ana, 'confirm-delivery'],
    [marcos, 'confirm-delivery'],
  ] as const) {
    await member.call('PUT', `/api/product-request/${request?.id}/${step}`);
  }
  expect(await cardOf(painting)).toBeUndefined();
});

test('the open wishes of a member are as many as their profile counts', async () => {
  const marcos = await signIn('marcos');
  const { activity } = await marcos.get<UserProfile>(`/api/user/${marcos.id}`);
  const open = await marcos.get<object[]>(`/api/user/${marcos.id}/wishes?state=wishing`);
  expect(open).toHaveLength(activity.wishing);
});

test('a private gift shows itself only to those it is meant for', async () => {
  const [lucia, marcos, omar] = [
    await signIn('lucia'),
    await signIn('marcos'),
    await signIn('omar'),
  ];
  const isPrivate = { description: 'Secreta', private: true, visibleForFriends: true };
  const { data } = await lucia.call<Product>('POST', '/api/product', { ...lamp, ...isPrivate });
  const read = async (who: typeof lucia) => [
    (await who.get<Product>(`/api/product/${data.id}/show`)).description,
    (await who.get<{ data: Product[] }>('/api/product/search?text=lectura')).data.length,
  ];
  expect(await read(marcos)).toEqual(['Secreta', 1]);
  expect(await read(omar)).toEqual(['', 0]);
});

test('outsiders learn neither where a member lives, nor who asks, nor what a closed group gives', async () => {
  const [lucia, marcos] = [await signIn('lucia'), await signIn('marcos')];
  const home = { ...place, location_name: 'Calle de Argumosa, 12, 28012 Madrid' };
  const elsewhere = { url: 'https://spy.example/uploads.gif', width: 1, height: 1 };
  const gift = { ...lamp, ...home, photos: [{ image: elsewhere }] };
  const { data } = await lucia.call<Product>('POST', '/api/product', gift);
  expect(data).toMatchObject({ location: { address: home.location_name }, photos: [] });
  const seen = await marcos.get<Product>(`/api/product/${data.id}/show`);
  expect(seen.location).toMatchObject({ address: 'Madrid', exact: false });

  const closed = { name: 'Escalera B', private: true };
  const { data: group } = await lucia.call<{ id: number }>('POST', '/api/groups', closed);
  const paths = [`/api/product/search?groupId=${group.id}`, `/api/user/${lucia.id}/wish-list`];
  const read = (who: typeof lucia) =>
    Promise.all(paths.map(async (path) => (await who.call('GET', path)).status));
  expect([await read(lucia), await read(marcos)]).toEqual([
    [200, 200],
    [404, 403],
  ]);
});

test('who leaves ends what runs, is out of sight, and finds all again at the next sign-in', async () => {
  const [lucia, marcos] = [await signIn('lucia'), await signIn('marcos')];
  const { data: gift } = await lucia.call<Product>('POST', '/api/product', lamp);
  const ask = { message: 'Hola', bid: 0 };
  const path = `/api/product/${gift.id}/request`;
  const { data: request } = await marcos.call<ProductRequest>('POST', path, ask);
  const seen = async () => [
    (await lucia.call('GET', `/api/user/${marcos.id}`)).status,
    (await lucia.get<{ data: Product[] }>('/api/product/search?text=cafetera')).data.length,
    (await lucia.get<UserProfile>('/api/user')).friendCount,
  ];
  const before = await seen();
  await marcos.call('DELETE', '/api/user/delete?anonimize=false');
  expect((await marcos.call('GET', '/api/user')).status).toBe(401);
  expect(await lucia.get(`/api/product-request/${request.id}/v2`)).toMatchObject({
    status: 'cancelled',
    user: { name: 'Marcos' },
  });
  expect(await seen()).toEqual([404, Number(before[1]) - 1, Number(before[2]) - 1]);

  expect((await signIn('marcos')).id).toBe(marcos.id);
  expect(await seen()).toEqual(before);
});

test('who joins with the code of a member is a friend at once', async () => {
  const lucia = await signIn('lucia');
  const { inviteCode: invite_code } = await lucia.get<UserProfile>('/api/user');
  const account = { name: 'Eva', email: 'eva@yorbel.test', password: 'yorbel123', invite_code };
  await send('POST', '/api/auth/manual-signup', account);
  const eva = await signIn('eva');
  expect(await lucia.get(`/api/user/${eva.id}`)).toMatchObject({ friendshipStatus: 'accepted' });
});

test('a block lets friendships, and requests for one, rest until it is taken back', async () => {
  const [lucia, ...others] = [await signIn('lucia'), await signIn('marcos'), await signIn('nadia')];
  const [, nadia] = others;
  const counts = async () => {
    const { friendCount, pendingFriendRequests } = await lucia.get<UserProfile>('/api/user');
    return [friendCount, pendingFriendRequests];
  };
  expect(await counts()).toEqual([12, 2]);
  for (const one of others) await one.call('POST', `/api/user/${lucia.id}/block`);
  expect(await counts()).toEqual([11, 1]);
  const accept = ['PUT', `/api/friendships/${nadia?.id}`, { state: 'accepted' }] as const;
  expect((await lucia.call(...accept)).status).toBe(404);
  for (const one of others) await one.call('PUT', `/api/user/${lucia.id}/unblock`);
  expect(await counts()).toEqual([12, 2]);
});

test('who is blocked can neither make offers to the other nor appear in their news', async () => {
  const [lucia, marcos] = [await signIn('lucia'), await signIn('marcos')];
  const { data: wish } = await lucia.call<{ id: number }>('POST', '/api/wish', {
    title: 'Luz para leer',
    ...place,
  });
  const { data: gift } = await marcos.call<Product>('POST', '/api/product', lamp);
  const offer = () =>
    marcos.call<ProductRequest>('POST', `/api/wish/${wish.id}/offer`, { product_id: gift.id });
  const { data: offered } = await offer();
  await lucia.call('POST', `/api/user/${marcos.id}/block`);
  const news = await lucia.get('/api/feed');
  await marcos.call('DELETE', `/api/product-request/${offered.id}`);
  expect((await offer()).status).toBe(403);
  expect(await lucia.get('/api/feed')).toEqual(news);
});

test('a gift that a member reports is no favourite any more', async () => {
  const marcos = await signIn('marcos');
  const favourites = () => marcos.get<{ products: number }>('/api/favorites/summary');
  const { data: gifts } = await marcos.get<{ data: [Product] }>('/api/product/favorites');
  const { products } = await favourites();
  await marcos.call('POST', `/api/product/${gifts[0].id}/report`, { message: 'Spam' });
  expect(await favourites()).toMatchObject({ products: products - 1 });
});

test.each(['https://yorbel.example/yb/invite/AB12', '/yb/g/7-lamp'])(
  'the short link to %s starts the application by it',
  async (link) => {
    const long = link.startsWith('/') ? backend.url + link : link;
    const { data } = await send<{ shortLink: string }>('POST', '/short-links', { link: long });
    const { headers } = await fetch(data.shortLink, { redirect: 'manual' });
    const started = new URL(headers.get('location') ?? '');
    expect(started.origin).toBe(backend.url);
    expect(started.searchParams.get('link')).toBe(
      `https://yorbel.example${new URL(long).pathname}`,
    );
  },
);

test('keys can be given, but not more than there are', async () => {
  const [lucia, marcos] = [await signIn('lucia'), await signIn('marcos')];
  const { availableBalance } = await marcos.keys();
  for (const points of ['0', '-1', '1.5', 'x', String(availableBalance + 1)]) {
    const path = `/api/user/${lucia.id}/point-transfer`;
    expect((await marcos.call('POST', path, { points })).status).toBe(422);
  }
  await marcos.call('POST', `/api/user/${lucia.id}/point-transfer`, { points: '2' });
  expect((await marcos.keys()).availableBalance).toBe(availableBalance - 2);
});

test('an e-mail address leads to one account, however it is written', async () => {
  const network = { network: 'google', network_id: '7', access_token: '7' };
  await send('POST', '/api/auth/signup', { ...network, name: 'Eva' });
  const grant = { ...network, grant_type: 'social' };
  expect((await send('POST', '/oauth/token', grant)).status).toBe(400);
  const proven = { ...grant, network_token: 'test:7' };
  const { data } = await send<{ access_token: string }>('POST', '/oauth/token', proven);
  const taken = { email: 'Lucia@yorbel.test' };
  expect((await send('PUT', '/api/user/edit', taken, data.access_token)).status).toBe(422);

  const lucia = await signIn('lucia');
  const field = { fieldName: 'email', fieldValue: 'Lucia.Romero@yorbel.test ' };
  await lucia.call('POST', '/api/user/validate-field', field);
  await lucia.call('POST', '/api/user/confirm-field', { confirmationCode: '123456' });
  expect((await signIn('lucia.romero')).id).toBe(lucia.id);
});

test('requests that nobody answers end after a week', async () => {
  const marcos = await signIn('marcos');
  const { data: gifts } = await marcos.get<{ data: Product[] }>('/api/product/search?text=tetera');
  const path = `/api/product/${gifts[0]?.id}/request`;
  const { data } = await marcos.call<ProductRequest>('POST', path, { message: 'Hola', bid: 1 });
  const read = () => marcos.get<ProductRequest>(`/api/product-request/${data.id}/v2`);
  await send('POST', '/_test/service', { days: 5 });
  expect(await read()).toMatchObject({ status: 'requested', remainingDays: 2 });
  await send('POST', '/_test/service', { days: 8 });
  expect(await read()).toMatchObject({ status: 'cancelled' });
});

test('a request that is reported ends, and only then the next one in line shows', async () => {
  const [lucia, vera] = [await signIn('lucia'), await signIn('vera')];
  const search = '/api/product/search?withMine=true&text=cochecito';
  const { data: gifts } = await lucia.get<{ data: Product[] }>(search);
  const path = `/api/product/${gifts[0]?.id}`;
  const shown = async () => {
    const requests = await lucia.get<ProductRequest[]>(`${path}/request/pending`);
    return requests.map(({ id, user }) => ({ id, name: user.name }));
  };
  const [first, ...others] = await shown();

  // Vera stands in line herself: who shows stays the same.
  const { myRequest } = await vera.get<Product>(`${path}/show`);
  await vera.call('DELETE', `/api/product-request/${myRequest?.id}`);
  expect(await shown()).toEqual([first, ...others]);
  await lucia.call('POST', `/api/product-request/${first?.id}/report`, { type: 'FRAUD' });
  expect(await shown()).toEqual([...others, expect.objectContaining({ name: 'Ravi' })]);
});

test('a picture that was uploaded is served', async () => {
  const lucia = await signIn('lucia');
  const pixel =
    'iVBORw0KGgoAAAANSUhEUgAAAAIAAAABCAYAAAD0In+KAAAAEUlEQVR42mNk+M9QzwAEjDAGABZKAwC1tL3cAAAAAElFTkSuQmCC';
  const { data } = await lucia.call<Photo>('POST', '/api/product/image', {
    picture: `data:image/png;base64,${pixel}`,
  });
  expect(data.image).toMatchObject({ width: 2, height: 1 });
  for (const { url } of [data.image, data.thumbnail]) {
    const response = await fetch(url);
    expect(response.headers.get('content-type')).toBe('image/png');
    expect(Buffer.from(await response.arrayBuffer()).toString('base64')).toBe(pixel);
  }
  const script = { picture: 'data:image/svg+xml;base64,PHN2Zy8+' };
  expect((await lucia.call('POST', '/api/product/image', script)).status).toBe(422);
});

test('tests can plan answers', async () => {
  const next = (fields: object) => send('POST', '/_test/next', fields);
  const read = (path = '/api/onboarding/cards') => send('GET', path);

  await next({ path: '/api/onboarding/*', status: 503, body: { message: 'No' }, times: 2 });
  expect(await read()).toEqual({ status: 503, data: { message: 'No' } });
  expect((await read()).status).toBe(503);
  expect((await read()).status).toBe(200);

  await next({ method: 'GET', path: '/api/onboarding/cards', status: 0 });
  await expect(read()).rejects.toThrow('terminated');

  await next({ path: '/api/onboarding/cards', delay: 60 });
  const start = Date.now();
  expect((await read()).data).toHaveLength(3);
  expect(Date.now() - start).toBeGreaterThanOrEqual(55);

  await send('POST', '/_test/service', { active: false, message: 'Volvemos pronto' });
  expect((await read('/status-server/api/system/status')).data).toEqual({
    active: false,
    message: 'Volvemos pronto',
  });
});

test.each([
  ['POST', '/oauth/token', '{', 400],
  ['POST', '/oauth/token', '[1]', 400],
  ['POST', '/oauth/token', '{"username":{"a":1}}', 400],
  ['GET', '/api/invite-code/%zz/check', undefined, 400],
  ['GET', '/api/invite-code/%252e/check', undefined, 404],
  ['GET', '/pictures/..%2f..%2fpackage.json', undefined, 404],
  ['GET', '/web/nowhere', undefined, 404],
  ['PATCH', '/api/user', undefined, 405],
])('%s %s with %s is answered with %i', async (method, path, body, status) => {
  const response = await new Promise((resolve) => {
    const call = open(backend.url + path, { method }, ({ statusCode }) => resolve(statusCode));
    call.end(body);
  });
  expect(response).toBe(status);
});
