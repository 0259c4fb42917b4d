/*
 * Keeps a paged list of the members found by a search, with its words and total in the nested
 * `search`. The handlers of the paged list look after rows and cursor, those made by `within`
 * after the nested object. `clean` goes back to the whole initial state, so the words and the
 * total go with the rows.
 */
import { defineSlice } from '../core/kit/slice';
import { updateRow } from '../core/pagination';
import type { FriendshipStatus, Id, UserSummary } from '../core/records';
import { emptyList, type PagedList, pagedList } from './shared/lists';
import { within } from './shared/tableLines';

interface SearchFriendsState extends PagedList<UserSummary> {
  /** The words, and how many members match them in all. */
  search: { text: string; total: number };
}
const initialState: SearchFriendsState = { ...emptyList(20), search: { text: '', total: 0 } };

const slice = defineSlice('SEARCH_FRIENDS_', initialState, (kit) => {
  const { on, command } = kit;
  // Without an id the member's own friends are searched.
  const ofUser = command((userId?: Id) => ({ userId }));
  // The order counts: `get` and `loadMore` of the paged list take no argument, and the later
  // entries of the same names replace them with ones that carry a user's id.
  return {
    ...pagedList(kit, initialState),
    ...within(kit, 'search', ({ put }) => ({
      updateText: put('text'),
      updateTotal: put('total'),
    })),
    setFriendshipStatus: on(
      (userId: Id, friendshipStatus: FriendshipStatus) => ({ userId, friendshipStatus }),
      (state, { userId, friendshipStatus }) => ({
        ...state,
        byId: updateRow(state.byId, userId, { friendshipStatus }),
      }),
    ),
    get: ofUser,
    loadMore: ofUser,
    follow: command((userId: Id, reason?: string) => ({ userId, reason })),
  };
});
export const { types: SearchFriendsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
