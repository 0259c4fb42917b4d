/*
 * Puts a title bar with a close button above the list of gifts, and passes the pressed gift on to
 * the next step. The wish comes in with the params and goes out unchanged next to the gift, so
 * OfferProduct receives both. The screen keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { SText } from '../../components/basics/SText';
import { CloseButton } from '../../components/dialogs/CloseButton';
import { analytics } from '../../core/analytics/analytics';
import type { GiftToOffer } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { MyGifts } from './MyGifts';

/** Asks which of the member's gifts shall answer a wish. */
export default function OfferFromMyListScreen({ params }: ScreenProps<'OfferFromMyList'>) {
  const { navigate, back } = useNavigation();
  // MyGifts calls this with the pressed gift.
  function choose(gift: GiftToOffer) {
    analytics.trackEvent(analytics.events.wishProcess.clickGiftFromMyList);
    navigate('OfferProduct', { wish: params.wish, gift });
  }
  return (
    <Box types="grow" style={styles.page}>
      <View style={styles.bar}>
        <SText role="heading" cls="size20 semibold center">
          {trans('offer.product.title')}
        </SText>
        <CloseButton size={18} color={Colors.red} onPress={back} style={styles.close} />
      </View>
      <MyGifts onPress={choose} />
    </Box>
  );
}

const { statusBarHeight } = Metrics;
/**
 * The bar grows by the status bar's height and pads its top by the same amount, which leaves 64
 * for the title. With a status bar of 24 the bar is 88 high, and the close button sits at 32, out
 * of the flow so that the title stays centred.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  bar: { justifyContent: 'center', height: 64 + statusBarHeight, paddingTop: statusBarHeight },
  close: { position: 'absolute', top: statusBarHeight + 8, right: 0 },
});
