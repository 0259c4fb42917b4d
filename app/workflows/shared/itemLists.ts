import type { UnknownAction } from '@reduxjs/toolkit';
import type { Rows } from '../../core/pagination';
import type { ActivityItem, Id } from '../../core/records';
import type { ApiResponse } from '../../core/rest/client';
import type { ItemsFilter } from '../../core/rest/products';
import profile from '../../state/profile';
import { normalize } from '../../state/shared/normalizers';
import { busyWith, type Steps } from './steps';

type Store = (ids: Id[], byId: Rows<ActivityItem>['byId'], isNext: boolean) => UnknownAction;
type Ask = (steps: Steps, query: ItemsFilter) => Promise<ApiResponse<ActivityItem[]>>;

/** All gifts of a member, or those in the state that the filter names. */
export const giftsOf: Ask = ({ api: { products } }, query) =>
  query.filter ? products.getGifts(query) : products.giveList(query.userId);
export const wishesOf: Ask = ({ api: { wishes } }, query) =>
  query.filter ? wishes.getWishes(query) : wishes.list(query.userId);

export const isNextPage = ({ page = 1 }: { page?: number }) => page > 1;

/**
 * Stores a member's items, those of a next page after the ones held, unless the list shows another
 * member's by then.
 */
export async function takeItems(
  steps: Steps,
  ask: Ask,
  query: ItemsFilter,
  set: Store,
  isShown = () => true,
) {
  const { ok, data } = await steps.wait(ask(steps, query));
  if (!ok || !data || !isShown()) return false;
  const { ids, byId } = normalize(data);
  steps.dispatch(set(ids, byId, isNextPage(query)));
  return true;
}

/** Loads how many of a member's items need a look. */
export async function loadItemsSummary(
  { api, dispatch, wait }: Steps,
  userId: Id,
  isShown = () => true,
) {
  const { ok, data } = await wait(api.products.mySummary(userId));
  if (ok && data && isShown()) dispatch(profile.setSummary(data.summary));
}

/** Loads a list of the signed-in member's own items. */
export const loadMine =
  (
    ask: Ask,
    slice: Record<'setFetching' | 'setFetchingMore', (isBusy: boolean) => UnknownAction>,
    set: Store,
  ) =>
  async (steps: Steps, query: Omit<ItemsFilter, 'userId'>) => {
    const { user } = steps.getState().auth;
    if (!user) return false;
    const setBusy = isNextPage(query) ? slice.setFetchingMore : slice.setFetching;
    const isLoaded = await busyWith(steps, setBusy, () =>
      takeItems(steps, ask, { ...query, userId: user.id }, set),
    );
    await loadItemsSummary(steps, user.id);
    return isLoaded;
  };
