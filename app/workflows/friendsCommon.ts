/*
 * Loads pages of friendsCommon through loadFriends, under the same kind of key; the slice and the
 * request differ from those of the plain friends list, and here a userId is required.
 */
import type { Id } from '../core/records';
import friendsCommon from '../state/friendsCommon';
import { loadFriends } from './friends';
import type { Which } from './shared/pagedLists';
import { bind, type Steps } from './shared/steps';

const load =
  (which: Which) =>
  (steps: Steps, { mineKeyInstanceId, userId }: { mineKeyInstanceId: string; userId: Id }) =>
    loadFriends(steps, 'friendsCommon', mineKeyInstanceId, which, (query) =>
      steps.api.friends.common({ userId, ...query }),
    );

export const friendsCommonWorkers = bind(
  friendsCommon,
  { get: load('first'), loadMore: load('next') },
  { apart: 'mineKeyInstanceId' },
);
