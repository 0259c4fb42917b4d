import type { UnknownAction } from '@reduxjs/toolkit';
import { type PagePagination, Paginator, pageMetaHelpers, type Rows } from '../../core/pagination';
import type { Id, ItemSearchQuery, Page } from '../../core/records';
import type { ApiResponse } from '../../core/rest/client';
import type { PageQuery } from '../../core/rest/endpoint';
import { getMainAddress } from '../../state/address';
import type { RootState } from '../../state/root';
import { normalize } from '../../state/shared/normalizers';
import { busy, type Steps } from './steps';

type Creator = () => UnknownAction;

interface Cursor {
  setNoMore: Creator;
  incrementPage: Creator;
}
/** The creators of a slice that is a paged list. */
interface PagedSlice<Row> extends Cursor {
  set(ids: Id[], byId: Rows<Row>['byId']): UnknownAction;
  load(ids: Id[], byId: Rows<Row>['byId']): UnknownAction;
  setFetching: Creator;
  unsetFetching: Creator;
  setFetchingLoadmore: Creator;
  unsetFetchingLoadmore: Creator;
}
export type Which = 'first' | 'next';
/** Makes the request for a page, or none when it lacks something. */
type Ask<Answer> = (query: PageQuery) => Promise<ApiResponse<Answer>> | undefined;

/** Emptying a list also takes its busy flags away. */
export const isBusy = (list: Record<'isFetching' | 'isFetchingLoadmore', boolean>) =>
  list.isFetching || list.isFetchingLoadmore;

/** The busy flag of a list: `busy(steps, friends, flagOf(which), …)`. */
export const flagOf = (which: Which) => (which === 'first' ? 'Fetching' : 'FetchingLoadmore');

export const rowsOf = <Row>(data: Row[] | Page<Row>) => (Array.isArray(data) ? data : data.data);

/** A page with its place in the list says whether it is the last one, a bare one by being short. */
const isLastPage = (data: unknown[] | Page<unknown>, perPage: number) =>
  !Array.isArray(data) && data.meta
    ? pageMetaHelpers.getNoMore(data.meta)
    : rowsOf(data).length < perPage;

/**
 * Asks for a page, stores its rows and moves the cursor. Gives the page, or false when it failed or
 * came too late.
 */
export async function takePage<Row, Answer extends Row[] | Page<Row>>(
  { dispatch, wait }: Steps,
  slice: Cursor,
  which: Which,
  cursor: () => PagePagination,
  ask: Ask<Answer>,
  store: (rows: Row[]) => UnknownAction,
  isAwaited = () => true,
) {
  const asked = cursor();
  const { page, perPage } = asked;
  const request = ask({ page: which === 'first' ? 1 : page, perPage });
  const answer = request && (await wait(request));
  if (!answer?.ok || !answer.data || !isAwaited()) return false;
  // The list has started anew meanwhile, perhaps with another search.
  if (which === 'next' && cursor() !== asked) return false;
  dispatch(store(rowsOf<Row>(answer.data)));
  if (isLastPage(answer.data, perPage)) dispatch(slice.setNoMore());
  dispatch(slice.incrementPage());
  return answer.data;
}

/**
 * The same for a slice that is a paged list; it shows that it is busy. `isAwaited` tells whether the
 * answer still has a place, where the list may be emptied meanwhile.
 */
export function loadPage<Row extends { id: Id }, Answer extends Row[] | Page<Row>>(
  steps: Steps,
  slice: PagedSlice<Row>,
  which: Which,
  cursor: () => PagePagination,
  ask: Ask<Answer>,
  isAwaited?: () => boolean,
) {
  const store = (rows: Row[]) => {
    const { ids, byId } = normalize(rows);
    return (which === 'first' ? slice.set : slice.load)(ids, byId);
  };
  return busy(steps, slice, flagOf(which), () =>
    takePage(steps, slice, which, cursor, ask, store, isAwaited),
  );
}

/** The same for one of several lists of a kind, filed by key. */
export async function loadKeyedPage<Row extends { id: Id }>(
  { dispatch, getState, wait }: Steps,
  which: Which,
  key: Id,
  listsOf: (state: RootState) => Record<Id, Paginator<Row>>,
  ask: (query: PageQuery) => Promise<ApiResponse<Row[]>>,
  set: (list: Paginator<Row>) => UnknownAction,
) {
  const start = Paginator.create<Row>(key);
  const held = () => (which === 'next' && listsOf(getState())[key]) || start;
  const asked = held().pagination;
  const { page, perPage } = asked;
  const { ok, data } = await wait(ask({ page, perPage }));
  const list = held();
  // The list has started anew meanwhile, or its screen was closed.
  if (!ok || !data || list.pagination !== asked) return false;
  dispatch(set(Paginator.set(list, normalize(data))));
  return true;
}

/** Searches for items near the main address; without one there is nothing to ask for. */
export function nearby<Answer>(
  { getState }: Steps,
  search: (query: ItemSearchQuery) => Answer,
  query: Partial<ItemSearchQuery> & PageQuery,
) {
  const place = getMainAddress(getState());
  if (!place) return undefined;
  return search({ lat: place.lat, lng: place.lng, radius: 3000, simple: true, ...query });
}
