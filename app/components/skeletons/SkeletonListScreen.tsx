import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '../Box';
import { Skeleton } from './Skeleton';
import { loading } from './shapes';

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
export const SkeletonDiscoverScreen = SkeletonListScreen;

const styles = StyleSheet.create({ row: { gap: 15 } });
