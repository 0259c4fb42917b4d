import type { FeedNotification, Id } from '../records';
import { get, getPage, type PageQuery, post } from './endpoint';

export const notifications = {
  check: get<void, { unreadCount: number }>('/api/feed/unread/count'),
  get: getPage<PageQuery, FeedNotification>('/api/feed'),
  flagAsRead: post<{ ids: Id[] }>('/api/feed/flag-as-read'),
};
