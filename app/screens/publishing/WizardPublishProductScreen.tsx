/*
 * Offers up to three ways on from the question of a first gift. Each handler tracks its event and
 * then moves: publish goes to the next page of the wizard, discover finishes the wizard with
 * another route, and postpone sends an event and goes to the page for skipping.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import eventsSlice from '../../state/events';
import wizard from '../../state/wizard';
import { Metrics } from '../../theme/metrics';
import { useTrackedBack } from './useTrackedBack';

const { trackEvent, events } = analytics;
const { navigation } = events.wizard;

/** Leads to a first gift, to the wishes of others, or has the member reminded later. */
export default function WizardPublishProductScreen({
  params: { skipText, fulfillOthersWishes },
}: ScreenProps<'WizardPublishProduct'>) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  useTrackedBack('publisProduct');
  function publish() {
    trackEvent(navigation.publishProductFirst);
    navigate('WizardPublishProductFirst');
  }
  function discover() {
    trackEvent(navigation.discoverWishes);
    // finish is given the route to end at, so no navigate follows here, unlike in the other two
    // handlers.
    dispatch(wizard.finish({ routeName: 'DiscoverWishes' }));
  }
  function postpone() {
    trackEvent(navigation.skip);
    // Goes through the store, apart from the tracking above, and has to be sent here: the next
    // page is opened without parameters and learns nothing of it.
    dispatch(eventsSlice.sendEvent('remember_publish_gift'));
    navigate('WizardPublishSkip');
  }
  // The two optional texts are label and switch in one: a button whose text the route leaves out
  // is not drawn. The one for publishing is there in any case.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SText role="heading" cls="size26 semibold center mb30">
        {trans('wizard.publishProduct.title')}
      </SText>
      <RoundButton
        types="stretch semibold"
        text={trans('wizard.publishProduct.product')}
        onPress={publish}
      />
      {fulfillOthersWishes && (
        <RoundButton types="stretch semibold" text={fulfillOthersWishes} onPress={discover} />
      )}
      {skipText && (
        <RoundButton types="stretch outline semibold" text={skipText} onPress={postpone} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { flexGrow: 1, justifyContent: 'center', padding: Metrics.scale.horizontal(30) },
});
