import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { glyphs, type IconName } from '../../assets/glyphs';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { SText } from './SText';

type Props = Omit<ComponentProps<typeof Text>, 'style'> & {
  name: IconName;
  /** Scaled with the screen, unless `avoidScale` says that it already is. */
  size?: number;
  avoidScale?: boolean;
  /** The colour of `style`, or else black, when absent. */
  color?: TextStyle['color'];
  /** Centres the glyph in a box of this width, which then takes `style`. */
  width?: number;
  /** Puts a red dot at the corner of the box. */
  alert?: unknown;
  style?: StyleProp<TextStyle>;
};

/** A glyph of the icon font. What it means is said by the control around it. */
export function Icon({
  name,
  size = 20,
  avoidScale = false,
  color,
  width,
  alert,
  style,
  ...props
}: Props) {
  // A notice of the back-end may name a glyph that this version lacks.
  if (!Object.hasOwn(glyphs, name)) return null;
  const { horizontal } = Metrics.scale;
  const height = avoidScale ? size : horizontal(size);
  const tint = color ?? StyleSheet.flatten(style)?.color ?? Colors.black;
  const look = { color: tint, fontSize: height, lineHeight: height };
  const glyph = (
    <Text
      aria-hidden
      {...props}
      allowFontScaling={false}
      style={[styles.glyph, look, width === undefined && style]}
    >
      {glyphs[name]}
    </Text>
  );
  if (width === undefined) return glyph;
  return (
    <View style={[styles.box, { width: horizontal(width) }, style]}>
      {glyph}
      {alert ? <SText cls="badgeAlert" style={styles.alert} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  glyph: { fontFamily: 'YorbelIcons', textAlign: 'center', userSelect: 'none' },
  box: { alignItems: 'center' },
  // The ring keeps the dot apart from the glyph and from red headers.
  alert: {
    position: 'absolute',
    top: -3,
    right: -3,
    backgroundColor: Colors.red,
    borderWidth: 1,
    borderColor: Colors.white,
  },
});
