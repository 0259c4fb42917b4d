import { errorModals } from '../../state/dialogs/errors';
import myFavorites from '../../state/myFavorites';
import myProducts from '../../state/myProducts';
import myWishes from '../../state/myWishes';
import { myFavoritesWorkers } from '../myFavorites';
import { myProductsWorkers } from '../myProducts';
import { myWishesWorkers } from '../myWishes';
import { withWorkers } from '../testing';

const { next, signIn } = withWorkers(myFavoritesWorkers, myProductsWorkers, myWishesWorkers);

test('own lists load by state and page, and a failure leaves them', async () => {
  const marcos = await signIn('marcos@yorbel.test');
  const gifts = () => marcos.state().myProducts;
  expect(await marcos.run(myProducts.getGive())).toBe(true);
  const all = gifts().giveIds;
  await marcos.run(myProducts.getGive('all', 1, 2));
  await marcos.run(myProducts.getGive('all', 2, 2));
  expect(gifts().giveIds).toEqual(all.slice(0, 4));
  expect(marcos.state().profile.summary?.gifts).toHaveProperty('inProcess');

  const lists = [myProducts.getGive(), myProducts.getWish(), myProducts.getGiveAvailable()];
  for (const list of [...lists, myWishes.get()]) expect(await marcos.run({ ...list })).toBe(true);
  const before = marcos.state();
  expect(before.myProducts.wishIds).not.toEqual([]);
  expect(before.myProducts.giveAvailableIds).not.toEqual([]);
  expect(before.myWishes.ids).not.toEqual([]);
  const paths = ['give-list', 'wish-list/archive', 'give-available-list', 'wishes/list'];
  for (const path of paths) await next({ path: `/api/user/*/${path}`, status: 500 });
  for (const list of [...lists, myWishes.get()]) expect(await marcos.run({ ...list })).toBe(false);
  expect(marcos.state().myProducts).toEqual(before.myProducts);
  expect(marcos.state().myWishes).toEqual(before.myWishes);
  expect(marcos.state().myProducts.isFetching).toBe(false);
});

test('favourites taken back at once all go, one that fails stays', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const { ok, data } = await lucia.api.products.search({
    lat: 40.4,
    lng: -3.7,
    radius: 3000,
    perPage: 3,
  });
  const liked = ok && data ? data.data.map(({ id }) => id) : [];
  for (const productId of liked) {
    await lucia.api.products.like({ productId, params: { liked: true } });
  }
  expect(await lucia.run(myFavorites.getGifts())).toBe(true);
  const { giftsIds } = lucia.state().myFavorites;
  expect(giftsIds).toEqual(expect.arrayContaining(liked));
  expect(lucia.state().myFavorites.productsCount).toBe(giftsIds.length);

  const [kept = 0, ...others] = liked;
  await next({ path: `/api/product/${kept}/like`, status: 500 });
  const removed = liked.map((id) => lucia.run(myFavorites.removeFavoriteProduct(String(id))));
  expect(await Promise.all(removed)).toEqual([false, true, true]);
  expect(lucia.state().global.error).toBe(errorModals.UNKNOWN);
  expect(lucia.state().myFavorites.giftsIds).toEqual(
    giftsIds.filter((id) => !others.includes(id as number)),
  );

  await next({ path: '/api/wish/favorites', status: 0 });
  expect(await lucia.run(myFavorites.getWishes())).toBe(false);
  expect(lucia.state().myFavorites.isWishFetching).toBe(false);
});
