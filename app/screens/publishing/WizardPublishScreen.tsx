/*
 * Asks what to begin with and leads to the page for a gift, to the one for a wish, or past both.
 * The texts in the payload of the route are divided: one labels the skip link here, and the other
 * two are handed on to WizardPublishProduct, which draws its optional buttons from them. Each
 * handler tracks its event before it moves on.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { LinkButton } from '../../components/basics/LinkButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import wizard from '../../state/wizard';
import { Metrics } from '../../theme/metrics';

const { trackEvent, events } = analytics;
const { navigation } = events.wizard;

/** Asks a new member what to begin with: a gift or a wish. */
export default function WizardPublishScreen({ params }: ScreenProps<'WizardPublish'>) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  // Without a payload all three are undefined: there is no skip link here, and the gift page shows
  // just its first button. publishSkipText is renamed to skipText because that is the parameter
  // the gift page reads.
  const { mainSkipText, publishSkipText: skipText, fulfillOthersWishes } = params.payload ?? {};
  function give() {
    trackEvent(navigation.publishProduct);
    // The gift page destructures its parameters, so an object has to be passed even when both
    // texts are undefined.
    navigate('WizardPublishProduct', { skipText, fulfillOthersWishes });
  }
  function wish() {
    trackEvent(navigation.publishWish);
    navigate('WizardPublishWishFirst');
  }
  function skip() {
    trackEvent(navigation.publishSkip);
    // Leaves it to the wizard state where to go next, while give and wish name their page
    // themselves.
    dispatch(wizard.navigateToNextIfNeeded());
  }
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.middle}>
        <Image source={Images.world} resizeMode="contain" style={styles.image} />
        <SText role="heading" cls="size26 semibold center mt20 mb30">
          {trans('wizard.publish.title')}
        </SText>
        <Choice
          text={trans('wizard.publish.btnProduct')}
          why={trans('wizard.publish.btnProductPlaceholder')}
          onPress={give}
        />
        <Choice
          text={trans('wizard.publish.btnWish')}
          why={trans('wizard.publish.btnWishPlaceholder')}
          onPress={wish}
        />
      </View>
      {mainSkipText && <LinkButton cls="secondary center" text={mainSkipText} onPress={skip} />}
    </ScrollView>
  );
}

/**
 * The reason stands below the button as plain text, so only the button reacts to a touch.
 */
const Choice = ({ text, why, onPress }: { text: string; why: string; onPress: () => void }) => (
  <View style={styles.choice}>
    <RoundButton types="stretch semibold pb0" text={text} onPress={onPress} />
    <SText cls="size14 secondary center mt10">{why}</SText>
  </View>
);

const { horizontal } = Metrics.scale;
/**
 * The paddings for top and bottom replace the general one and add what the device takes up. If
 * horizontal(30) comes to 30 and the status bar is 24 high, the content starts at 54.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: {
    flexGrow: 1,
    padding: horizontal(30),
    paddingTop: horizontal(30) + Metrics.statusBarHeight,
    paddingBottom: horizontal(30) + Metrics.notchPadding,
  },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  image: { width: horizontal(230), height: horizontal(170) },
  choice: { alignSelf: 'stretch', marginBottom: horizontal(24) },
});
