import { analytics } from '../../core/analytics/analytics';
import { useHeader, useNavigation } from '../../navigation/screen';

const { trackEvent, events } = analytics;
const { back: backEvents } = events.wizard.navigation;

/** Reports that a new member turns back, before the header's button does so. */
export function useTrackedBack(name: keyof typeof backEvents) {
  const { back } = useNavigation();
  useHeader({
    goBack() {
      trackEvent(backEvents[name]);
      back();
    },
  });
}
