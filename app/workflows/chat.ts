import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../core/analytics/analytics';
import { type ChatMessage, type ChatSummary, type Id, sameId } from '../core/records';
import chat from '../state/chat';
import { hasArrived } from '../state/writing';
import { giftChats, wishChats } from './requests';
import { giftsInProcess, wishesInProcess } from './requestsV2';
import { type ChatList, refreshList } from './shared/requestLists';
import { bind, busy, busyWith, type Steps } from './shared/steps';

const newestFirst = (messages: ChatMessage[]) => [...messages].reverse();

/** Whether what the store holds belongs to the chat. */
const isHeld = ({ getState }: Steps, chatId: Id) =>
  sameId(getState().chat.request?.chat?.id, chatId);

const isOpen = ({ getState }: Steps, chatId: Id) => sameId(getState().chat.chatId, chatId);

/** Gives the messages of a chat, which shows them if it is the open one. */
async function read(steps: Steps, chatId: Id) {
  const { api, dispatch, wait } = steps;
  const { ok, data } = await wait(api.chat.get(chatId));
  if (!ok || !data?.chat) return undefined;
  const messages = newestFirst(data.chat.messages);
  if (isOpen(steps, chatId)) {
    dispatch(chat.setRequest({ ...data, chat: { ...data.chat, messages } }));
  }
  return messages;
}
const load = async (steps: Steps, chatId: Id) =>
  Boolean(await read(steps, chatId)) && isOpen(steps, chatId);

/** Where the numbers of a summary go. The newer one names the two sides the other way round. */
const counters = {
  summary: {
    unread: chat.setPendings,
    starter_unread: chat.setWishPendings,
    recipient_unread: chat.setGiftPendings,
    products: chat.setGiftActive,
    wishes: chat.setWishActive,
  },
  summaryV2: {
    unread: chat.setPendingsV2,
    starter_unread: chat.setGiftPendingsV2,
    recipient_unread: chat.setWishPendingsV2,
    products: chat.setGiftActiveV2,
    wishes: chat.setWishActiveV2,
  },
};
type Summary = keyof typeof counters;

async function count({ api, dispatch, wait }: Steps, summary: Summary) {
  const { ok, data } = await wait(api.chat[summary]());
  if (!ok || data?.unread === undefined) return false;
  for (const [name, set] of Object.entries(counters[summary])) {
    dispatch(set(data[name as keyof ChatSummary]));
  }
  return true;
}

async function refresh(steps: Steps, summary: Summary, ...lists: ChatList[]) {
  const reloads = lists.map((list) => refreshList(steps, list));
  const [, ...loaded] = await Promise.all([count(steps, summary), ...reloads]);
  return loaded.every(Boolean);
}

const refreshSide =
  (setFetching: (isFetching: boolean) => UnknownAction, summary: Summary, list: ChatList) =>
  (steps: Steps) =>
    busyWith(steps, setFetching, () => refresh(steps, summary, list));

export const chatWorkers = bind(
  chat,
  {
    async getMessages(steps, { chatId }) {
      const isLoaded = await busy(steps, chat, 'Fetching', () => load(steps, chatId));
      // A message that is still on its way belongs to the chat before.
      steps.dispatch(chat.unsetSending());
      // What has been read here is still counted elsewhere.
      if (isLoaded && steps.getState().chat.numPendingsV2) steps.dispatch(chat.checkSummaryV2());
      return isLoaded;
    },
    fetchMessages: (steps, { chatId }) => load(steps, chatId),
    sendMessage: (steps, { chatId, isRepeated, ...message }) =>
      busy(steps, chat, 'Sending', async () => {
        const { api, dispatch, getState, wait } = steps;
        const isIn = (messages: ChatMessage[]) =>
          hasArrived(messages, message, getState().auth.user?.id);
        if (isRepeated) {
          const messages = await read(steps, chatId);
          if (!messages || isIn(messages)) return Boolean(messages);
        }
        const { ok, data } = await wait(
          api.chat.send({ id: chatId, params: { text: message.text } }),
        );
        if (!ok || !data?.id || !Array.isArray(data.messages)) {
          const messages = await read(steps, chatId);
          const held = isHeld(steps, chatId) ? getState().chat.request?.chat.messages : [];
          return isIn(messages ?? held ?? []);
        }
        if (isHeld(steps, chatId)) dispatch(chat.setMessages(newestFirst(data.messages)));
        // An older reload that is still on its way doesn't know the message: this one overtakes it.
        if (isOpen(steps, chatId)) dispatch(chat.fetchMessages(chatId));
        return true;
      }),
    updateStatus(steps, { chatId, status }) {
      if (isHeld(steps, chatId)) steps.dispatch(chat.setStatus(status));
    },
    // The back-end takes no reports of chats, only of members and of requests.
    reportChat(_, { chatId }) {
      analytics.trackEvent(analytics.events.chat.report, { chat: chatId });
    },

    checkSummary: (steps) => count(steps, 'summary'),
    checkSummaryV2: (steps) => count(steps, 'summaryV2'),
    refreshProducts: refreshSide(chat.setGiftFetching, 'summary', giftChats),
    refreshWishes: refreshSide(chat.setWishFetching, 'summary', wishChats),
    refreshV2: (steps) => refresh(steps, 'summaryV2', giftsInProcess, wishesInProcess),
    refreshProductsV2: refreshSide(chat.setGiftFetching, 'summaryV2', giftsInProcess),
    refreshWishesV2: refreshSide(chat.setWishFetching, 'summaryV2', wishesInProcess),
    // The summaries count anew.
    decrementChatUnread() {},
  },
  // Each message gets its own answer, so that none is lost or sent twice.
  { queued: ['sendMessage'] },
);
