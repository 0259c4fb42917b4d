import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { Confirmation } from '../../core/dialogs/dialog';
import global from '../../core/global';

/** Asks the member: `if (await ask(question)) …`. Gives true for the button that agrees. */
export function useQuestion() {
  const dispatch = useDispatch();
  return useCallback(
    (question: Omit<Confirmation, 'action' | 'callback'>) =>
      new Promise<boolean>((answer) => {
        const [action, callback] = [() => answer(true), () => answer(false)];
        dispatch(global.modalRequest({ ...question, action, callback }));
      }),
    [dispatch],
  );
}
