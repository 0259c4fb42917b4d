/*
 * Lists the steps of sending a gift, with two buttons below: one opens a table of prices, the
 * other an article in the web view. The step texts are looked up by key, while the prices are
 * fixed in the code. Whether the table is visible is the screen's one piece of state, and
 * ShippingPrices hands it to its Modal.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Modal } from '../../components/dialogs/Modal';
import { analytics } from '../../core/analytics/analytics';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { getFullUrl } from '../../core/utilities';
import { useNavigation } from '../../navigation/screen';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

/**
 * The order here is the order on the screen. Each name is the end of a text key, such as
 * shipping.firstStep, so a new step needs its texts as well. With "as const" the names keep their
 * literal types, and the key built from them is typed as one of four strings rather than any
 * string.
 */
const steps = ['firstStep', 'secondStep', 'thirdStep', 'fourthStep'] as const;

/** Explains how a gift is sent, and what that costs. */
export default function ShippingInfoScreen() {
  const { navigate } = useNavigation();
  // The modal stays mounted and is shown or hidden through its visible prop.
  const [showsPrices, setShowsPrices] = useState(false);
  // Opens the article inside the app, under the title that is set here.
  function readMore() {
    analytics.trackEvent(analytics.events.shipping.blog);
    navigate('Webview', {
      title: trans('menu.about.shipping'),
      url: getFullUrl('blog/envios', true),
    });
  }
  return (
    <Box types="grow white">
      <ScrollView contentContainerStyle={styles.content}>
        <SText role="heading" cls="size22 semibold">
          {trans('shipping.title')}
        </SText>
        {steps.map((step) => {
          // One lookup gives both the heading and the body of the step.
          const { title, text } = titled(`shipping.${step}`);
          return (
            <View key={step} style={styles.step}>
              <SText cls="semibold">{title}</SText>
              <SText cls="secondary" style={styles.text}>
                {text}
              </SText>
            </View>
          );
        })}
      </ScrollView>
      <Footer style={styles.foot}>
        <RoundButton
          types="stretch semibold pb0"
          text={trans('shipping.checkPrices')}
          onPress={() => setShowsPrices(true)}
        />
        <RoundButton
          types="stretch white semibold pb0"
          text={trans('shipping.more')}
          onPress={readMore}
        />
      </Footer>
      <ShippingPrices visible={showsPrices} dismiss={() => setShowsPrices(false)} />
    </Box>
  );
}

/** In euros, by the weight up to which they hold. */
const prices = [
  ['2', '7,00€'],
  ['5', '8,00€'],
  ['10', '10,00€'],
  ['20', '14,00€'],
  ['30', '20,00€'],
];

/**
 * Takes its props whole and spreads them into the Modal, so visible and dismiss need no wiring of
 * their own. The rows appear as they are listed, from light to heavy: a weight of 7 is above 5 and
 * up to 10, so it costs 10,00€. The weight is also the row's key and has to differ from row to
 * row.
 */
const ShippingPrices = (dialog: { visible: boolean; dismiss: () => void }) => (
  <Modal {...dialog} title={trans('shipping.prices.title')} titleStyle="size22">
    <View style={styles.table}>
      <Row
        cells={[trans('shipping.prices.weightTitle'), trans('shipping.prices.priceTitle')]}
        isHead
      />
      {prices.map((cells) => (
        <Row key={cells[0]} cells={cells} />
      ))}
    </View>
    <SText cls="size14 secondary center">{trans('shipping.prices.footer')}</SText>
  </Modal>
);

/**
 * Serves the head and the price rows alike. The cell's text is its key, so two cells of one row
 * mustn't be equal.
 */
const Row = ({ cells, isHead = false }: { cells: string[]; isHead?: boolean }) => (
  <View style={[styles.row, isHead && styles.head]}>
    {cells.map((text) => (
      <SText key={text} cls={isHead ? 'grow center semibold' : 'grow center'}>
        {text}
      </SText>
    ))}
  </View>
);

const { baseSpacing, spacing } = Metrics.grid;
/**
 * Each row draws the line above itself. The head has none, since the table's own border is already
 * there, and overflow hidden clips its background to the rounded corners.
 */
const styles = StyleSheet.create({
  content: { gap: 20, padding: baseSpacing, paddingVertical: spacing(1.5) },
  step: { gap: 4 },
  text: { lineHeight: Metrics.scale.horizontal(22) },
  foot: { gap: 12 },
  table: {
    alignSelf: 'stretch',
    marginBottom: baseSpacing,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.lightRed1,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    borderTopWidth: thinLine,
    borderColor: Colors.lightRed1,
    paddingVertical: 10,
  },
  head: { borderTopWidth: 0, backgroundColor: Colors.lightRed },
});
