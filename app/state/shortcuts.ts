import { defineSlice } from '../core/kit/slice';
import type { Id, ProductSummary } from '../core/records';
import { switches } from './shared/tableLines';

/** The gifts that the member is giving or has asked for. */
const initialState = {
  giveIds: [] as Id[],
  wishIds: [] as Id[],
  byId: {} as Record<Id, ProductSummary>,
  isFetching: false,
  isActive: false,
};

// The prefix is spelled so.
const slice = defineSlice('SHORCUTS_', initialState, (kit) => ({
  set: kit.on(
    (wishIds: Id[], giveIds: Id[], byId: Record<Id, ProductSummary>) => ({
      wishIds,
      giveIds,
      byId,
    }),
    (state, { wishIds, giveIds, byId }) => ({ ...state, wishIds, giveIds, byId }),
  ),
  ...switches(kit, 'Fetching'),
  clean: kit.on(() => initialState),
  get: kit.command(),
  // Nothing sends these yet.
  ...switches(kit, 'Active'),
  cleanData: kit.on(({ isActive }) => ({ ...initialState, isActive })),
}));
export const { types: ShortcutsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
