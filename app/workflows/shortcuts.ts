/*
 * Loads a member's wishes and gifts side by side and stores them in one action, with the fetching
 * flag on meanwhile.
 */
import { normalize } from '../state/shared/normalizers';
import shortcuts from '../state/shortcuts';
import { bind, busy, failToShow } from './shared/steps';

export const shortcutsWorkers = bind(shortcuts, {
  get: (steps) =>
    busy(steps, shortcuts, 'Fetching', async () => {
      const { api, dispatch, getState, wait } = steps;
      const { user } = getState().auth;
      if (!user) return false;
      const all = { page: 1, perPage: 10_000, simple: true, type: 'PRODUCTS' } as const;
      const [asked, given] = await wait(
        Promise.all([api.products.wishList(user.id), api.productsRequests.listProducts(all)]),
      );
      if (!asked.ok || !asked.data || !given.ok || !given.data) return failToShow(steps);
      const wishes = normalize(asked.data);
      const gifts = normalize(given.data);
      // A product in both lists keeps the entry from the gifts, because their spread comes last.
      dispatch(shortcuts.set(wishes.ids, gifts.ids, { ...wishes.byId, ...gifts.byId }));
      return true;
    }),
});
