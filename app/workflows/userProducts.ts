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

const isShown = ({ getState }: Steps, { id }: UserSummary) =>
  sameId(getState().userProducts.user?.id, id);

function loadItems(steps: Steps, { flag, ask, set }: Kind, { user, ...query }: Asked) {
  steps.dispatch(userProducts.set(user));
  return busy(steps, userProducts, isNextPage(query) ? `${flag}More` : flag, () =>
    takeItems(steps, ask, { ...query, userId: user.id }, set, () => isShown(steps, user)),
  );
}

const load =
  (...kinds: Kind[]) =>
  async (steps: Steps, asked: Asked) => {
    const items = Promise.all(kinds.map((kind) => loadItems(steps, kind, asked)));
    const { user } = asked;
    const summary = loadItemsSummary(steps, user.id, () => isShown(steps, user));
    const [areLoaded] = await Promise.all([items, summary]);
    return areLoaded.every(Boolean);
  };

export const userProductsWorkers = bind(userProducts, {
  get: load(gifts, wishes),
  getGive: load(gifts),
  getWish: load(wishes),
});
