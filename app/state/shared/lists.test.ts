/*
 * Tries the shared list handlers in small slices made for the test and in the friends' slice,
 * which holds two paged lists side by side. It covers appending with and without repeats, starting
 * over with a new first page, and filling two plain fields.
 */
import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { defineSlice } from '../../core/kit/slice';
import { appendRepeated, appendRows } from '../../core/pagination';
import type { Id, ProductSummary, WishSummary } from '../../core/records';
import friendsProducts, * as ofFriends from '../friendsProducts';
import { emptyList, fill, type PagedList, pagedList } from './lists';

/**
 * The first action meets an undefined state, so the reducer begins with its initial one. At least
 * one action is needed: with none the result is undefined, whatever the cast says.
 */
const after = <State>(reducer: Reducer<State>, ...actions: UnknownAction[]) =>
  actions.reduce<State | undefined>(reducer, undefined) as State;

// Both get the ids [1, 3] and then [3, 4]. Only the ids differ in the end, as the map holds one
// record for each id.
test.each([
  ['once', appendRows, [1, 3, 4]],
  ['as often as it comes', appendRepeated, [1, 3, 3, 4]],
])('a paged list shows a row %s, with its newest record', (_, append, ids) => {
  const initialState: PagedList<string> = emptyList(10);
  const { creators, reducer } = defineSlice('TEST_', initialState, (kit) =>
    pagedList(kit, initialState, append),
  );
  const firstPage = [creators.set([1, 3], { 1: 'old', 3: 'old' }), creators.incrementPage()];
  const secondPage = [
    creators.load([3, 4], { 3: 'new', 4: 'new' }),
    creators.setNoMore(),
    creators.incrementPage(),
  ];
  const state = after(reducer, ...firstPage, ...secondPage);
  expect(state).toMatchObject({ ids, byId: { 1: 'old', 3: 'new', 4: 'new' } });
  expect(state.pagination).toEqual({ page: 3, perPage: 10, noMore: true });

  // `set` without a pagination puts back the initial one, so `noMore` is false again and the
  // single increment leads from page 1 to 2.
  const reloaded = after(reducer, ...firstPage, ...secondPage, ...firstPage);
  expect(reloaded.ids).toEqual([1, 3]);
  expect(reloaded.pagination).toEqual({ page: 2, perPage: 10, noMore: false });
});

test('the friends’ gifts start again without touching their wishes', () => {
  // Gift and wish share an id, so a handler that wrote to the wrong list would show.
  const gift = { id: 1 } as ProductSummary;
  const wish = { id: 1 } as WishSummary;
  const state = after(
    ofFriends.reducer,
    friendsProducts.setWishes([1], { 1: wish }),
    friendsProducts.incrementPageWishes(),
    friendsProducts.setNoMoreProducts(),
    friendsProducts.incrementPageProducts(),
    friendsProducts.setProducts([1], { 1: gift }),
  );
  expect(state.products.pagination).toEqual({ page: 1, perPage: 20, noMore: false });
  expect(state.wishes.pagination.page).toBe(2);
  // This asks for the very same object; an equal copy would fail.
  expect(state.wishes.byId[1]).toBe(wish);
});

test('a filled list is replaced, or grows by rows it lacks', () => {
  const initialState = { ids: [1, 3] as Id[], byId: { 1: 'old', 3: 'old' } as Record<Id, string> };
  const { creators, reducer } = defineSlice('TEST_', initialState, (kit) => ({
    set: fill(kit, 'ids', 'byId'),
  }));
  const rows = [[3, 4], { 3: 'new', 4: 'new' }] as const;
  const byId = { 1: 'old', 3: 'new', 4: 'new' };
  // Records are merged even when the ids are replaced, so record 1 stays in the map though no id
  // names it now.
  expect(after(reducer, creators.set([...rows[0]], rows[1]))).toEqual({ ids: [3, 4], byId });
  expect(after(reducer, creators.set([...rows[0]], rows[1], true))).toEqual({
    ids: [1, 3, 4],
    byId,
  });
});
