import myProducts from '../state/myProducts';
import { normalize } from '../state/shared/normalizers';
import { giftsOf, loadMine } from './shared/itemLists';
import { bind, busyWith } from './shared/steps';

export const myProductsWorkers = bind(myProducts, {
  getGive: loadMine(giftsOf, myProducts, myProducts.setGive),

  /** The gifts that the member asked for. */
  getWish: (steps) =>
    busyWith(steps, myProducts.setFetching, async () => {
      const { api, dispatch, getState, wait } = steps;
      const { user } = getState().auth;
      if (!user) return false;
      const [open, archive] = await wait(
        Promise.all([api.products.wishList(user.id), api.products.wishListArchive(user.id)]),
      );
      if (!open.ok || !open.data || !archive.ok || !archive.data) return false;
      const [openIds, archiveIds] = [open.data, archive.data].map((rows) => normalize(rows).ids);
      const { byId } = normalize([...open.data, ...archive.data]);
      dispatch(myProducts.setWish(openIds ?? [], archiveIds ?? [], byId));
      return true;
    }),
  /** The gifts that can be offered for a wish. */
  getGiveAvailable: (steps) =>
    busyWith(steps, myProducts.setFetching, async () => {
      const { api, dispatch, getState, wait } = steps;
      const { user } = getState().auth;
      if (!user) return false;
      const query = { userId: user.id, params: { simple: true } } as const;
      const { ok, data } = await wait(api.products.giveListAvailable(query));
      if (!ok || !data) return false;
      const { ids, byId } = normalize(data);
      dispatch(myProducts.setGiveAvailable(ids, byId));
      return true;
    }),
});
