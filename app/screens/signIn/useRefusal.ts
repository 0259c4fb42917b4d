import { useEffect } from 'react';
import type { ModalContent } from '../../core/dialogs/dialog';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import auth from '../../state/auth';
import { useSelector, useStore } from '../../state/hooks';

/** What keeps a form from being sent, where no single field can say it. */
export const formError = (text: string, title?: string): ModalContent => ({
  title,
  text,
  button: trans('continueScreen.email.ok'),
});

/** The back-end gives a list of messages for each field; whatever else it sends isn't for members. */
export const messagesOf = (refusal: object) =>
  Object.values(refusal).filter(Array.isArray).flat().join('\n') || trans('error.unknown.text');

/** Shows why the back-end refused what this screen has sent. */
export function useRefusal(title?: string) {
  const { dispatch, getState } = useStore();
  const refusal = useSelector(({ auth }) => auth.emailProcessResponse);
  // One that came too late for its own screen isn't meant for the next.
  useEffect(() => void dispatch(auth.setEmailProcessResponse()), [dispatch]);
  useEffect(() => {
    if (!refusal || refusal !== getState().auth.emailProcessResponse) return;
    const callback = auth.setEmailProcessResponse();
    dispatch(global.error({ ...formError(messagesOf(refusal), title), callback }));
  }, [refusal, title, dispatch, getState]);
}
