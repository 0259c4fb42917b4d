import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { Register } from '../../components/dialogs/Register';
import { analytics } from '../../core/analytics/analytics';
import { itemConsumables } from '../../core/storeItems';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import { BasicStyles } from '../../theme/basicStyles';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { type Pack, packsOf } from './packs';
import { BuyButton, StoreTerms, StoreWait } from './StoreParts';
import { useProducts } from './useStore';

const { keys, keysBuy } = analytics.events.premium;

/** Sells packs of keys. A guest has nobody to give them to. */
export default function KeyPacksScreen() {
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  return isGuest ? <Register /> : <KeyPacks />;
}

function KeyPacks() {
  const { products, ...store } = useProducts(itemConsumables, keys);
  const [picked, pick] = useState(itemConsumables[1]);
  const packs = packsOf(products);
  const chosen = packs.find(({ productId }) => productId === picked) ?? packs[0];
  return (
    <ScrollView bounces={false} style={styles.page}>
      <LinearGradient types="vertical-reverse" style={styles.head}>
        <SText role="heading" cls="white center semibold" style={styles.title}>
          {trans('store.keyPacks.title')}
        </SText>
        <Image source={Images.premium.keys} style={styles.picture} />
      </LinearGradient>
      <View style={styles.content}>
        <SText cls="center" style={styles.text}>
          {trans('store.keyPacks.subTitle')}
        </SText>
        <View style={styles.line} />
        {chosen ? (
          <>
            <Box types="row-center" role="radiogroup" style={styles.packs}>
              {packs.map((pack) => (
                <PackTile
                  key={pack.productId}
                  pack={pack}
                  isChosen={pack === chosen}
                  onPress={() => pick(pack.productId)}
                />
              ))}
            </Box>
            <BuyButton productId={chosen.productId} text="CONTINUAR" pressed={keysBuy} />
          </>
        ) : (
          <StoreWait {...store} />
        )}
        <StoreTerms />
      </View>
    </ScrollView>
  );
}

interface TileProps {
  pack: Pack;
  isChosen: boolean;
  onPress: () => void;
}
const PackTile = ({ pack: { keys, displayPrice, saving }, isChosen, onPress }: TileProps) => (
  <Touchable
    role="radio"
    aria-label={[trans('myPoints.points', { count: keys }), displayPrice, saving]
      .filter(Boolean)
      .join(', ')}
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.place}
  >
    <View style={[styles.pack, isChosen && styles.chosen]}>
      <Box types="grow row-center">
        <SText cls="bold" style={styles.keys}>
          {keys}
        </SText>
        <Image source={Images.key} style={styles.key} />
      </Box>
      <View style={[styles.price, isChosen && styles.chosenPrice]}>
        <SText cls="white semibold" numberOfLines={1}>
          {displayPrice}
        </SText>
      </View>
    </View>
    {saving && (
      <View style={styles.saving}>
        <SText cls="size13 white bold">{saving}</SText>
      </View>
    )}
  </Touchable>
);

const { horizontal } = Metrics.scale;
const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  head: { alignItems: 'center', gap: 4, paddingBottom: 14 },
  title: { fontSize: horizontal(28), lineHeight: horizontal(34) },
  picture: { width: horizontal(234), height: horizontal(156) },
  content: {
    gap: baseSpacing,
    padding: baseSpacing,
    paddingBottom: baseSpacing + Metrics.notchPadding,
  },
  text: { lineHeight: horizontal(22) },
  line: { height: thinLine, backgroundColor: Colors.darkygray },
  packs: { gap: 12, marginTop: 6 },
  place: { flex: 1, maxWidth: horizontal(160) },
  pack: {
    height: 124,
    borderWidth: 2,
    borderColor: Colors.darkiergray,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.red },
  keys: { fontSize: horizontal(30), lineHeight: horizontal(36) },
  key: { width: horizontal(34), height: horizontal(34), marginRight: -6 },
  price: {
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.alterForeground,
  },
  chosenPrice: { backgroundColor: Colors.red },
  saving: {
    position: 'absolute',
    top: -12,
    right: -8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: Colors.red,
    transform: [{ rotate: '8deg' }],
    ...BasicStyles.shadow.light,
  },
});
