/*
 * Shows a success page for the invitations, whose one button dispatches the way home instead of
 * the wizard's next step, unlike the success page at the end of the profile.
 */
import { useDispatch } from 'react-redux';
import { Tip } from '../../components/basics/Tip';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import navigation from '../../state/navigation';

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
