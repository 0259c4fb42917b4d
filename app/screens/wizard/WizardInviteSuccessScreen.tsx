import { useDispatch } from 'react-redux';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import navigation from '../../state/navigation';
import { Tip } from '../publishing/Tip';

/** Celebrates the first invitations of a member. */
export default function WizardInviteSuccessScreen() {
  const dispatch = useDispatch();
  return (
    <Tip
      isSuccess
      image="tutorials.inviteSuccess"
      {...titled('wizard.inviteSuccess')}
      button={trans('wizard.inviteSuccess.btn')}
      onPress={() => dispatch(navigation.home())}
    />
  );
}
