/*
 * Keeps lists of shared friends, one per screen key, with the state shape and list actions of the
 * `friends` slice under a prefix of its own.
 */
import { defineSlice } from '../core/kit/slice';
import type { Id } from '../core/records';
import { friendLists, initialState } from './friends';

/** The friends that the member shares with another one. */
const slice = defineSlice('FRIENDS_COMMON_', initialState, (kit) => {
  // The member is required here, while `friends` lets it be left out.
  const ofMember = kit.command((mineKeyInstanceId: string, userId: Id) => ({
    mineKeyInstanceId,
    userId,
  }));
  return { ...friendLists(kit), get: ofMember, loadMore: ofMember };
});
export const { types: FriendsCommonTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
