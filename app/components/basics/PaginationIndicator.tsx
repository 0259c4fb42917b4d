import { StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { addNames } from '../../theme/names';
import { Box, type BoxProps } from './Box';

type Props<S extends string> = BoxProps<S> & { length: number; current: number };

/** A dot for each page of a slider, white for its coloured grounds. */
export function PaginationIndicator<const S extends string>({
  length,
  current,
  types,
  ...props
}: Props<S>) {
  return (
    <Box {...props} types={addNames('row mt20 mb20 ml20 mr20', types)}>
      {Array.from({ length }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
        <Box key={page} style={[styles.dot, page === current && styles.current]} />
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
    backgroundColor: Colors.white,
    opacity: 0.3,
  },
  current: { width: 9, height: 9, opacity: 1 },
});
