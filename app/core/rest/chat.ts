import type { Chat, ChatSummary, Id } from '../records';
import { get, getList, post, postRecord } from './endpoint';
import { request } from './readers';

export const chat = {
  list: getList<void, Chat>('/api/chat/list'),
  /** The request that the chat belongs to. */
  get: request.get<Id>('/api/chat/:id/request'),
  close: post<Id>('/api/chat/:id/close'),
  send: postRecord<{ id: Id; params: { text: string } }, Chat>('/api/chat/:id/message'),
  remove: post<Id>('/api/chat/:id/delete'),
  summary: get<void, ChatSummary>('/api/chat/summary'),
  summaryV2: get<void, ChatSummary>('/api/chat/summary-v2'),
};
