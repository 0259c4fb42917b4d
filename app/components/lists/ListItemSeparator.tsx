/*
 * Draws a hairline that stops short of both edges, on a white ground so that the gaps beside it do
 * not show what lies behind.
 */
import { StyleSheet, View } from 'react-native';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

export const ListItemSeparator = () => (
  <View style={styles.ground}>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white },
  line: {
    height: thinLine,
    marginHorizontal: Metrics.grid.baseSpacing,
    backgroundColor: Colors.border,
  },
});
