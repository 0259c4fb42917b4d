import { navigate } from '../core/navigator/navigator';
import type { OnboardingFlags, UserProfile } from '../core/records';
import { getMainAddress } from '../state/address';
import auth from '../state/auth';
import myProfile from '../state/myProfile';
import products from '../state/products';
import publish from '../state/publish';
import { productsWorkers } from './products';
import { publishWorkers } from './publish';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(productsWorkers, publishWorkers);

const picture = { mime: 'image/png', data: 'iVBORw0KGgo=' };

test('a gift is written, published and edited, and nothing of it is lost on the way', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const draft = () => lucia.state().publish;
  const failOnce = (method: string, path: string) => next({ method, path, status: 500 });

  await failOnce('POST', '/api/product/image');
  expect(await lucia.run(publish.uploadImage(picture))).toBe(false);
  for (const _ of [1, 2]) await lucia.run(publish.uploadImage(picture));
  const [first, second] = draft().images;
  const third = await lucia.run(publish.uploadImage(picture, first));
  expect(draft().images).toEqual([third, second]);
  expect(third).not.toEqual(first);

  const address = getMainAddress(lucia.state());
  lucia.dispatch(publish.update({ title: 'Mesa', category: 3, condition: 'GOOD', address }));
  const written = draft();
  await failOnce('POST', '/api/product');
  expect(await lucia.run(publish.publishProduct())).toBe(false);
  expect(draft()).toEqual(written);
  const id = await lucia.run(publish.publishProduct());
  expect(draft()).toMatchObject({
    id,
    hasPublished: true,
    isSending: false,
    published: { name: 'Mesa', photos: written.images, photo: written.images[0]?.image.url },
  });

  await lucia.run(products.getProduct(Number(id)));
  lucia.dispatch(publish.update({ title: 'Mesa redonda' }));
  expect(await lucia.run(publish.updateProduct())).toBe(id);
  expect(lucia.state().products.product?.name).toBe('Mesa redonda');
  expect(lucia.state().navigator.routes[0]?.routes).toMatchObject([
    { routeName: 'MainTab' },
    { routeName: 'Product', params: { product: { id, name: 'Mesa redonda' } } },
  ]);
});

test('what is answered after the member has left stays out of the next draft', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const address = getMainAddress(lucia.state());
  const write = (title: string) =>
    lucia.dispatch(publish.update({ title, category: 3, condition: 'GOOD', address }));
  write('Silla');
  await next({ path: '/api/product/image', delay: 50 });
  await next({ path: '/api/product', method: 'POST', delay: 50 });
  const chair = [publish.uploadImage(picture), publish.publishProduct()].map(lucia.run);
  lucia.dispatch(publish.cleanAll());
  write('Mesa');
  const table = await lucia.run(publish.publishProduct());
  const [image, id] = await Promise.all(chair);
  expect(image).toBeTruthy();
  expect(id).not.toBe(table);
  expect(lucia.state().publish).toMatchObject({ id: table, images: [], published: { id: table } });
});

const fault = { error: 'location', location_name: ['Falta la calle.', 'Falta la ciudad.'] };
const told = { title: 'Error', text: 'Falta la calle.\nFalta la ciudad.', code: 'location' };
const gone = {
  title: 'Ups',
  text: 'El deseo que buscas no está disponible.',
  button: 'Ok',
  callback: navigate('MainTab'),
};
const refusal = { error: 'name', message: 'Falta el nombre.' };
test.each([
  ['publishProduct', 422, fault, told],
  ['publishWish', 422, fault, told],
  ['updateWish', 422, fault, told],
  ['updateProduct', 422, { error: 'price' }, null],
  ['updateProduct', 400, refusal, { title: 'Error', text: 'Falta el nombre.', code: 'name' }],
  ['updateWish', 400, refusal, null],
  ['publishProduct', 0, undefined, null],
  ['updateWish', 404, undefined, gone],
] as const)('%s refused with %i and %j tells the member %j', async (name, status, body, error) => {
  const lucia = await signIn('lucia@yorbel.test');
  lucia.dispatch(publish.update({ id: 1 }));
  await next({ path: name.startsWith('update') ? '/api/*/1' : '/api/*', status, body });
  expect(await lucia.run(publish[name]())).toBe(false);
  expect(lucia.state().global.error).toEqual(error);
  expect(lucia.state().publish).toMatchObject({ isSending: false, hasPublished: false });
});

test('a published wish counts among the first steps at once', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const onboarding = { request_a_wish: false } as OnboardingFlags;
  lucia.dispatch(auth.setUser({ ...(lucia.state().auth.user as UserProfile), onboarding }));
  lucia.dispatch(myProfile.set({ ...(lucia.state().auth.user as UserProfile), onboarding }));
  const address = getMainAddress(lucia.state());
  lucia.dispatch(publish.update({ title: 'Mesa', category: 3, address }));
  expect(await lucia.run(publish.publishWish())).toBeTruthy();
  expect(lucia.state()).toMatchObject({
    auth: { user: { onboarding: { request_a_wish: true } } },
    myProfile: { profile: { onboarding: { request_a_wish: true } } },
  });
});
