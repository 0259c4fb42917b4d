import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import type { AnswerOf } from '../../core/kit/slice';
import { useCommand } from './useCommand';

/**
 * Loads what a page shows, and tells when that has failed:
 *
 *     const { load, hasFailed } = useLoad(() => chat.getMessages(chatId));
 *     useFocus(load);
 */
export function useLoad<Command extends UnknownAction>(command: () => Command) {
  const [send, isLoading] = useCommand();
  const [answer, setAnswer] = useState<AnswerOf<Command> | false>();
  async function load() {
    const given = await send(command());
    setAnswer(() => given);
  }
  return { load, answer, hasFailed: answer === false && !isLoading };
}
