import {
  extractListAndPaginationFromData,
  Handshakes,
  PAGINATION,
  Paginator,
  pageMetaHelpers,
  paginationStartFetching,
} from './pagination';
import type { Handshake, Id } from './records';

const rows = (...ids: Id[]) => ({ ids, byId: Object.fromEntries(ids.map((id) => [id, { id }])) });
const ten = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

test('a paginator appends pages until a short one, and leaves the one before as it was', () => {
  const empty = Paginator.create<{ id: Id }>('route');
  const first = Paginator.set(empty, rows(...ten));
  const second = Paginator.set(first, rows(10, 11));
  expect(empty).toEqual({
    key: 'route',
    ids: [],
    byId: {},
    pagination: { page: 1, perPage: 10, noMore: false },
  });
  expect(first.pagination).toEqual({ page: 2, perPage: 10, noMore: false });
  expect(second.pagination).toEqual({ page: 3, perPage: 10, noMore: true });
  expect(second.ids).toEqual([...ten, 10, 11]);

  const left = Paginator.deleteId(second, '10');
  expect(left.ids).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 11]);
  expect(left.byId[10]).toEqual({ id: 10 });
});

test('handshakes are liked and unliked in their list only', () => {
  const handshake = { id: 1, liked: false, likes: 0 } as Handshake;
  const list = Paginator.set(Paginator.create<Handshake>(7), { ids: [1], byId: { 1: handshake } });
  const liked = Handshakes.like(list, 1);
  expect(liked.byId[1]).toMatchObject({ liked: true, likes: 1 });
  expect(Handshakes.like(liked, 1)).toBe(liked);
  expect(Handshakes.unlike(liked, 1).byId[1]).toMatchObject({ liked: false, likes: 0 });
  expect(Handshakes.like(list, 2)).toBe(list);
});

test.each([
  ['INITIAL', undefined, undefined, 'FETCHING'],
  ['IDLE', 'a', { searchTerm: 'a', page: 1 }, 'REFRESHING'],
  ['IDLE', 'a', { searchTerm: 'b' }, 'FETCHING'],
  ['IDLE', 'a', { searchTerm: 'b', page: 2 }, 'FETCHING_MORE'],
  ['IDLE', 'a', undefined, 'FETCHING'],
] as const)('from %s with the term %j, loading %j is %s', (status, searchTerm, load, expected) => {
  const started = paginationStartFetching(PAGINATION({ status, searchTerm, total: 9 }), load);
  expect(started).toEqual({
    status: expected,
    searchTerm: load?.searchTerm,
    page: load && 'page' in load ? load.page : 1,
    perPage: 20,
    total: 9,
  });
});

const list = ['a', 'b', 'c'];
const meta = (total: number) => ({ current_page: 2, last_page: 3, per_page: 20, total });
const search = { searchTerm: 'x', page: 3, perPage: 5 };
const whole = { status: 'EVERYTHING_LOADED', page: 1, perPage: 3, total: 3 };
test.each([
  ['a bare list', list, list, whole],
  ['a list without a total', { data: list }, list, whole],
  [
    'the last page',
    { data: list, meta: meta(40) },
    list,
    { status: 'EVERYTHING_LOADED', searchTerm: 'x', page: 2, perPage: 20, total: 40 },
  ],
  [
    'a page before it',
    { data: list, meta: meta(41) },
    list,
    { status: 'IDLE', searchTerm: 'x', page: 2, perPage: 20, total: 41 },
  ],
  [
    'a list with its total',
    { data: list, total: 16 },
    list,
    { status: 'IDLE', searchTerm: 'x', page: 3, perPage: 5, total: 16 },
  ],
  ['nothing', null, [], { status: 'INITIAL', page: 1, perPage: 20 }],
])('reads %s', (_, data, expectedList, pagination) => {
  expect(extractListAndPaginationFromData(data, search)).toEqual({
    list: expectedList,
    pagination,
  });
});

test('the end of a list is at its last page, and unknown without its place', () => {
  expect(pageMetaHelpers.getNoMore(meta(41))).toBe(false);
  expect(pageMetaHelpers.getNoMore({ ...meta(41), current_page: 3 })).toBe(true);
  expect(pageMetaHelpers.getNoMore(undefined)).toBe(false);
});
