import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useKeyboard } from '../../platform/useKeyboard';
import { Colors } from '../../theme/colors';
import { Fonts } from '../../theme/fonts';
import { Metrics } from '../../theme/metrics';
import { Card } from '../basics/Card';
import { TextField } from './TextField';

/** The field of an `EditorSheet`, on a card of its own; with `lines`, a box for a longer text. */
export function Writing({
  lines,
  ...props
}: ComponentProps<typeof TextField> & { lines?: number }) {
  const keyboard = useKeyboard();
  const room = Metrics.screenHeight - keyboard - besides;
  const box = lines !== undefined && { height: Math.min(lines * line, room) };
  return (
    <Card style={styles.card}>
      <TextField
        autoFocus
        aria-label={props.placeholder}
        placeholderTextColor={Colors.darkgray}
        multiline={lines !== undefined}
        {...props}
        style={[styles.text, box]}
      />
    </Card>
  );
}

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const line = horizontal(24);
/** What the title and the margins take of the screen. */
const besides = 48 + Metrics.statusBarHeight + Metrics.scale.horizontal(40) + 5 * baseSpacing;
const styles = StyleSheet.create({
  card: { marginHorizontal: baseSpacing, marginBottom: baseSpacing, padding: baseSpacing },
  text: {
    minHeight: line,
    padding: 0,
    fontFamily: Fonts.type.regular,
    fontSize: horizontal(18),
    lineHeight: line,
    color: Colors.black,
    textAlignVertical: 'top',
  },
});
