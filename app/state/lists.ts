import type { Kit } from '../core/kit/slice';
import type { Id } from '../core/records';

/** A list kept as ids in display order and one record for each. */
export interface Rows<Row> {
  ids: Id[];
  byId: Record<Id, Row>;
}
export const noRows: Rows<never> = { ids: [], byId: {} };

/** Where a paged list is: `page` is the next one to ask for. */
export interface PagePagination {
  page: number;
  perPage: number;
  noMore: boolean;
}
export const firstPage = (perPage: number): PagePagination => ({ page: 1, perPage, noMore: false });

export interface PagedRows<Row> extends Rows<Row> {
  pagination: PagePagination;
}
export const noPages = (perPage: number): PagedRows<never> => ({
  ...noRows,
  pagination: firstPage(perPage),
});

/** Appends a page; ids already listed keep their place, new records replace old ones. */
export const appendRows = <Row>(list: Rows<Row>, { ids, byId }: Rows<Row>): Rows<Row> => ({
  ids: [...new Set([...list.ids, ...ids])],
  byId: { ...list.byId, ...byId },
});

/** `ids` and `byId` as the parameters of an action. */
export const rowsOf = <Row>(ids: Id[], byId: Record<Id, Row>) => ({ ids, byId });

/** The busy flags of a list that loads a first page and further ones. */
export const fetching = <State extends { isFetching: boolean }>({ patch }: Kit<State>) =>
  patch({
    setFetching: { isFetching: true } as Partial<State>,
    unsetFetching: { isFetching: false } as Partial<State>,
  });
export const fetchingMore = <State extends { isFetchingLoadmore: boolean }>({
  patch,
}: Kit<State>) =>
  patch({
    setFetchingLoadmore: { isFetchingLoadmore: true } as Partial<State>,
    unsetFetchingLoadmore: { isFetchingLoadmore: false } as Partial<State>,
  });

/** A slice that is itself a paged list: its rows, its cursor and how both move. */
export const pages = <Row, State extends PagedRows<Row>>({ on }: Kit<State>, perPage: number) => ({
  set: on(rowsOf<Row>, (state, rows) => ({ ...state, ...rows, pagination: firstPage(perPage) })),
  load: on(rowsOf<Row>, (state, rows) => ({ ...state, ...appendRows(state, rows) })),
  incrementPage: on((state) => ({
    ...state,
    pagination: { ...state.pagination, page: state.pagination.page + 1 },
  })),
  setNoMore: on((state) => ({ ...state, pagination: { ...state.pagination, noMore: true } })),
});
