import type { ChatMessage, ProductRequest } from '../core/records';
import chat, { initialState, reducer } from './chat';

const request = { id: 1, status: 'requested', chat: { id: 2, unread: 3 } } as ProductRequest;
const messages = [{ id: 9 }] as ChatMessage[];

test('new messages leave the rest of the open chat alone', () => {
  const open = reducer(initialState, chat.setRequest(request));
  expect(reducer(open, chat.setMessages(messages)).request).toEqual({
    ...request,
    chat: { id: 2, unread: 3, messages },
  });
});

test('messages that come after signing out open no chat', () => {
  expect(reducer(initialState, chat.setMessages(messages))).toBe(initialState);
});

test.each([
  [undefined, 4],
  [0, 4],
  [3, 2],
  [7, -2],
])('reading %s of 5 unread chats leaves %s', (read, left) => {
  const unread = reducer(initialState, chat.setPendings(5));
  expect(reducer(unread, chat.decrementPendings(read)).numPendings).toBe(left);
});
