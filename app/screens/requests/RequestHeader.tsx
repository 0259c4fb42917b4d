import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import type { ProductSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import { Colors } from '../../theme/colors';
import { keyNoteOf } from './keyRules';

const notes = {
  onePointRequired: 'product.request.onePointRequired',
  zeroPointRequired: 'product.request.zeroPointRequired',
  zeroPoints: 'product.request.notEnoughPoints',
  isWish: 'product.request.isWishNoPoints',
} as const;

/** What a request costs, with the way to learn about keys. */
export function RequestHeader({
  gift,
  isWish,
}: {
  gift: Pick<ProductSummary, 'requiredPoints'>;
  isWish: boolean;
}) {
  const dispatch = useDispatch();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const note = keyNoteOf(gift, me, isWish);
  const price = note === 'onePointRequired' ? trans('product.request.onePoint') : '';
  const text = (
    <SText cls="white center" style={styles.text}>
      {trans(notes[note])}
      {price && <SText cls="bold white">{price}</SText>}
    </SText>
  );
  if (note === 'zeroPoints') return <View style={styles.row}>{text}</View>;
  return (
    <Touchable
      aria-label={`${trans(notes[note])}${price.trimEnd()}. ${trans('spoken.help')}`}
      onPress={() => dispatch(navigation.whatIsPoints())}
      style={styles.row}
    >
      {text}
      <Icon name="question-circle" size={24} color={Colors.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginTop: 6 },
  text: { flexShrink: 1 },
});
