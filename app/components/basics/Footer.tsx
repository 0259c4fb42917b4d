import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicStyles } from '../../theme/basicStyles';
import { Metrics } from '../../theme/metrics';

/** The bar with the main buttons of a screen. It stands under all else, which fills the rest. */
export function Footer({ style, ...props }: ComponentProps<typeof View>) {
  return <View {...props} style={[styles.footer, style]} />;
}

const styles = StyleSheet.create({
  footer: {
    padding: 16,
    paddingHorizontal: Metrics.grid.baseSpacing,
    paddingBottom: 16 + Metrics.notchPadding,
    backgroundColor: '#F1F2F5',
    ...BasicStyles.shadow.up,
  },
});
