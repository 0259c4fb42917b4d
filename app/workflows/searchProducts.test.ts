import address from '../state/address';
import { foodCategory } from '../state/categories';
import searchProducts from '../state/searchProducts';
import searchWishes from '../state/searchWishes';
import { searchProductsWorkers } from './searchProducts';
import { searchWishesWorkers } from './searchWishes';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(searchProductsWorkers, searchWishesWorkers);

const home = { lat: 40.4079, lng: -3.6985 };
const anything = { radius: 3000, perPage: 20, withMine: true, category_id: null };

test.each([
  ['gifts', 'nothing but the place', [], { ...home, ...anything, text: null, condition: null }],
  ['wishes', 'nothing but the place', [], { ...home, ...anything, text: '' }],
  [
    'gifts',
    'what is chosen',
    [
      searchProducts.updateText('pan'),
      searchProducts.updateCategory(foodCategory),
      searchProducts.updateKeysLess(true),
      searchProducts.updateAddress({ lat: 0, lng: 0 }),
      searchProducts.updateRadius(5),
    ],
    {
      ...anything,
      lat: 0,
      lng: 0,
      radius: 5,
      text: 'pan',
      category_id: 8,
      condition: null,
      keysLess: true,
    },
  ],
  [
    'wishes',
    'no place without one',
    [searchWishes.updateAddress(null), address.clean()],
    { ...anything, text: '', lat: undefined, lng: undefined },
  ],
])('a search for %s sends %s', async (items, _, choices, query) => {
  const lucia = await signIn('lucia@yorbel.test');
  const isGifts = items === 'gifts';
  const search = jest.spyOn(isGifts ? lucia.api.products : lucia.api.wishes, 'search');
  for (const choice of choices) lucia.dispatch(choice);
  await lucia.run(isGifts ? searchProducts.get() : searchWishes.get());
  expect(search.mock.lastCall?.[0]).toEqual(query);
});

test.each([
  ['gifts', 'product', searchProducts],
  ['wishes', 'wish', searchWishes],
] as const)('%s found after their page has closed fill no other list', async (_, path, search) => {
  const lucia = await signIn('lucia@yorbel.test');
  await next({ path: `/api/${path}/search`, delay: 50 });
  const late = lucia.run(search.get());
  lucia.dispatch(search.clean());
  expect(await late).toBe(false);
  expect(lucia.state().searchProducts.ids).toEqual([]);
  expect(lucia.state().searchWishes.ids).toEqual([]);
  expect(await lucia.run(search.get())).not.toBe(false);
});

test('a search far from everything says how far away its results are', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  lucia.dispatch(searchProducts.updateAddress({ lat: 41.39, lng: 2.17 }));
  await lucia.run(searchProducts.get());
  const { ids, nearbyResults, nearbyDistance } = lucia.state().searchProducts;
  expect(ids).toHaveLength(20);
  expect(nearbyResults).toBe(false);
  expect(nearbyDistance).toBeGreaterThan(100_000);
});
