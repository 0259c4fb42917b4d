/*
 * Lets the member tick one of their gifts for a wish and go on from the header button. The choice
 * lives in the offer draft in the store, not in the screen, so the message step can read it there.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../components/basics/Box';
import { NavigationBarButton } from '../components/basics/NavigationBarButton';
import { analytics } from '../core/analytics/analytics';
import global from '../core/global';
import { type GiftToOffer, sameId, type Wish } from '../core/records';
import { trans } from '../core/texts/trans';
import { useHeader } from '../navigation/screen';
import { MyGifts } from '../screens/offers/MyGifts';
import { errorModals } from '../state/dialogs/errors';
import { useSelector } from '../state/hooks';
import wishes from '../state/wishes';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';

interface Props {
  wish: Pick<Wish, 'id'>;
  /** Leads to the message. */
  onContinue: () => void;
}

/** The first of two steps to an offer, as it was once made: the gift is ticked, then confirmed. */
export function OfferProduct1Screen({ wish, onContinue }: Props) {
  const dispatch = useDispatch();
  const offer = useSelector((state) => state.wishes.offer);
  // The store has room for one draft. If it belongs to another wish, its gift must not appear
  // ticked here.
  const isForThis = sameId(offer.wishId, wish.id);
  const selected = isForThis ? offer.productId : null;
  function choose({ id }: GiftToOffer) {
    // setOffer gets just two fields, so the draft of another wish is cleared first, lest its
    // message stay behind.
    if (!isForThis) dispatch(wishes.cleanOffer());
    // Pressing the ticked gift unticks it: with 7 selected, 7 gives null and 9 gives 9.
    dispatch(wishes.setOffer({ wishId: wish.id, productId: sameId(id, selected) ? null : id }));
  }
  function confirm() {
    // Without a gift an error is raised and nothing is tracked; the event is sent just before
    // going on.
    if (selected === null) return dispatch(global.error(errorModals.OFFER_PRODUCT_REQUIRED));
    analytics.trackEvent(analytics.events.offer.selected);
    onContinue();
  }
  useHeader({
    title: trans('offer.product.title'),
    headerRight: <NavigationBarButton red text={trans('offer.product.okBtn')} onPress={confirm} />,
  });
  return (
    <Box types="grow" style={styles.page}>
      <MyGifts selected={selected} onPress={choose} />
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: Metrics.grid.baseSpacing, backgroundColor: Colors.lightergray },
});
