import { type Handshake, type Id, type Page, type PageMeta, sameId } from './records';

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

/** Appends rows; ids already listed keep their place, new records replace old ones. */
export const appendRows = <Row>(list: Rows<Row>, rows: Rows<Row>): Rows<Row> => ({
  ids: [...new Set([...list.ids, ...rows.ids])],
  byId: { ...list.byId, ...rows.byId },
});
/** For lists that show a row again when the back-end repeats it. */
export const appendRepeated = <Row>(list: Rows<Row>, rows: Rows<Row>): Rows<Row> => ({
  ids: [...list.ids, ...rows.ids],
  byId: { ...list.byId, ...rows.byId },
});

/** Lays fields over the record of one id. */
export const updateRow = <Row>(byId: Record<Id, Row>, id: Id, fields: Partial<Row>) => ({
  ...byId,
  [id]: { ...byId[id], ...fields } as Row,
});
export const without = (ids: Id[], id: Id) => ids.filter((held) => !sameId(held, id));

/** One of several lists of a kind in a slice, filed under its `key`: a route's or a member's. */
export interface Paginator<Row> extends PagedRows<Row> {
  key: Id;
}
export const Paginator = {
  create: <Row>(key: Id): Paginator<Row> => ({ key, ...noPages(10) }),
  /** Takes the next page; a short one is the last. */
  set: <Row>(list: Paginator<Row>, rows: Rows<Row>): Paginator<Row> => {
    const { page, perPage, noMore } = list.pagination;
    return {
      ...list,
      ...appendRepeated(list, rows),
      pagination: { page: page + 1, perPage, noMore: noMore || rows.ids.length < perPage },
    };
  },
  deleteId: <Row>(list: Paginator<Row>, id: Id): Paginator<Row> => ({
    ...list,
    ids: without(list.ids, id),
  }),
};

export type Handshakes = Paginator<Handshake>;
const liked = (list: Handshakes, id: Id, isLiked: boolean): Handshakes => {
  const row = list.byId[id];
  if (!row || row.liked === isLiked) return list;
  const likes = row.likes + (isLiked ? 1 : -1);
  return { ...list, byId: updateRow(list.byId, id, { liked: isLiked, likes }) };
};
export const Handshakes = {
  like: (list: Handshakes, id: Id) => liked(list, id, true),
  unlike: (list: Handshakes, id: Id) => liked(list, id, false),
};

/** Questions to what comes with a page, which may be missing. */
export const pageMetaHelpers = {
  isFirstPage: (meta?: PageMeta) => meta?.current_page === 1,
  getNoMore: (meta?: PageMeta) => !!meta && meta.current_page >= meta.last_page,
  getNearbyResults: (meta?: PageMeta) => Boolean(meta?.nearby_results),
  getNearbyDistance: (meta?: PageMeta) => meta?.nearby_distance,
};

/** Where a list is in its loading cycle; only an idle one asks for its next page. */
export const FETCHING_STATUS = {
  INITIAL: 'INITIAL',
  FETCHING: 'FETCHING',
  IDLE: 'IDLE',
  FETCHING_MORE: 'FETCHING_MORE',
  REFRESHING: 'REFRESHING',
  EVERYTHING_LOADED: 'EVERYTHING_LOADED',
  ERROR: 'ERROR',
} as const;

/** The status pagination of the lists of groups: `page` is the one loaded or being loaded. */
export interface Pagination {
  status: keyof typeof FETCHING_STATUS;
  searchTerm?: string;
  page: number;
  perPage: number;
  total?: number;
}
type Search = Partial<Pick<Pagination, 'searchTerm' | 'page' | 'perPage'>>;

export const DEFAULT_PAGINATION: Pagination = { status: 'INITIAL', page: 1, perPage: 20 };
/** One that begins elsewhere. Nothing asks for it yet. */
export const PAGINATION = (overrides: Partial<Pagination>): Pagination => ({
  ...DEFAULT_PAGINATION,
  ...overrides,
});

export function paginationStartFetching(
  pagination: Pagination,
  { searchTerm, page = 1 }: Search = {},
): Pagination {
  const isNew = pagination.status === 'INITIAL' || searchTerm !== pagination.searchTerm;
  const status = page > 1 ? 'FETCHING_MORE' : isNew ? 'FETCHING' : 'REFRESHING';
  return { ...pagination, status, searchTerm, page };
}
export const paginationError = (pagination: Pagination): Pagination => ({
  ...pagination,
  status: 'ERROR',
});

const wholeList = ({ length }: unknown[]): Pagination => ({
  status: 'EVERYTHING_LOADED',
  page: 1,
  perPage: length,
  total: length,
});

/** The rows of an answer, bare or as a page, and where in its list they stand. */
export function extractListAndPaginationFromData<Row>(
  data: Row[] | Page<Row> | null | undefined,
  { searchTerm, page = 1, perPage = 20 }: Search = {},
): { list: Row[]; pagination: Pagination } {
  if (Array.isArray(data)) return { list: data, pagination: wholeList(data) };
  if (!Array.isArray(data?.data)) return { list: [], pagination: DEFAULT_PAGINATION };

  const { data: list, meta, total } = data;
  const place = meta
    ? { page: meta.current_page, perPage: meta.per_page, total: meta.total }
    : { page, perPage, total };
  if (place.total === undefined) return { list, pagination: wholeList(list) };
  const isLast = place.page * place.perPage >= place.total;
  const status = isLast ? 'EVERYTHING_LOADED' : 'IDLE';
  return { list, pagination: { status, searchTerm, ...place } };
}
