import { sameId, type UserSummary } from '../core/records';
import userProducts from '../state/userProducts';
import { giftsOf, isNextPage, loadItemsSummary, takeItems, wishesOf } from './shared/itemLists';
import { bind, busy, type Steps } from './shared/steps';

interface Asked {
  user: UserSummary;
  filter?: string;
  page?: number;
  perPage?: number;
}

const gifts = { flag: 'ProductsFetching', ask: giftsOf, set: userProducts.setGive } as const;
const wishes = { flag: 'WishesFetching', ask: wishesOf, set: userProducts.setWish } as const;
type Kind = typeof gifts | typeof wishes;

function loadItems(steps: Steps, { flag, ask, set }: Kind, { user, ...query }: Asked) {
  const isShown = () => sameId(steps.getState().userProducts.user?.id, user.id);
  steps.dispatch(userProducts.set(user));
  return busy(steps, userProducts, isNextPage(query) ? `${flag}More` : flag, () =>
    takeItems(steps, ask, { ...query, userId: user.id }, set, isShown),
  );
}

const load =
  (...kinds: Kind[]) =>
  async (steps: Steps, asked: Asked) => {
    const items = Promise.all(kinds.map((kind) => loadItems(steps, kind, asked)));
    const [areLoaded] = await Promise.all([items, loadItemsSummary(steps, asked.user.id)]);
    return areLoaded.every(Boolean);
  };

export const userProductsWorkers = bind(userProducts, {
  get: load(gifts, wishes),
  getGive: load(gifts),
  getWish: load(wishes),
});
