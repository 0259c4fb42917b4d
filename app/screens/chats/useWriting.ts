import { useCallback, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/useCommand';
import type { Id } from '../../core/records';
import chat from '../../state/chat';
import { arrives, fails, leaves, nothing, type Outgoing } from './writing';

let written = 0;

/** What is typed in a chat and what is on its way, so that nothing of it is lost. */
export function useWriting(chatId: Id) {
  const dispatch = useDispatch();
  const [writing, change] = useState(nothing);
  const [run, isSending] = useCommand();

  const push = useCallback(
    async (message: Outgoing) => {
      change(leaves(message));
      const isSent = await run(chat.sendMessage(chatId, message.text));
      change((isSent ? arrives : fails)(message));
      // An older reload that is still on its way doesn't know the message: this one overtakes it.
      if (isSent) dispatch(chat.fetchMessages(chatId));
      return isSent;
    },
    [chatId, dispatch, run],
  );
  return {
    ...writing,
    isSending,
    type: (typed: string) => change((now) => ({ ...now, typed })),
    /** Gives false for a message that didn't get through. */
    send: (text: string) => push({ key: ++written, text }),
    retry: push,
  };
}
