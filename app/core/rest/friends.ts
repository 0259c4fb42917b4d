import type { FriendshipStatus, Id, ItemSearchQuery, UserSummary } from '../records';
import {
  del,
  getList,
  getPage,
  type MemberPageQuery,
  type PageQuery,
  post,
  put,
  reading,
  whole,
} from './endpoint';
import { giftCard, wishCard } from './readers';

const answerRequest = (state: FriendshipStatus) =>
  put<Id, { state: FriendshipStatus }>('/api/friendships/:id', () => ({ state }));

export const friends = {
  add: post('/api/user/friend/add', ({ userId, reason }: { userId: Id; reason?: string }) => ({
    user_id: userId,
    reason,
  })),
  list: getList<MemberPageQuery, UserSummary>('/api/user/:userId/friend/list', whole),
  myList: getList<PageQuery, UserSummary>('/api/user/friend/list'),
  remove: del('/api/user/friend/remove', (userId: Id) => ({ user_id: userId })),
  common: getList<MemberPageQuery, UserSummary>('/api/user/friend/common/:userId', whole),
  /** Who asks for the member's friendship. */
  requestsList: reading(
    getList<void, { user: UserSummary; reason?: string }>('/api/friendships', () => ({
      state: 'pending',
    })),
    (asked) =>
      asked.map(
        ({ user, reason }): UserSummary => ({ ...user, reason, friendshipStatus: 'received' }),
      ),
  ),
  search: getPage<MemberPageQuery, UserSummary>('/api/user/:userId/friend-list', whole),
  searchWishes: wishCard.page<ItemSearchQuery>('/api/user/friend/wishes/search'),
  searchProducts: giftCard.page<ItemSearchQuery>('/api/user/friend/products/search'),
  setAsPendingRequest: answerRequest('pending'),
  suggestions: getPage<MemberPageQuery, UserSummary>('/api/user/:userId/suggested-users', whole),
  acceptRequest: answerRequest('accepted'),
  rejectRequest: answerRequest('rejected'),
  blockRequest: answerRequest('blocked'),
};
