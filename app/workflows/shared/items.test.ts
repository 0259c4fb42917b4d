import global, { FLAG_STATUS } from '../../core/global';
import { back, navigate } from '../../core/navigator/navigator';
import type { ActivityItem } from '../../core/records';
import { errorModals } from '../../state/dialogs/errors';
import discover from '../../state/discover';
import myProducts from '../../state/myProducts';
import myWishes from '../../state/myWishes';
import products from '../../state/products';
import profileItems from '../../state/profileItems';
import searchProducts from '../../state/searchProducts';
import searchWishes from '../../state/searchWishes';
import wishes from '../../state/wishes';
import { productsWorkers } from '../products';
import { type Phone, withWorkers } from '../testing';
import { wishesWorkers } from '../wishes';

const { next, signIn } = withWorkers(productsWorkers, wishesWorkers);

/** Of one of the member's own gifts or wishes. */
async function idOf({ api, state }: Phone, title: string) {
  const userId = state().auth.user?.id ?? 0;
  const lists = [await api.products.getGifts({ userId }), await api.wishes.getWishes({ userId })];
  const rows = lists.flatMap(({ ok, data }) => (ok && data) || []);
  return rows.find((row) => row.title === title)?.id ?? 0;
}

describe.each([
  {
    kind: 'a gift',
    titles: ['Cometa de colores', 'Silla de madera'],
    path: '/api/product/*',
    slice: products,
    open: products.getProduct,
    held: ({ state }: Phone) => state().products.product,
    listFlag: FLAG_STATUS.FETCH_MY_PRODUCTS,
    reload: myProducts.getGive,
    setFeed: searchProducts.set,
    feed: ({ state }: Phone) => state().searchProducts.ids,
  },
  {
    kind: 'a wish',
    titles: ['Cartulinas y témperas', 'Tambor para niños'],
    path: '/api/wish/*',
    slice: wishes,
    open: wishes.getWish,
    held: ({ state }: Phone) => state().wishes.wish,
    listFlag: FLAG_STATUS.FETCH_MY_WISHES,
    reload: myWishes.get,
    setFeed: searchWishes.set,
    feed: ({ state }: Phone) => state().searchWishes.ids,
  },
])('$kind', ({ titles: [title = '', other = ''], path, slice, open, held, ...kind }) => {
  const { listFlag, reload, setFeed, feed } = kind;
  async function start() {
    const lucia = await signIn('lucia@yorbel.test');
    const [id, otherId] = [await idOf(lucia, title), await idOf(lucia, other)];
    await lucia.run(open(id));
    return { lucia, id, otherId };
  }

  test('is liked once the back-end has noted it, and no other one is', async () => {
    const { lucia, id, otherId } = await start();
    const { liked, likes = 0 } = held(lucia) ?? {};
    await next({ path: `${path}/like`, status: 500 });
    expect(await lucia.run(slice.toggleLike(id))).toBe(false);
    expect(held(lucia)).toMatchObject({ liked, likes });
    // Links name items by text.
    expect(await lucia.run(slice.toggleLike(String(id)))).toBe(true);
    expect(held(lucia)).toMatchObject({ liked: !liked, likes: likes + (liked ? -1 : 1) });

    await next({ path: `${path}/like`, delay: 50 });
    lucia.dispatch(slice.toggleLike(id));
    await lucia.run(open(otherId));
    expect(held(lucia)).toMatchObject({ id: otherId, liked: false });
  });

  test('that can not be deleted stays where it is', async () => {
    const { lucia, id } = await start();
    await next({ path, method: 'DELETE', status: 409 });
    expect(await lucia.run(slice.delete(id))).toBe(false);
    expect(lucia.state().global.error).toBe(errorModals.UNKNOWN);
    expect(lucia.sent(back)).toHaveLength(0);

    expect(await lucia.run(slice.delete(id))).toBe(true);
    expect(lucia.sent(back)).toHaveLength(1);
  });

  test('that is no more leaves the feed', async () => {
    const { lucia, id, otherId } = await start();
    lucia.dispatch(setFeed([id, otherId], {}));
    await lucia.run(slice.delete(id));
    expect(feed(lucia)).toEqual([otherId]);

    // It may have been deleted on another phone.
    lucia.dispatch(setFeed([id, otherId], {}));
    expect(await lucia.run(open(`${id}-un-enlace`, true))).toBe('gone');
    expect(feed(lucia)).toEqual([otherId]);
    expect(await lucia.run(open(otherId))).toBe('there');
  });

  test('put on offer again from its list renews the list, else itself', async () => {
    const { lucia, id } = await start();
    lucia.dispatch(global.setTrue(listFlag));
    expect(await lucia.run(slice.reactivate(id))).toBe(true);
    expect(lucia.sent(reload)).toHaveLength(1);
    expect(lucia.state().global.flag).toEqual({});

    // The answer may tell only what has changed.
    const before = held(lucia);
    await next({ path: `${path}/reactivate`, body: { id, urgent: true } });
    expect(await lucia.run(slice.reactivate(id))).toBe(true);
    expect(lucia.sent(reload)).toHaveLength(1);
    expect(held(lucia)).toEqual({ ...before, urgent: true });
  });
});

