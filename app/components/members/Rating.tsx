import { StyleSheet, View } from 'react-native';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box, type BoxProps } from '../basics/Box';
import { Icon } from '../basics/Icon';

type Props<S extends string> = BoxProps<S> & {
  /** A mark from 0 to 5. */
  value: number;
  iconWidth?: number;
  iconMargin?: number;
};

/** How much of the five stars a mark fills: a gap only once the star before it is full. */
export const filledWidth = (value: number, star: number, gap: number) =>
  value * star + Math.min(Math.floor(value), 4) * gap;

/** A mark in five stars, which are filled as far as it goes. */
export function Rating<const S extends string>({
  value,
  iconWidth = 15,
  iconMargin = Metrics.scale.horizontal(8),
  ...props
}: Props<S>) {
  const stars = (color: string) => (
    <View style={[styles.stars, { gap: iconMargin }]}>
      {[1, 2, 3, 4, 5].map((star) => (
        <Icon key={star} name="star" size={iconWidth} width={iconWidth} color={color} />
      ))}
    </View>
  );
  const width = filledWidth(value, Metrics.scale.horizontal(iconWidth), iconMargin);
  const mark = String(Math.round(value * 10) / 10).replace('.', ',');
  return (
    <Box accessible role="img" aria-label={trans('spoken.rating', { value: mark })} {...props}>
      <View style={styles.place}>
        {stars(Colors.gray)}
        <View style={[styles.filled, { width }]}>{stars(Colors.red)}</View>
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start' },
  stars: { flexDirection: 'row' },
  filled: { position: 'absolute', top: 0, bottom: 0, left: 0, overflow: 'hidden' },
});
