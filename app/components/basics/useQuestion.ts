import { useDispatch } from 'react-redux';
import { ask } from '../../core/dialogs/ask';
import type { Question } from '../../core/dialogs/dialog';

/**
 * Asks the member before something is done:
 *
 *     const ask = useQuestion();
 *     const remove = async () => (await ask(modalCatalogue.WISH_DELETE)) && send(wishes.delete(id));
 */
export function useQuestion() {
  const dispatch = useDispatch();
  return (question: Question) => ask(dispatch, question);
}