test.each([
  ['asks for a gift', products.request(1, 'Hola', 0), 'El regalo'],
  ['offers something for a wish', wishes.offer(1, 2, 'Hola'), 'El deseo'],
  ['reports a wish', wishes.report(1, 'Hola'), 'El deseo'],
])('who %s that is no more is told so, and led away from it', async (_, command, what) => {
  const marcos = await signIn('marcos@yorbel.test');
  expect(await marcos.run(command)).toBe(false);
  expect(marcos.state().global.error).toMatchObject({
    text: `${what} que buscas no está disponible.`,
    callback: navigate('MainTab'),
  });
});

test.each([
  ['product', 'gifts', 'Cafetera italiana', products, searchProducts],
  ['wish', 'wishes', 'Batería de cocina', wishes, searchWishes],
] as const)('a %s that was reported leaves all %s', async (type, tab, title, slice, feed) => {
  const [lucia, marcos] = [await signIn('lucia@yorbel.test'), await signIn('marcos@yorbel.test')];
  const id = await idOf(marcos, title);
  const rows = [
    { id, type },
    { id: 1, type },
  ] as ActivityItem[];
  lucia.dispatch(feed.set([id, 1], {}));
  lucia.dispatch(discover.setGroupProducts(tab, [id, 1], {}, 1, true));
  lucia.dispatch(profileItems.setItems({ userId: 2, filter: '', itemsTab: tab }, rows));
  const lists = () => {
    const { searchProducts, searchWishes, discover, profileItems } = lucia.state();
    const near = type === 'wish' ? searchWishes : searchProducts;
    const ofMember = Object.values(profileItems[2]?.lists ?? {}).flat();
    return [near.ids, discover.group[tab].ids, ofMember.map((row) => row.id)];
  };
  await next({ path: `/api/${type}/*/report`, status: 500 });
  expect(await lucia.run(slice.report(id, 'Es falso'))).toBe(false);
  expect(lists()).toEqual(Array(3).fill([id, 1]));
  expect(await lucia.run(slice.report(id, 'Es falso'))).toBe(true);
  expect(lists()).toEqual(Array(3).fill([1]));
});

test('a gift closes to requests only when the back-end agrees', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(products.getProduct(await idOf(lucia, 'Silla de madera')));
  const isClosed = () => lucia.state().products.product?.blockedRequests;
  await next({ path: '/api/product/*', method: 'PUT', status: 500 });
  expect(await lucia.run(products.updateBlockedRequests(true))).toBe(false);
  expect(isClosed()).toBe(false);
  expect(await lucia.run(products.updateBlockedRequests(true))).toBe(true);
  expect(isClosed()).toBe(true);
});

test('the explanation of what a gift lacks stays until it has been sent', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  lucia.dispatch(products.updateFlagAsIncomplete('Falta una foto'));
  const report = () => products.flagAsIncomplete(1, 'Falta una foto');
  await next({ path: '/api/product/*/flag-as-incomplete', status: 0 });
  expect(await lucia.run(report())).toBe(false);
  expect(lucia.state().products.flagAsIncomplete.message).toBe('Falta una foto');
});

test.each([
  [
    { message: 'Ya no está.', error: 'closed' },
    { text: 'Ya no está.', code: 'closed' },
  ],
  ['Ya no está.', { text: 'Ya no está.' }],
  [undefined, errorModals.UNKNOWN],
])('an offer refused with %j says why', async (body, told) => {
  const lucia = await signIn('lucia@yorbel.test');
  await next({ path: '/api/wish/*/offer', status: 400, body });
  expect(await lucia.run(wishes.offer(1, 2, 'Es tuyo'))).toBe(false);
  expect(lucia.state().global.error).toEqual({ title: 'Error', code: undefined, ...told });
  expect(lucia.state().wishes.isFetching).toBe(false);
});

test('who asks for a gift again, or offers one again, is told why that fails', async () => {
  const [lucia, marcos] = [await signIn('lucia@yorbel.test'), await signIn('marcos@yorbel.test')];
  const giftId = await idOf(marcos, 'Cafetera italiana');
  const wishId = await idOf(lucia, 'Cartulinas y témperas');
  const ways = [
    { by: lucia, ask: (message: string) => products.request(giftId, message, 1), what: 'pedido' },
    {
      by: marcos,
      ask: (message: string) => wishes.offer(wishId, giftId, message),
      what: 'ofrecido',
    },
  ];
  for (const { by, ask, what } of ways) {
    expect(await by.run(ask('Hola'))).toBeTruthy();
    expect(await by.run(ask('¿Sigue ahí?'))).toBe(false);
    expect(by.state().global.error?.text).toMatch(`Ya has ${what} este regalo`);
  }
});

test('an offer opens its chat over the wish', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await next({ path: '/api/wish/*/offer', body: { id: 3, chat: { id: 7 } } });
  expect(await lucia.run(wishes.offer(1, 2, 'Es tuyo'))).toBe(7);
  expect(lucia.sent(navigate)).toMatchObject([
    { routeName: 'MainTab' },
    { routeName: 'Wish', params: { wish: { id: 1 } } },
    { routeName: 'Chat', params: { chatId: 7 } },
  ]);
});
