import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../../theme/colors';
import { Box } from '../../basics/Box';
import { tilePlace } from '../../items/ItemThumbnail';
import { Skeleton } from './Skeleton';
import { loading } from './SkeletonShapes';

type Props = { num?: number; style?: StyleProp<ViewStyle> };

export const SkeletonProductListHorizontal = ({ num = 2, style }: Props) => (
  <Box types="row push-left" style={[styles.row, style]}>
    {Array.from({ length: num }, (_, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all are alike
      <Skeleton key={at} square />
    ))}
  </Box>
);

/** A feed of items. */
export const SkeletonListScreen = () => (
  <Box {...loading} types="container pa-spacing">
    <SkeletonProductListHorizontal />
    <SkeletonProductListHorizontal />
  </Box>
);

/** A grid of items, where its tiles will be. */
export const SkeletonDiscoverScreen = () => (
  <Box {...loading} types="grow row-top wrap space-between padded-horizontal" style={styles.grid}>
    {[1, 2, 3, 4, 5, 6].map((at) => (
      <View key={at} style={styles.tile} />
    ))}
  </Box>
);

const styles = StyleSheet.create({
  row: { gap: 15 },
  grid: { overflow: 'hidden' },
  tile: { ...tilePlace, borderRadius: 10, backgroundColor: Colors.gray },
});
