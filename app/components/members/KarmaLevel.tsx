import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { rankPicture } from '../../assets/images';
import { Picture } from '../../platform/Picture';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { SText } from '../basics/SText';

type Props = {
  level: number;
  /** On the screen, so already scaled. */
  across: number;
  style?: StyleProp<ImageStyle>;
};

/** A karma level: its flower or, where that is too small to be read, a disc with the number. */
export function KarmaLevel({ level, across, style }: Props) {
  const circle = BasicStyles.sizeRounded(across, undefined, true);
  if (across >= legible) return <Picture source={rankPicture(level)} style={[circle, style]} />;
  const shown = Math.min(level, colors.length - 1);
  const text = { fontSize: across / 2, lineHeight: across - 2 * ring };
  return (
    <SText
      aria-hidden
      cls="bold white center"
      style={[styles.disc, circle, text, { backgroundColor: colors[shown] }, style]}
    >
      {shown}
    </SText>
  );
}

const legible = Metrics.scale.horizontal(30);
const ring = 2;
/** Those of the flowers. */
const { darkgray, green, orange, red, pink } = Colors;
const colors = [darkgray, green, green, green, orange, orange, orange, red, red, pink, '#F5A800'];
const styles = StyleSheet.create({
  disc: { borderWidth: ring, borderColor: Colors.white, overflow: 'hidden' },
});
