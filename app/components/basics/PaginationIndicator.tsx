import { StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { addNames } from '../../theme/names';
import { Box, type BoxProps } from './Box';

type Props<S extends string> = BoxProps<S> & {
  length: number;
  current: number;
  /** White suits the coloured grounds of most sliders. */
  color?: string;
};

/** A dot for each page of a slider. */
export function PaginationIndicator<const S extends string>({
  length,
  current,
  color = Colors.white,
  types,
  ...props
}: Props<S>) {
  return (
    <Box {...props} types={addNames('row mt20 mb20 ml20 mr20', types)}>
      {Array.from({ length }, (_, page) => (
        <Box
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
          key={page}
          style={[styles.dot, { backgroundColor: color }, page === current && styles.current]}
        />
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  dot: {
    width: 7,
    height: 7,
    marginHorizontal: 6,
    borderRadius: 10,
    opacity: 0.3,
  },
  current: { width: 9, height: 9, opacity: 1 },
});
