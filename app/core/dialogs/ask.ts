import type { UnknownAction } from '@reduxjs/toolkit';
import global from '../global';
import type { Question } from './dialog';

/**
 * Asks the member, and gives true for the button that agrees. Nobody may ever answer, because
 * another dialog takes the question's place or the member signs out: then nothing that waits for
 * the answer happens.
 */
export const ask = (dispatch: (action: UnknownAction) => unknown, question: Question) =>
  new Promise<boolean>((answer) => {
    const [action, callback] = [() => answer(true), () => answer(false)];
    dispatch(global.modalRequest({ ...question, action, callback }));
  });
