import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import type { Dismissing } from '../../core/dialogs/dialog';
import type { Id } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import products from '../../state/products';
import wishes from '../../state/wishes';
import { Answered } from './Answered';

const deletion = { request: products.delete, offer: wishes.delete };

interface Props extends Dismissing {
  /** Of a gift that was requested, or of a wish for which something was offered. */
  id: Id;
  type: 'request' | 'offer';
}

/** Reminds the member that a gift they have given, or a wish come true, is still published. */
export default function RequestRejected({ id, type, dismiss }: Props) {
  const { navigate } = useNavigation();
  const [send, isBusy] = useCommand();
  const text = (part: 'contentTitle' | 'text' | 'later' | 'delete') =>
    trans(`chat.modals.rejectRequest.rejected.${type}.${part}`);
  async function remove() {
    if (!(await send(deletion[type](id)))) return;
    dismiss();
    // All that was opened on the way here is about what is gone.
    navigate('MainTab');
  }
  return (
    <Answered
      title={text('contentTitle')}
      foot={
        <>
          <RoundButton types="stretch white semibold pb0" text={text('later')} onPress={dismiss} />
          <RoundButton
            types="stretch semibold pb0"
            text={text('delete')}
            busy={isBusy}
            onPress={remove}
          />
        </>
      }
    >
      <SText>{text('text')}</SText>
    </Answered>
  );
}
