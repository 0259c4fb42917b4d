/*
 * Ends on a plain page of success, whose button asks the wizard for whatever comes next rather
 * than naming a screen itself.
 */
import { useDispatch } from 'react-redux';
import { Tip } from '../../components/basics/Tip';
import { trans } from '../../core/texts/trans';
import wizard from '../../state/wizard';

/** Tells a new member that everything is ready. */
export default function WizardSuccessScreen() {
  const dispatch = useDispatch();
  return (
    <Tip
      image="signupSuccess"
      title={trans('wizard.success.title')}
      button={trans('wizard.success.btn')}
      onPress={() => dispatch(wizard.navigateToNextIfNeeded())}
    />
  );
}
