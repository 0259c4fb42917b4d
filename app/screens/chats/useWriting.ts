import { useDispatch } from 'react-redux';
import { run } from '../../core/kit/runner';
import type { Id, ProductRequest } from '../../core/records';
import type { Route } from '../../core/route';
import chat from '../../state/chat';
import { errorModals } from '../../state/dialogs/errors';
import { useSelector } from '../../state/hooks';
import { failureOn } from '../../state/notification';
import writing, { hasArrived, nothing, type Outgoing } from '../../state/writing';

let written = 0;
const nextKey = () => ++written;

/** What is typed in a chat and what is on its way, so that nothing of it is lost or stands twice. */
export function useWriting({ id: chatId, messages }: ProductRequest['chat'], me?: Id) {
  const dispatch = useDispatch();
  const now = useSelector((state) => state.writing.chats[chatId] ?? nothing);
  const { returned } = now;
  // A reload may bring a message before its own answer does, or in its place.
  const isMissing = (message: Outgoing) => !hasArrived(messages, message, me);
  const outbox = now.outbox.filter(isMissing);

  async function push(message: Outgoing, isRepeated = true) {
    const { text, after, nth } = message;
    dispatch(writing.leave(chatId, message));
    const command = chat.sendMessage(chatId, text, { after, nth, isRepeated });
    // In the chat itself the message says so.
    const tell = (left?: Route) => void (left && dispatch(failureOn(left, errorModals.UNKNOWN)));
    const isSent = (await run(dispatch, command, tell)) !== false;
    dispatch((isSent ? writing.arrive : writing.fail)(chatId, message));
    return isSent;
  }
  function first(text: string): Outgoing {
    const same = outbox.filter((message) => message.text === text);
    return { key: nextKey(), text, after: messages[0]?.id, nth: same.length + 1 };
  }
  return {
    typed: returned && !isMissing(returned) ? '' : now.typed,
    outbox,
    isSending: outbox.some(({ hasFailed }) => !hasFailed),
    type: (typed: string) => void dispatch(writing.setTyped(chatId, typed)),
    /** Gives false for a message that didn't get through. */
    send: (text: string) => (returned ? push(returned) : push(first(text), false)),
    retry: push,
  };
}
