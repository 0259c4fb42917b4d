import type { UnknownAction } from '@reduxjs/toolkit';
import type { ActivityItem, ProductRequest, RequestListEntry } from '../core/records';
import requests, * as v1 from './requests';
import requestsV2, * as v2 from './requestsV2';
import { normalize } from './shared/normalizers';

const entry = (id: number, statusGroup: string, unread = 0) =>
  ({ id, statusGroup, chat: { unread } }) as RequestListEntry;
const page = (...entries: RequestListEntry[]) => {
  const { ids, byId } = normalize(entries);
  return [ids, byId] as const;
};
const after = (...actions: UnknownAction[]) => actions.reduce(v1.reducer, v1.initialState);

test('rows come in sections, in the order in which their states first occur', () => {
  const [first, second, third, fourth] = [
    entry(4, 'active'),
    entry(1, 'unread'),
    entry(3, 'active'),
    entry(2, 'completed'),
  ];
  const state = { requests: after(requests.setProducts(...page(first, second, third, fourth))) };
  expect(v1.getProductsByGroups(state)).toEqual([
    { title: 'active', data: [first, third] },
    { title: 'unread', data: [second] },
    { title: 'completed', data: [fourth] },
  ]);
  expect(v1.getWishesByGroups(state)).toEqual([]);
});

test('the next page renews known rows in their place and leaves the other side alone', () => {
  const state = after(
    requests.setWishes(...page(entry(1, 'active'), entry(2, 'active'))),
    requests.loadWishes(...page(entry(3, 'active'), entry(1, 'active', 5))),
  );
  expect(state.idsWishes).toEqual([1, 2, 3]);
  expect(state.byIdWishes[1]?.chat.unread).toBe(5);
  expect(state.idsProducts).toEqual([]);
});

test('a new first page or page size starts the cursor again, on its own side', () => {
  const loaded = after(
    requests.setProductsPerPage(36),
    requests.incrementPageProducts(),
    requests.incrementPageWishes(),
    requests.setNoMoreProducts(true),
  );
  expect(loaded.paginationProducts).toEqual({ page: 2, perPage: 36, noMore: true });
  const resized = v1.reducer(loaded, requests.setProductsPerPage(24));
  expect(resized.paginationProducts).toEqual({ page: 1, perPage: 24, noMore: false });
  const renewed = v1.reducer(loaded, requests.setProducts([], {}));
  expect(renewed.paginationProducts).toEqual({ page: 1, perPage: 12, noMore: false });
  expect(renewed.paginationWishes.page).toBe(2);
});

test('an answer is laid over the held request', () => {
  const request = { id: 1, bid: 2 } as ProductRequest;
  const state = after(requests.setRequest(request), requests.updateRequest({ accepted: true }));
  expect(state.request).toEqual({ id: 1, bid: 2, accepted: true });
});

test('the newer lists show a row again when the back-end repeats it', () => {
  const rows = [{ id: 1 }, { id: 2 }] as ActivityItem[];
  const state = [requestsV2.setWishes(rows), requestsV2.loadWishes(rows)].reduce(
    v2.reducer,
    v2.initialState,
  );
  expect(state.wishes).toEqual([...rows, ...rows]);
  expect(state.products).toEqual([]);
});
