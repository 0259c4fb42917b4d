import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { trans } from '../../core/texts/trans';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { SText } from '../basics/SText';

type Props = {
  /** Gifts given. */
  primary?: number;
  /** Wishes received. */
  secondary?: number;
  style?: StyleProp<ViewStyle>;
};

/** Compares how often a member has given and received. */
export function StatusBar({ primary = 0, secondary = 0, style }: Props) {
  const isEmpty = primary + secondary === 0;
  const bar = (count: number, color: string) =>
    (isEmpty || count > 0) && (
      <View
        style={[styles.bar, isEmpty ? styles.empty : { flexGrow: count, backgroundColor: color }]}
      />
    );
  return (
    <View style={[styles.capsule, style]}>
      <SText aria-label={trans('spoken.gifts', { count: primary })} cls="size14 orange">
        {primary}
      </SText>
      <View style={styles.bars}>
        {bar(primary, Colors.orange)}
        {bar(secondary, Colors.pink)}
      </View>
      <SText aria-label={trans('spoken.wishes', { count: secondary })} cls="size14 pink">
        {secondary}
      </SText>
    </View>
  );
}

const styles = StyleSheet.create({
  capsule: {
    alignSelf: 'flex-start',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 25,
    paddingHorizontal: 10,
    borderWidth: thinLine,
    borderColor: Colors.gray,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  bars: { flexDirection: 'row', flexShrink: 1, gap: 5, width: 100 },
  bar: { height: 9, borderRadius: 5 },
  empty: { flexGrow: 1, backgroundColor: Colors.gray },
});
