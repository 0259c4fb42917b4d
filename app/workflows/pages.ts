import type { UnknownAction } from '@reduxjs/toolkit';
import type { PagePagination, Rows } from '../core/pagination';
import type { Id, Page } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import { normalize } from '../state/normalizers';
import { busy, type Steps } from './steps';

type Creator = () => UnknownAction;

/** The creators of a slice that is a paged list. */
interface PagedSlice<Row> {
  set(ids: Id[], byId: Rows<Row>['byId']): UnknownAction;
  load(ids: Id[], byId: Rows<Row>['byId']): UnknownAction;
  setNoMore: Creator;
  incrementPage: Creator;
  setFetching: Creator;
  unsetFetching: Creator;
  setFetchingLoadmore: Creator;
  unsetFetchingLoadmore: Creator;
}
type Answer<Row> = ApiResponse<Row[] | Page<Row>>;

export const rowsOf = <Row>(data: Row[] | Page<Row>) => (Array.isArray(data) ? data : data.data);

/** A page with its place in the list says whether it is the last one, a bare one by being short. */
export const isLastPage = (data: unknown[] | Page<unknown>, perPage: number) =>
  !Array.isArray(data) && data.meta
    ? data.meta.current_page >= data.meta.last_page
    : rowsOf(data).length < perPage;

/**
 * Loads the first or the next page of a paged list: shows that it is busy, stores the rows and
 * moves the cursor. `ask` makes the request, or none when it lacks something.
 */
export function loadPage<Row extends { id: Id }>(
  steps: Steps,
  slice: PagedSlice<Row>,
  which: 'first' | 'next',
  { page, perPage }: PagePagination,
  ask: (cursor: { page: number; perPage: number }) => Promise<Answer<Row>> | undefined,
) {
  const { dispatch, wait } = steps;
  const isFirst = which === 'first';
  return busy(steps, slice, isFirst ? 'Fetching' : 'FetchingLoadmore', async () => {
    const request = ask({ page: isFirst ? 1 : page, perPage });
    const answer = request && (await wait(request));
    if (!answer?.ok || !answer.data) return undefined;
    const { ids, byId } = normalize(rowsOf(answer.data));
    dispatch((isFirst ? slice.set : slice.load)(ids, byId));
    if (isLastPage(answer.data, perPage)) dispatch(slice.setNoMore());
    dispatch(slice.incrementPage());
    return answer.data;
  });
}
