/*
 * Keeps two lists of request entries, one for each side, as ids with a map of records beside them.
 * Both sides get the same two handlers: `set` replaces the rows and restarts that side's
 * pagination, while `load` appends a page and leaves the pagination alone. The selectors at the
 * end read the slice under the `requests` key and turn the rows into titled sections.
 */
import { createSelector } from '@reduxjs/toolkit';
import { defineSlice } from '../core/kit/slice';
import { appendRows, firstPage, type Rows } from '../core/pagination';
import type { Id, RequestListEntry } from '../core/records';
import { initialLists, requestLists, type Side } from './shared/requestLists';
import { suffixed } from './shared/tableLines';

type Entries = Record<Id, RequestListEntry>;
const initialState = {
  ...initialLists,
  idsProducts: [] as Id[],
  byIdProducts: {} as Entries,
  idsWishes: [] as Id[],
  byIdWishes: {} as Entries,
};
type RequestsState = typeof initialState;

/**
 * The side is spliced into the field names, so 'Wishes' reads `idsWishes` and `byIdWishes`.
 * Renaming a state field means renaming it for both sides and in `withRows` and `sectionsOf`.
 */
const rowsOf = (state: RequestsState, side: Side) => ({
  ids: state[`ids${side}`],
  byId: state[`byId${side}`],
});
const withRows = (state: RequestsState, side: Side, { ids, byId }: Rows<RequestListEntry>) => ({
  ...state,
  [`ids${side}`]: ids,
  [`byId${side}`]: byId,
});

/** The older chat lists: rows in sections. */
const slice = defineSlice('REQUESTS_', initialState, (kit) => {
  const rows = (ids: Id[], byId: Entries) => ({ ids, byId });
  const side = <Name extends Side>(name: Name) =>
    suffixed(name, {
      set: kit.on(rows, (state, page) => ({
        ...withRows(state, name, page),
        [`pagination${name}`]: firstPage(12),
      })),
      load: kit.on(rows, (state, page) =>
        withRows(state, name, appendRows(rowsOf(state, name), page)),
      ),
    });
  return { ...requestLists(kit, initialState), ...side('Products'), ...side('Wishes') };
});
export const { types: RequestsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;

/** The rows in sections by their status; the section of the first row comes first. */
const sectionsOf = (side: Side) =>
  createSelector(
    [
      ({ requests }: { requests: RequestsState }) => requests[`ids${side}`],
      ({ requests }: { requests: RequestsState }) => requests[`byId${side}`],
    ],
    (ids, byId) => {
      // An id without a record yields no row instead of an undefined one.
      const rows = ids.flatMap((id) => byId[id] ?? []);
      // A Set keeps the order of first insertion: rows of the groups b, a, b give the titles b, a,
      // and the third row joins the first section.
      const titles = [...new Set(rows.map(({ statusGroup }) => statusGroup))];
      return titles.map((title) => ({
        title,
        data: rows.filter(({ statusGroup }) => statusGroup === title),
      }));
    },
  );
export const getProductsByGroups = sectionsOf('Products');
export const getWishesByGroups = sectionsOf('Wishes');
