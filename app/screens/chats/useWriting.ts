import { useDispatch } from 'react-redux';
import { run } from '../../core/kit/runner';
import type { Id } from '../../core/records';
import chat from '../../state/chat';
import { useSelector } from '../../state/hooks';
import writing, { nothing, type Outgoing } from '../../state/writing';

let written = 0;
const nextKey = () => ++written;

/** What is typed in a chat and what is on its way, so that nothing of it is lost. */
export function useWriting(chatId: Id) {
  const dispatch = useDispatch();
  const now = useSelector((state) => state.writing.chats[chatId] ?? nothing);

  async function push(message: Outgoing) {
    dispatch(writing.leave(chatId, message));
    const isSent = (await run(dispatch, chat.sendMessage(chatId, message.text))) !== false;
    dispatch((isSent ? writing.arrive : writing.fail)(chatId, message));
    return isSent;
  }
  return {
    ...now,
    isSending: now.outbox.some(({ hasFailed }) => !hasFailed),
    type: (typed: string) => void dispatch(writing.setTyped(chatId, typed)),
    /** Gives false for a message that didn't get through. */
    send: (text: string) => push({ key: nextKey(), text }),
    retry: push,
  };
}
