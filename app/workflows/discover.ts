import { appendRepeated } from '../core/pagination';
import type { Page, ProductSummary, WishSummary } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import discover, { tabOf } from '../state/discover';
import { normalize } from '../state/shared/normalizers';
import { NOT_FOUND } from './shared/lostAnswers';
import { nearby } from './shared/pagedLists';
import { bind, busyWith, type Steps } from './shared/steps';

type ProductType = string | undefined;
type Answer = ApiResponse<Page<ProductSummary | WishSummary>>;

/** Shows whose gifts and wishes these are. */
async function showGroup({ api, dispatch, getState, wait }: Steps) {
  const { groupId } = getState().discover.group;
  if (!groupId) return;
  const { ok, data } = await wait(api.groups.get(groupId));
  const now = getState().discover.group;
  if (now.groupId !== groupId) return;
  dispatch(discover.setGroupData(ok && data ? data : (now.group ?? null)));
}

async function loadRows(steps: Steps, productType: ProductType, page: number) {
  const { api, dispatch, getState, wait } = steps;
  const tab = tabOf(productType);
  const { groupId, myFriends, [tab]: asked } = getState().discover.group;
  const { filter, pagination } = asked;
  const query = { groupId, myFriends, status: filter, page, perPage: pagination.perPage };
  const request =
    tab === 'wishes'
      ? nearby(steps, api.wishes.search, query)
      : nearby(steps, api.products.search, query);
  // A member without an address finds the list empty.
  if (!request) return true;
  const answer = await wait<Answer>(request);

  const { [tab]: held, ...now } = getState().discover.group;
  const isSameFeed = now.groupId === groupId && now.myFriends === myFriends;
  if (answer.status === NOT_FOUND && groupId && isSameFeed) {
    dispatch(discover.setGroupGone());
    return true;
  }
  if (!answer.ok || !answer.data) return false;
  const isNextPage = page > 1;
  if (!isSameFeed || held.filter !== filter) return false;
  if (isNextPage && held.pagination !== pagination) return false;

  const rows = normalize(answer.data.data);
  const { ids, byId } = isNextPage ? appendRepeated(held, rows) : rows;
  const noMore = rows.ids.length < pagination.perPage;
  dispatch(discover.setGroupProducts(productType, ids, byId, page, noMore));
  return true;
}

function load(
  steps: Steps,
  productType: ProductType,
  flag: 'Fetching' | 'FetchingMore' | 'Refreshing',
  filter = 'all',
  page = 1,
) {
  steps.dispatch(discover.setGroupDiscoverFilter(productType, filter));
  return busyWith(
    steps,
    (isBusy) => discover[`setGroup${flag}`](productType, isBusy),
    () => loadRows(steps, productType, page),
  );
}

async function open(steps: Steps, productType: ProductType, filter?: string) {
  const rows = load(steps, productType, 'Fetching', filter);
  const [isLoaded] = await Promise.all([rows, showGroup(steps)]);
  return isLoaded;
}

export const discoverWorkers = bind(
  discover,
  {
    getGroupProducts: (steps, { productType }) => open(steps, productType),
    filterGroupProducts: (steps, { productType, filter }) => open(steps, productType, filter),
    refreshGroupProducts: (steps, { productType }) => load(steps, productType, 'Refreshing'),
    getMoreGroupProducts(steps, { productType }) {
      const { filter, pagination } = steps.getState().discover.group[tabOf(productType)];
      if (pagination.noMore) return true;
      return load(steps, productType, 'FetchingMore', filter, pagination.page + 1);
    },
  },
  // The tabs of a feed load side by side.
  { apart: 'productType' },
);
