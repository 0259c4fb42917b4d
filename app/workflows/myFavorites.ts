import type { UnknownAction } from '@reduxjs/toolkit';
import { type Rows, without } from '../core/pagination';
import type { ActivityItem, Id, Page } from '../core/records';
import type { Api } from '../core/rest/api';
import type { ApiResponse } from '../core/rest/client';
import type { PageQuery } from '../core/rest/endpoint';
import myFavorites from '../state/myFavorites';
import type { RootState } from '../state/root';
import { normalize } from '../state/shared/normalizers';
import { gift, wish } from './shared/items';
import { goneOr, settle } from './shared/lostAnswers';
import { bind, busyWith, fail, failToShow, type Steps } from './shared/steps';

interface Kind {
  ask(api: Api, query: PageQuery): Promise<ApiResponse<Page<ActivityItem>>>;
  item: typeof gift | typeof wish;
  rows(state: RootState): Rows<ActivityItem>;
  set(ids: Id[], byId: Rows<ActivityItem>['byId']): UnknownAction;
  setCount(count: number): UnknownAction;
  setFetching(isFetching: boolean): UnknownAction;
}
const gifts: Kind = {
  ask: ({ products }, query) => products.favoritesGifts(query),
  item: gift,
  rows: ({ myFavorites: { giftsIds, giftsById } }) => ({ ids: giftsIds, byId: giftsById }),
  set: myFavorites.setGifts,
  setCount: myFavorites.setProductsCount,
  setFetching: myFavorites.setGiftFetching,
};
const wishes: Kind = {
  ask: ({ products }, query) => products.favoritesWishes(query),
  item: wish,
  rows: ({ myFavorites: { wishesIds, wishesById } }) => ({ ids: wishesIds, byId: wishesById }),
  set: myFavorites.setWishes,
  setCount: myFavorites.setWishesCount,
  setFetching: myFavorites.setWishFetching,
};

const load = (kind: Kind) => (steps: Steps) =>
  busyWith(steps, kind.setFetching, async () => {
    const { api, dispatch, wait } = steps;
    const [list, summary] = await wait(
      Promise.all([kind.ask(api, { page: 1, perPage: 10_000 }), api.products.favoritesSummary()]),
    );
    if (summary.ok && summary.data) {
      dispatch(myFavorites.setWishesCount(summary.data.wishes));
      dispatch(myFavorites.setProductsCount(summary.data.products));
    }
    if (!list.ok || !list.data) return failToShow(steps);
    const { ids, byId } = normalize(list.data.data);
    dispatch(kind.set(ids, byId));
    return true;
  });

const remove =
  (kind: Kind) =>
  async (steps: Steps, { id }: { id: Id }) => {
    const { api } = steps;
    const { calls, like } = kind.item;
    const { ok } = await settle<unknown>(steps, like(api, id, false), () =>
      goneOr<{ liked: boolean }>(calls(api).get(id), ({ liked }) => !liked),
    );
    if (!ok) return fail(steps);
    const { ids, byId } = kind.rows(steps.getState());
    const left = without(ids, id);
    steps.dispatch(kind.set(left, byId));
    steps.dispatch(kind.setCount(left.length));
    return true;
  };

export const myFavoritesWorkers = bind(
  myFavorites,
  {
    getGifts: load(gifts),
    getWishes: load(wishes),
    removeFavoriteProduct: remove(gifts),
    removeFavoriteWish: remove(wishes),
  },
  { queued: ['removeFavoriteProduct', 'removeFavoriteWish'] },
);
