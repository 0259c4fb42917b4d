import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../../theme/colors';
import { Metrics } from '../../../theme/metrics';
import { Box } from '../../basics/Box';
import { Circle, Line } from './SkeletonShapes';

type Props = {
  /** For rows that scroll sideways. */
  square?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The card of an item in a feed. */
export function Skeleton({ square = false, style }: Props) {
  return (
    <View style={[square ? styles.square : styles.card, style]}>
      <View style={[styles.picture, square && styles.squarePicture]} />
      <View style={styles.text}>
        <Box types="row push-left pt10 pb5">
          <Line style={styles.line} />
        </Box>
        <Box types="row push-left align-center">
          <Circle size={horizontal(20)} style={styles.face} />
          <Line style={[styles.line, styles.name]} />
        </Box>
      </View>
    </View>
  );
}

const { horizontal, vertical } = Metrics.scale;
const styles = StyleSheet.create({
  card: { width: horizontal(167), marginBottom: vertical(10) },
  square: { width: horizontal(150), marginRight: horizontal(10) },
  picture: { height: 187, borderRadius: 5, backgroundColor: Colors.gray },
  squarePicture: { height: 157 },
  text: { height: 2 * vertical(25) + vertical(10) },
  line: { flex: 1, height: 15, marginBottom: 0 },
  face: { backgroundColor: Colors.lightgray },
  name: { marginLeft: 10 },
});
