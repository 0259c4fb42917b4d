/*
 * Explains the green colour and offers one way to get there, publishing a gift. The page keeps no
 * state and loads nothing: its texts come from two neighbouring groups of keys, and the button
 * records an event before it moves on.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Swatch } from './Swatch';

/** Tells how a member's contribution becomes green again. */
export default function PromoGenerosityScreen() {
  const { navigate } = useNavigation();
  // The group for the page also contains the group for the card, publish, which in turn has the
  // label of its button under action.
  const { title, text } = titled('karma.generosity.promo');
  // Kept whole, since title and text already name the texts of the page itself.
  const publish = titled('karma.generosity.promo.publish');
  // The event goes out first, so the tap is recorded before the page changes.
  function give() {
    analytics.trackEvent(analytics.events.generosity.promo.publish);
    // No product is passed along, unlike when a gift is edited, where the same route receives the
    // one to change.
    navigate('PublishProductIndex');
  }
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SText role="heading" cls="size26 semibold center" style={styles.title}>
        {title}
      </SText>
      <Box types="row" style={styles.colour}>
        <Swatch color="green" size={44} />
        <SText cls="grow">{text}</SText>
      </Box>
      <Card style={styles.card}>
        <SText role="heading" cls="size18 semibold center">
          {publish.title}
        </SText>
        <SText cls="secondary center">{publish.text}</SText>
        <RoundButton
          types="small semibold pb0"
          text={trans('karma.generosity.promo.publish.action')}
          onPress={give}
        />
      </Card>
    </ScrollView>
  );
}

const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  content: { gap: spacing(1.5), padding: baseSpacing, paddingVertical: spacing(2) },
  title: { color: Colors.green },
  colour: { gap: 12 },
  card: { alignItems: 'center', gap: 12, padding: spacing(1.5) },
});
