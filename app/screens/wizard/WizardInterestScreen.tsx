import { Tip } from '../../components/basics/Tip';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';

/** Explains what a new member has chosen to begin with, and leads there. */
export default function WizardInterestScreen({
  params: { content },
}: ScreenProps<'WizardInterest'>) {
  const { navigate } = useNavigation();
  const { event, screenToNavigate, ...page } = content;
  function goOn() {
    navigate(screenToNavigate as 'HomeIndex');
    if (event) analytics.trackEvent(event);
  }
  return <Tip {...page} button={trans('next')} onPress={goOn} />;
}
