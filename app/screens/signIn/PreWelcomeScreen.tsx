import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { analytics } from '../../core/analytics/analytics';
import { useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { useSelector } from '../../state/hooks';
import { preWelcomePages } from './preWelcomeCards';

const track = (step: number, what: 'show' | 'click_more') =>
  analytics.trackEvent({
    category: `pre_welcome_${step}`,
    action: `pre_welcome_${step}_${what}`,
  });

/** Introduces the application to who isn't signed in, page by page. */
export default function PreWelcomeScreen() {
  const { navigate } = useNavigation();
  const [step, setStep] = useState(1);
  const cards = useSelector(({ myProfile }) => myProfile.preWelcome);
  useEffect(() => track(1, 'show'), []);
  // The pictures of the other cards come while the first one is being read.
  useEffect(() => {
    for (const { image } of cards) Image.prefetch(image).catch(() => undefined);
  }, [cards]);

  const pages = preWelcomePages(cards, () => {
    track(step, 'click_more');
    setStep(step + 1);
  });
  const last = interactions.INTERACTION_VIDEO(() => {
    analytics.trackEvent(analytics.events.interactionVideo.more);
    navigate('Continue');
  });
  return <InteractionContainer key={step} appearsFrom={0.5} {...(pages[step - 1] ?? last)} />;
}
