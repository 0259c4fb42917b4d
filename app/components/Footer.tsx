import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicStyles } from '../theme/basicStyles';

/** The bar at the bottom of a screen that holds its main buttons. */
export function Footer({ style, ...props }: ComponentProps<typeof View>) {
  return <View {...props} style={[styles.footer, style]} />;
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 16,
    paddingTop: 25,
    backgroundColor: '#F1F2F5',
    ...BasicStyles.shadow.up,
  },
});
