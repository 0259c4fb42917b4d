import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LinkButton } from '../../components/basics/LinkButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import { trans } from '../../core/texts/trans';
import { getFullUrl } from '../../core/utilities';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import { Colors } from '../../theme/colors';
import { usePurchase } from './useStore';

/** Stands in the place of what is sold until the store has named its prices. */
export const StoreWait = ({ isLoading, load }: { isLoading: boolean; load: () => void }) => (
  <View style={styles.wait}>
    {isLoading ? (
      <ActivityIndicator aria-label={trans('loading')} size="large" color={Colors.red} />
    ) : (
      <>
        <SText cls="center">No se han podido cargar los productos</SText>
        <RoundButton types="outline small semibold pb0" text="Volver a cargar" onPress={load} />
      </>
    )}
  </View>
);

interface Props {
  productId: string;
  text: string;
  pressed: AnalyticsEvent;
}

/** Buys the product whose price the page shows. */
export function BuyButton({ productId, text, pressed }: Props) {
  const isConnected = useSelector(({ global }) => global.connected);
  const [buy, isBusy] = usePurchase();
  function press() {
    analytics.trackEvent(pressed);
    buy(productId);
  }
  return (
    <RoundButton
      types="stretch semibold pb0"
      text={text}
      busy={isBusy}
      disabled={!isConnected}
      onPress={press}
    />
  );
}

export function StoreTerms() {
  const { navigate } = useNavigation();
  const title = trans('store.terms');
  function read() {
    analytics.trackEvent(analytics.events.premium.terms);
    navigate('Webview', { title, url: getFullUrl('terminos-de-uso', true) });
  }
  return (
    <LinkButton cls="size14 secondary center" text={title} style={styles.terms} onPress={read} />
  );
}

const styles = StyleSheet.create({
  wait: { alignItems: 'center', justifyContent: 'center', gap: 16, minHeight: 124 },
  terms: { textDecorationLine: 'underline' },
});
