import { useDispatch } from 'react-redux';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import wizard from '../../state/wizard';
import { Tip } from './Tip';

/** Promises to remind a new member of the first gift. */
export default function WizardPublishSkipScreen() {
  const dispatch = useDispatch();
  return (
    <Tip
      image="invitationRequested"
      {...titled('wizard.publishSkip')}
      button={trans('wizard.publishSkip.button')}
      onPress={() => dispatch(wizard.navigateToNextIfNeeded())}
    />
  );
}
