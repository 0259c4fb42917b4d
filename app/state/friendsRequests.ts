/*
 * Lists the pending friendship requests, and changes or removes single ones. Accepting, rejecting
 * and blocking are commands that carry a member's id; the list itself changes through
 * `updateRequest` and `deleteRequest`.
 */
import { defineSlice } from '../core/kit/slice';
import { appendRepeated, updateRow, without } from '../core/pagination';
import type { Id, UserSummary } from '../core/records';
import { emptyList, type PagedList, pagedList } from './shared/lists';

/** Who asks the member for friendship. The back-end sends them all at once. */
const initialState: PagedList<UserSummary> = emptyList(0);

const ofUser = (userId: Id) => ({ userId });

/**
 * `deleteRequest` takes the id out of `ids` and leaves the row in `byId`, so a request is pending
 * by its place in `ids`.
 */
const slice = defineSlice('FRIENDS_REQUESTS_', initialState, (kit) => ({
  ...pagedList(kit, initialState, appendRepeated),
  updateRequest: kit.on(
    (userId: Id, data: Partial<UserSummary>) => ({ userId, data }),
    (state, { userId, data }) => ({ ...state, byId: updateRow(state.byId, userId, data) }),
  ),
  deleteRequest: kit.on(ofUser, (state, { userId }) => ({
    ...state,
    ids: without(state.ids, userId),
  })),
  acceptRequest: kit.command(ofUser),
  rejectRequest: kit.command(ofUser),
  blockRequest: kit.command(ofUser),
}));
export const { types: FriendsRequestsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
