import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Images from '../../assets/images';
import { SText } from '../../components/basics/SText';
import { Register } from '../../components/dialogs/Register';
import { analytics } from '../../core/analytics/analytics';
import { itemDonations } from '../../core/storeItems';
import { RangeSlider } from '../../platform/RangeSlider';
import { useSelector } from '../../state/hooks';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { byPrice } from './packs';
import { BuyButton, StoreTerms, StoreWait } from './StoreParts';
import { useProducts } from './useStore';

const { donations, donationsBuy } = analytics.events.premium;

/** Takes donations to the service, from members whom it can thank. */
export default function DonationsScreen() {
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  return isGuest ? <Register /> : <Donations />;
}

function Donations() {
  const { products, ...store } = useProducts(itemDonations, donations);
  const [picked, pick] = useState(1);
  const sizes = byPrice(products);
  const last = sizes.length - 1;
  const place = Math.min(picked, last);
  const chosen = sizes[place];
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      <SText role="heading" cls="center semibold" style={styles.title}>
        ¿Te gusta Yorbel?
      </SText>
      <Image source={Images.premium.donationsHeart3} style={styles.heart} />
      <SText cls="size18 center">¡Ayúdanos con tu donación!</SText>
      {chosen ? (
        <>
          <SText cls="center bold accent" style={styles.price}>
            {chosen.displayPrice}
          </SText>
          {last > 0 && (
            <View style={styles.slider}>
              <RangeSlider
                value={place}
                minimum={0}
                maximum={last}
                color={Colors.red}
                restColor={Colors.darkygray}
                label="Donación"
                valueText={chosen.displayPrice}
                onChange={pick}
                onRelease={pick}
              />
            </View>
          )}
        </>
      ) : (
        <StoreWait {...store} />
      )}
      <View style={styles.foot}>
        {chosen && (
          <BuyButton productId={chosen.productId} text="Apoyar Yorbel" pressed={donationsBuy} />
        )}
        <StoreTerms />
      </View>
    </ScrollView>
  );
}

const { horizontal } = Metrics.scale;
const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    padding: baseSpacing,
    paddingTop: horizontal(36),
    paddingBottom: 24 + Metrics.notchPadding,
  },
  title: { fontSize: horizontal(28), lineHeight: horizontal(34) },
  heart: {
    width: horizontal(160),
    height: horizontal(160),
    marginVertical: 24,
    transform: [{ rotate: '-10deg' }],
  },
  price: { marginTop: 20, fontSize: horizontal(40), lineHeight: horizontal(48) },
  slider: { alignSelf: 'stretch', marginTop: 6, marginHorizontal: 24 },
  foot: { alignSelf: 'stretch', gap: 18, marginTop: 'auto', paddingTop: 24 },
});
