import { useDispatch } from 'react-redux';
import { Tip } from '../../components/basics/Tip';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import wizard from '../../state/wizard';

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
