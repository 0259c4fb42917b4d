import { useDispatch } from 'react-redux';
import { back, navigate } from '../../core/navigator/navigator';
import { trans } from '../../core/texts/trans';
import { RoundButton } from '../basics/RoundButton';
import { Modal } from './Modal';

interface Props {
  type: 'product' | 'wish' | 'profile' | 'groups' | 'promotion';
  /** Also what was opened on the way here is about the item. */
  leavesAll?: boolean;
}

/** Tells that what a page is about is no more; there is only the way back. */
export function Missing({ type, leavesAll = false }: Props) {
  const dispatch = useDispatch();
  const leave = () => void dispatch(leavesAll ? navigate('MainTab') : back());
  return (
    <Modal visible title={trans(`${type}.notFound.title`)} text={trans(`${type}.notFound.text`)}>
      <RoundButton types="semibold pb0" text={trans(`${type}.notFound.ok`)} onPress={leave} />
    </Modal>
  );
}
