import { RoundButton } from '../../components/basics/RoundButton';
import { Modal } from '../../components/dialogs/Modal';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';

/** Tells that the item of a page is no more; there is only the way back. */
export function Missing({ type }: { type: 'product' | 'wish' }) {
  const { back } = useNavigation();
  return (
    <Modal visible title={trans(`${type}.notFound.title`)} text={trans(`${type}.notFound.text`)}>
      <RoundButton types="semibold pb0" text={trans(`${type}.notFound.ok`)} onPress={back} />
    </Modal>
  );
}
