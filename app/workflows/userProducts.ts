import type { ActivityItem, Id, UserSummary } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import { normalize } from '../state/normalizers';
import profile from '../state/profile';
import userProducts from '../state/userProducts';
import { bind, busy, type Steps } from './steps';

interface Asked {
  user: UserSummary;
  filter?: string;
  page?: number;
}
/** What differs between a member's gifts and wishes. */
interface Kind {
  flag: 'ProductsFetching' | 'WishesFetching';
  ask(
    steps: Steps,
    userId: Id,
    filter?: string,
    page?: number,
  ): Promise<ApiResponse<ActivityItem[]>>;
  set: typeof userProducts.setGive;
}
const gifts: Kind = {
  flag: 'ProductsFetching',
  ask: ({ api }, userId, filter, page) =>
    filter ? api.products.getGifts({ userId, filter, page }) : api.products.giveList(userId),
  set: userProducts.setGive,
};
const wishes: Kind = {
  flag: 'WishesFetching',
  ask: ({ api }, userId, filter, page) =>
    filter ? api.wishes.getWishes({ userId, filter, page }) : api.wishes.list(userId),
  set: userProducts.setWish,
};

function loadItems(steps: Steps, { flag, ask, set }: Kind, { user, filter, page = 1 }: Asked) {
  const { dispatch, wait } = steps;
  const isNext = page > 1;
  dispatch(userProducts.set(user));
  return busy(steps, userProducts, isNext ? `${flag}More` : flag, async () => {
    const { ok, data } = await wait(ask(steps, user.id, filter, page));
    if (!ok || !data) return false;
    const { ids, byId } = normalize(data);
    dispatch(set(ids, byId, isNext));
    return true;
  });
}
async function loadSummary({ api, dispatch, wait }: Steps, { user }: Asked) {
  const { ok, data } = await wait(api.products.mySummary(user.id));
  if (ok && data) dispatch(profile.setSummary(data.summary));
}

const load =
  (...kinds: Kind[]) =>
  async (steps: Steps, asked: Asked) => {
    const items = Promise.all(kinds.map((kind) => loadItems(steps, kind, asked)));
    const [areLoaded] = await Promise.all([items, loadSummary(steps, asked)]);
    return areLoaded.every(Boolean);
  };

export const userProductsWorkers = bind(userProducts, {
  get: load(gifts, wishes),
  getGive: load(gifts),
  getWish: load(wishes),
});
