import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';

export const ListItemSeparator = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: {
    height: 2 * StyleSheet.hairlineWidth,
    marginHorizontal: Metrics.grid.baseSpacing,
    backgroundColor: Colors.border,
  },
});
