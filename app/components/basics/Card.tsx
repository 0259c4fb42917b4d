import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';

/** A white card on the grey ground of a page. Cards of a list lie 12 apart. */
export const Card = ({ style, ...props }: ComponentProps<typeof View>) => (
  <View {...props} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: Colors.white, ...BasicStyles.shadow.default },
});
