import { keepEqual } from '../core/keepEqual';
import { defineSlice } from '../core/kit/slice';
import type { ChatMessage, Id, ProductRequest, RequestStatus } from '../core/records';
import { switches } from './shared/tableLines';

const initialState = {
  /** The open chat. Answers about others come too late. */
  chatId: null as Id | null,
  /** Of the open chat, with its messages newest first. It stays until another chat opens. */
  request: null as ProductRequest | null,
  isFetching: false,
  isSending: false,
  isGiftFetching: true,
  isWishFetching: true,

  // Unread chats and running exchanges, as the older and the newer chat lists count them.
  numPendings: 0,
  numGiftPendings: 0,
  numWishPendings: 0,
  numGiftActive: 0,
  numWishActive: 0,
  numPendingsV2: 0,
  numGiftPendingsV2: 0,
  numWishPendingsV2: 0,
  numGiftActiveV2: 0,
  numWishActiveV2: 0,
};

const ofChat = (chatId: Id) => ({ chatId });

const slice = defineSlice('CHAT_', initialState, (kit) => {
  const { on, put, command } = kit;
  return {
    clean: on(() => initialState),
    setRequest: on(
      (request: ProductRequest | null) => ({ request }),
      (state, { request }) => ({ ...state, request: keepEqual(state.request, request) }),
    ),
    setMessages: on(
      (messages: ChatMessage[]) => ({ messages }),
      (state, { messages }) =>
        state.request?.chat
          ? { ...state, request: { ...state.request, chat: { ...state.request.chat, messages } } }
          : state,
    ),
    setStatus: on(
      (status: RequestStatus) => ({ status }),
      (state, { status }) => ({
        ...state,
        request: { ...state.request, status } as ProductRequest,
      }),
    ),
    ...switches(kit, 'Fetching', 'Sending'),
    setGiftFetching: put('isGiftFetching', 'isFetching'),
    setWishFetching: put('isWishFetching', 'isFetching'),

    setPendings: put('numPendings', 'num'),
    setGiftPendings: put('numGiftPendings', 'num'),
    setWishPendings: put('numWishPendings', 'num'),
    setGiftActive: put('numGiftActive', 'num'),
    setWishActive: put('numWishActive', 'num'),
    setPendingsV2: put('numPendingsV2', 'num'),
    setGiftPendingsV2: put('numGiftPendingsV2', 'num'),
    setWishPendingsV2: put('numWishPendingsV2', 'num'),
    setGiftActiveV2: put('numGiftActiveV2', 'num'),
    setWishActiveV2: put('numWishActiveV2', 'num'),

    /** Opens a chat. */
    getMessages: on(ofChat, (state, { chatId }) => ({ ...state, chatId })),
    /** Reloads it, if it is still the open one. */
    fetchMessages: command(ofChat),
    /** By `after` and `nth`, as in `Outgoing`, the message is known again in the chat. */
    sendMessage: command(
      (
        chatId: Id,
        text: string,
        tried: { after?: Id; nth?: number; isRepeated?: boolean } = {},
      ) => ({
        chatId,
        text,
        ...tried,
      }),
    ),
    updateStatus: command((chatId: Id, status: RequestStatus) => ({ chatId, status })),
    checkSummaryV2: command(),
    refreshProducts: command(),
    refreshWishes: command(),
    refreshV2: command(),
    refreshProductsV2: command(),
    refreshWishesV2: command(),

    // Nothing sends these yet, nor is there a worker for the last one.
    decrementPendings: on(
      (num?: number) => ({ num }),
      (state, { num }) => ({ ...state, numPendings: state.numPendings - (num || 1) }),
    ),
    checkSummary: command(),
    decrementChatUnread: command((chat: { id: Id }) => ({ chat })),
    reportChat: command(ofChat),
    cleanInstance: command(ofChat),
  };
});
export const { types: ChatTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
