/*
 * Keeps the people offered as friends in two places: a paged list of members and a plain array of
 * friends from Facebook. The text of the search lies beside them. Commands ask for rows, and the
 * setters store what comes back or change one person's friendship status.
 */
import { defineSlice } from '../core/kit/slice';
import { appendRepeated, updateRow } from '../core/pagination';
import { type FriendshipStatus, type Id, sameId, type UserSummary } from '../core/records';
import type { FacebookFriend } from '../core/rest/profile';
import { emptyList, type PagedList, pagedList } from './shared/lists';

/** Whom to look for: members to befriend, or friends to pick. */
export type Behaviour = 'addFriends' | 'getFriends';

/**
 * The same person may stand in both lists, and each has its own status action, so a change meant
 * for both needs both actions.
 */
interface FriendsSuggestionsState extends PagedList<UserSummary> {
  /**
   * Written by `updateText`. The `search` and `loadMore` actions carry a behaviour but no text,
   * whereas `get` can bring its own.
   */
  text: string;
  /**
   * An array without an index by id, so a change of status walks through it and copies the one
   * friend that matches; an unknown id leaves all entries as they were.
   */
  facebook: FacebookFriend[];
}
const initialState: FriendsSuggestionsState = { ...emptyList(10), text: '', facebook: [] };

const statusOf = (userId: Id, friendshipStatus: FriendshipStatus) => ({ userId, friendshipStatus });

const slice = defineSlice('FRIENDS_SUGGESTIONS_', initialState, (kit) => {
  const { on, put, command } = kit;
  const list = command((behaviour?: Behaviour) => ({ behaviour }));
  return {
    ...pagedList(kit, initialState, appendRepeated),
    updateText: put('text'),
    setFriendshipStatus: on(statusOf, (state, { userId, friendshipStatus }) => ({
      ...state,
      byId: updateRow(state.byId, userId, { friendshipStatus }),
    })),
    setFacebookFriends: put('facebook', 'friends'),
    setFacebookFriendshipStatus: on(statusOf, (state, { userId, friendshipStatus }) => ({
      ...state,
      facebook: state.facebook.map((friend) =>
        sameId(friend.id, userId) ? { ...friend, friendshipStatus } : friend,
      ),
    })),

    /** Without a text everybody. */
    get: command((behaviour?: Behaviour, search?: string) => ({ behaviour, search })),
    search: list,
    loadMore: list,
    cleanSearch: command(({ behaviour }: { behaviour?: Behaviour }) => ({ behaviour })),
    follow: command((userId: Id, user?: string, reason?: string) => ({ userId, user, reason })),
    getFacebookFriends: command(),
    // Nothing sends this one yet.
    inviteFacebook: command((userId?: Id) => ({ userId })),
  };
});
export const { types: FriendsSuggestionsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
