import type { ActivityItem } from '../core/records';
import { errorModals } from '../state/dialogs/errors';
import products from '../state/products';
import requests from '../state/requests';
import requestsV2 from '../state/requestsV2';
import { productsWorkers } from './products';
import { requestsWorkers } from './requests';
import { requestsV2Workers } from './requestsV2';
import { type Phone, withWorkers } from './testing';

const { next, signIn } = withWorkers(productsWorkers, requestsWorkers, requestsV2Workers);

test.each([
  ['older', requests, ({ state }: Phone) => state().requests.idsProducts],
  ['newer', requestsV2, ({ state }: Phone) => state().requestsV2.products.map(({ id }) => id)],
])(
  'the %s chat list is refreshed as far as it was read, and goes on from there',
  async (_, slice, idsOf) => {
    const lucia = await signIn('lucia@yorbel.test');
    await lucia.run(slice.listProducts());
    const all = idsOf(lucia);
    lucia.dispatch(slice.clean());
    lucia.dispatch(slice.setProductsPerPage(2));
    for (const command of [slice.listProducts, slice.loadMoreProducts, slice.listProducts]) {
      expect(await lucia.run(command())).toBe(true);
    }
    expect(idsOf(lucia)).toEqual(all.slice(0, 4));
    expect(await lucia.run(slice.loadMoreProducts())).toBe(true);
    expect(idsOf(lucia)).toEqual(all.slice(0, 8));
  },
);

test('a rejected request leaves the list, whatever its place, and a kept one stays', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const query = { page: 1, perPage: 50, simple: true, type: 'PRODUCTS' } as const;
  const { ok, data } = await lucia.api.productsRequests.listProducts(query);
  const { id: productId = 0 } =
    (ok && data?.find(({ title }) => title === 'Bicicleta de paseo roja')) || {};
  await lucia.run(products.getRequests(productId));
  const askers = () => lucia.state().products.requests.map(({ user }) => user.name);
  expect(askers()).toEqual(['Ana', 'Omar', 'Teo']);

  const [, omar] = lucia.state().products.requests;
  const reject = () => requests.reject(omar?.id ?? 0, { productId, requestIndex: 0 });
  await next({ path: '/api/product/*/request/pending', status: 500, times: 2 });
  await next({ path: '/api/product-request/*', method: 'DELETE', status: 500 });
  expect(await lucia.run(reject())).toBe(false);
  expect(askers()).toEqual(['Ana', 'Omar', 'Teo']);
  expect(await lucia.run(reject())).toBe(true);
  expect(askers()).toEqual(['Ana', 'Teo']);
  expect(await lucia.run(requests.accept(omar?.id ?? 0, { productId }))).toBe(false);
  expect(lucia.state().global.error).toBe(errorModals.REQUEST_ENDED);
  expect(lucia.state()).toMatchObject({ loading: { show: false }, requests: { isSending: false } });
});

test("an answer about one gift doesn't keep another one's list from loading", async () => {
  const [lucia, marcos] = [await signIn('lucia@yorbel.test'), await signIn('marcos@yorbel.test')];
  const { data } = await lucia.api.products.giveList(lucia.state().auth.user?.id ?? 0);
  const idOf = (name: string) =>
    (data as ActivityItem[]).find(({ title }) => title === name)?.id ?? 0;
  const [bicycle, kite] = [idOf('Bicicleta de paseo roja'), idOf('Cometa de colores')];
  const params = { message: '¿Vuela?', bid: 1 };
  await marcos.api.products.requestProduct({ productId: kite, params });
  await lucia.run(products.getRequests(bicycle));
  const ana = lucia.state().products.requests[0]?.id ?? 0;

  await next({ path: `/api/product/${kite}/request/pending`, delay: 100 });
  const ends = [products.getRequests(kite), requests.accept(ana, { productId: bicycle })];
  expect(await Promise.all(ends.map(lucia.run))).toEqual([true, true]);
  const shown = lucia.state().products.requests.map(({ user, status }) => [user.name, status]);
  expect(shown).toContainEqual(['Ana', 'accepted']);
  expect(shown).toContainEqual(['Marcos', 'requested']);
});

test.each([
  ['ines', 'Sara ya está disfrutando de tu regalo Mochila escolar.'],
  ['sara', 'Ya estás disfrutando tu regalo Mochila escolar.'],
])('%s is reminded to rate the other side', async (name, text) => {
  const phone = await signIn(`${name}@yorbel.test`);
  const { ok, data } = await phone.api.productsRequests.pending();
  if (ok && data) phone.dispatch(requests.showPending(data));
  expect(phone.state().global.modalRequest?.text).toContain(text);
});
