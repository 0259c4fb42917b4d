import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { SText } from '../../components/basics/SText';
import { TextArea } from '../../components/forms/TextArea';
import { useTyped } from '../../components/forms/useTyped';
import global from '../../core/global';
import type { Id } from '../../core/records';
import { trans } from '../../core/texts/trans';

/**
 * The message that goes with a request for a gift, or with an offer for a wish. `goOn` gives it to
 * the next step, or tells the member that it is missing.
 */
export function useMessage(type: 'product' | 'wish', about: Id, question: string) {
  const dispatch = useDispatch();
  const [message, setMessage] = useTyped(type === 'wish' ? 'offer' : 'request', about);
  const goOn = (next: (message: string) => unknown) =>
    message
      ? next(message)
      : dispatch(
          global.error({
            title: trans(`${type}.request.errorModal`),
            text: trans(`${type}.request.messageRequired`),
            button: trans(`${type}.request.ok`),
          }),
        );
  const field = (
    <Box types="pl-spacing pr-spacing">
      <SText cls="bold">{question}</SText>
      <TextArea aria-label={question} maxLength={320} value={message} onChangeText={setMessage} />
    </Box>
  );
  return { field, goOn };
}
