import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { trans } from '../../../core/texts/trans';
import { BasicStyles } from '../../../theme/basicStyles';
import { Colors } from '../../../theme/colors';
import { Metrics } from '../../../theme/metrics';
import { addNames } from '../../../theme/names';
import { Box, type BoxProps } from '../../basics/Box';

/** Of a page without its margins. */
export const contentWidth = Metrics.screenWidth - 2 * Metrics.grid.baseSpacing;

/** For the outermost box of a skeleton: screen readers hear of the loading, not of its shapes. */
export const loading = {
  accessible: true,
  role: 'progressbar',
  'aria-label': trans('loading'),
} as const;

type Styled = { style?: StyleProp<ViewStyle> };

export function Card<const S extends string>({
  types,
  height,
  style,
  ...props
}: BoxProps<S> & { height?: number }) {
  return (
    <Box
      {...props}
      types={addNames('pa-spacing', types)}
      style={[styles.card, { height }, style]}
    />
  );
}

export function Line({
  width = contentWidth,
  type,
  style,
}: Styled & { width?: number; type?: 'title' }) {
  return <View style={[styles.line, { width }, type === 'title' && styles.title, style]} />;
}

export const Point = ({ style }: Styled) => <View style={[styles.point, style]} />;

/** A point as large as a picture. */
export const Circle = ({ size, style }: Styled & { size: number }) => (
  <Point style={[{ width: size, height: size, borderRadius: size / 2 }, style]} />
);

export const Text = ({ style }: Styled) => (
  <Box types="mb10" style={style}>
    <Line />
    <Line />
    <Line width={180} />
  </Box>
);

const styles = StyleSheet.create({
  card: {
    width: contentWidth,
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.default,
  },
  line: {
    maxWidth: '100%',
    height: 8,
    marginBottom: 5,
    borderRadius: 5,
    backgroundColor: Colors.gray,
  },
  title: { height: 16 },
  point: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.gray },
});
