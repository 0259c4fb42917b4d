import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../core/analytics/analytics';
import { type ChatMessage, type ChatSummary, type Id, sameId } from '../core/records';
import chat from '../state/chat';
import { giftChats, wishChats } from './requests';
import { giftsInProcess, wishesInProcess } from './requestsV2';
import { type ChatList, refreshList } from './shared/requestLists';
import { bind, busy, busyWith, type Steps } from './shared/steps';

const newestFirst = (messages: ChatMessage[]) => [...messages].reverse();

/** Whether what the store holds belongs to the chat. */
const isHeld = ({ getState }: Steps, chatId: Id) =>
  sameId(getState().chat.request?.chat?.id, chatId);

async function load(steps: Steps, chatId: Id) {
  const { api, dispatch, getState, wait } = steps;
  const { ok, data } = await wait(api.chat.get(chatId));
  if (!ok || !data?.chat || !sameId(getState().chat.chatId, chatId)) return false;
  const messages = newestFirst(data.chat.messages);
  dispatch(chat.setRequest({ ...data, chat: { ...data.chat, messages } }));
  return true;
}

/** A message may arrive although its answer gets lost: then the chat has one more like it. */
async function hasArrived(steps: Steps, chatId: Id, text: string, before: ChatMessage[] = []) {
  if (!(await load(steps, chatId))) return false;
  const { auth, chat: open } = steps.getState();
  const messages = open.request?.chat.messages ?? [];
  return messages
    .slice(0, messages.length - before.length)
    .some(({ from, text: written }) => sameId(from.id, auth.user?.id) && written === text);
}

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
      return isLoaded;
    },
    fetchMessages: (steps, { chatId }) => load(steps, chatId),
    sendMessage: (steps, { chatId, text }) =>
      busy(steps, chat, 'Sending', async () => {
        const { api, dispatch, getState, wait } = steps;
        const before = getState().chat.request?.chat.messages;
        const { ok, data } = await wait(api.chat.send({ id: chatId, params: { text } }));
        if (!ok) return hasArrived(steps, chatId, text, before);
        if (!data?.id || !Array.isArray(data.messages)) return false;
        if (isHeld(steps, chatId)) dispatch(chat.setMessages(newestFirst(data.messages)));
        // An older reload that is still on its way doesn't know the message: this one overtakes it.
        if (sameId(getState().chat.chatId, chatId)) dispatch(chat.fetchMessages(chatId));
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
