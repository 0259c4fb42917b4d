import { StyleSheet, View } from 'react-native';
import { SText } from '../../components/basics/SText';
import { BadgeThanks } from '../../components/members/BadgeThanks';
import { Rating } from '../../components/members/Rating';
import { trans } from '../../core/texts/trans';
import { Metrics } from '../../theme/metrics';
import type { receivedBy } from './ratingRules';

/** The words, stars and badges that a member was given. */
export const Received = ({
  text,
  stars,
  thanks,
  badges,
  extraPoints,
}: ReturnType<typeof receivedBy>) => (
  <View style={styles.content}>
    <Quote text={text} />
    {stars ? <Rating value={stars} iconWidth={35} /> : null}
    <Quote text={thanks} />
    {badges.length > 0 && (
      <View style={styles.badges}>
        {badges.map(({ id, name }) => (
          <BadgeThanks key={id} name={name} />
        ))}
      </View>
    )}
    {extraPoints > 0 && (
      <SText cls="semibold center">
        {trans('rating.rateResult.extra', { count: extraPoints })}
      </SText>
    )}
  </View>
);

const Quote = ({ text }: { text?: string }) =>
  text ? <SText cls="size18 lightItalic center">{`“${text}”`}</SText> : null;

const { spacing } = Metrics.grid;
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing(1.5), padding: spacing(1.5) },
  badges: { flexDirection: 'row' },
});
