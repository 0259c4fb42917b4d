import type { Kit } from '../../core/kit/slice';
import {
  appendRows,
  noPages,
  type PagedRows,
  type PagePagination,
  without,
} from '../../core/pagination';
import { type Id, sameId } from '../../core/records';
import { switches } from './tableLines';

/** A slice that is itself a paged list. */
export interface PagedList<Row> extends PagedRows<Row> {
  isFetching: boolean;
  isFetchingLoadmore: boolean;
}
export const emptyList = (perPage: number): PagedList<never> => ({
  ...noPages(perPage),
  isFetching: false,
  isFetchingLoadmore: false,
});

export const nextPage = <Cursor extends { page: number }>(cursor: Cursor) => ({
  ...cursor,
  page: cursor.page + 1,
});

/** How the cursor of a paged list moves. */
export const cursor = <State extends { pagination: PagePagination }>({
  on,
}: Pick<Kit<State>, 'on'>) => ({
  incrementPage: on((state) => ({ ...state, pagination: nextPage(state.pagination) })),
  setNoMore: on((state) => ({ ...state, pagination: { ...state.pagination, noMore: true } })),
});

/** The rows of a paged list and its cursor, which a new first page puts back to its start. */
export const pagedRows = <State extends PagedRows<unknown>>(
  kit: Pick<Kit<State>, 'on'>,
  initial: PagedRows<unknown>,
  append = appendRows,
) => ({
  ...cursor(kit),
  set: kit.on(
    (ids: Id[], byId: State['byId'], pagination: PagePagination = initial.pagination) => ({
      ids,
      byId,
      pagination,
    }),
    (state, { ids, byId, pagination }) => ({ ...state, ids, byId, pagination }),
  ),
  load: kit.on(
    (ids: Id[], byId: State['byId']) => ({ ids, byId }),
    (state, rows) => ({ ...state, ...append(state, rows) }),
  ),
  /** Takes out a row that is no more. */
  drop: kit.on(
    (id: Id) => ({ id }),
    (state, { id }) => ({ ...state, ids: without(state.ids, id) }),
  ),
});

/** All that a slice needs that is itself a paged list. */
export const pagedList = <State extends PagedList<unknown>>(
  kit: Kit<State>,
  initialState: State,
  append = appendRows,
) => ({
  ...pagedRows(kit, initialState, append),
  ...switches(kit, 'Fetching', 'FetchingLoadmore'),
  clean: kit.on(() => initialState),
  get: kit.command(),
  loadMore: kit.command(),
  // Nothing sends this one yet.
  cleanPagination: kit.on((state) => ({ ...state, pagination: initialState.pagination })),
});

/**
 * Stores rows in two fields of a slice, as `set` of a list that isn't paged: in place of the ids
 * held or, with `isLoadMore`, after them.
 */
export const fill = <
  IdsKey extends string,
  ByIdKey extends string,
  State extends Record<IdsKey, Id[]> & Record<ByIdKey, object>,
>(
  { on }: Kit<State>,
  idsKey: IdsKey,
  byIdKey: ByIdKey,
) =>
  on(
    (ids: Id[], byId: State[ByIdKey], isLoadMore?: boolean) => ({ ids, byId, isLoadMore }),
    (state, { ids, byId, isLoadMore }) => ({
      ...state,
      [idsKey]: isLoadMore ? [...new Set([...state[idsKey], ...ids])] : ids,
      [byIdKey]: { ...state[byIdKey], ...byId },
    }),
  );

/** Several lists of one kind, each under its own key: how one is stored and dropped. */
export const keyedLists = <List extends { key: Id }>({
  on,
}: Pick<Kit<Record<Id, List>>, 'on'>) => ({
  set: on(
    (instance: List) => ({ instance }),
    (lists, { instance }) => ({ ...lists, [instance.key]: instance }),
  ),
  drop: on(
    (key: Id) => ({ key }),
    (lists, { key }) => {
      const { [key]: _dropped, ...others } = lists;
      return others;
    },
  ),
});

/** Puts a record in the place of the one with its id, or at the end. */
export const addOrReplace = <Row extends { id: Id }>(list: Row[], row: Row) =>
  list.some(({ id }) => sameId(id, row.id))
    ? list.map((held) => (sameId(held.id, row.id) ? row : held))
    : [...list, row];
