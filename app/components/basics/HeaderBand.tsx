import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Metrics } from '../../theme/metrics';
import { LinearGradient } from './LinearGradient';

/** Goes on from a red header without a seam, for what a page tells first: figures, or a card. */
export const HeaderBand = ({
  style,
  ...props
}: Omit<ComponentProps<typeof LinearGradient>, 'types' | 'colors'>) => (
  <LinearGradient {...props} types="horizontal" style={[styles.band, style]} />
);

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  band: { paddingHorizontal: baseSpacing, paddingTop: 6, paddingBottom: baseSpacing },
});
