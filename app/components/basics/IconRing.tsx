import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Icon } from './Icon';

type Props = {
  name: IconName;
  /** Of the ring; the glyph takes half of it. */
  height?: number;
  /** Draws the ring out to a pill. */
  width?: number;
  size?: number;
  color?: string;
};

/** A glyph in a ring: a small sign, or the button of a row. It isn't a touch area by itself. */
export const IconRing = ({
  name,
  height = 36,
  width = height,
  size,
  color = Colors.red,
}: Props) => (
  <View style={[styles.ring, { width, height, borderRadius: height / 2, borderColor: color }]}>
    <Icon name={name} size={size ?? height / 2} color={color} />
  </View>
);

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: thinLine },
});
