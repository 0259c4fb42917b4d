import { StyleSheet, View } from 'react-native';
import { Colors } from '../../theme/colors';

/** Dims all of what it lies in. */
export const Overlay = () => <View style={styles.veil} />;

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Colors.whiteFadded },
});
