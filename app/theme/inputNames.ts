/*
 * Turns style names into the styles of a text field: its container, label, input and placeholder.
 * Each string starts from `_base`, and later names win property by property.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { thinLine } from './boxNames';
import { Colors } from './colors';
import { Fonts } from './fonts';
import { Metrics } from './metrics';
import { vocabulary } from './names';

const { horizontal } = Metrics.scale;

type InputLook = {
  container: ViewStyle;
  label: TextStyle;
  input: TextStyle;
  /**
   * The placeholder is a part of its own because React Native takes its colour as a property of
   * the field, not from the input's style.
   */
  placeholder: { color: string };
};

/**
 * `small` changes the font size only and keeps the line height of 24 points. With `text-white
 * placeholderDark` the typed text is white and the placeholder dark; the reverse order makes both
 * white.
 */
const inputLooks = {
  _base: {
    container: { alignSelf: 'stretch' },
    label: {
      marginBottom: horizontal(5),
      fontSize: horizontal(12),
      lineHeight: horizontal(16),
      color: Colors.darkgray,
    },
    input: {
      alignSelf: 'stretch',
      padding: 0,
      fontFamily: Fonts.type.light,
      fontSize: horizontal(20),
      lineHeight: horizontal(24),
      color: Colors.black,
    },
    placeholder: { color: Colors.secondaryForeground },
  },
  sendBox: { container: { height: 32 }, input: { flex: 1, fontSize: horizontal(16) } },
  placeholderDark: { placeholder: { color: '#666666' } },
  right: { input: { textAlign: 'right' } },
  underlined: {
    container: { marginBottom: 5 },
    input: { borderBottomWidth: thinLine, borderBottomColor: Colors.darkgray },
  },
  small: { input: { fontSize: horizontal(18) } },
  'text-white': { input: { color: Colors.white }, placeholder: { color: Colors.white } },
} satisfies Record<string, Partial<InputLook>>;

export type InputName = Exclude<keyof typeof inputLooks, '_base'>;

export const inputStyles = vocabulary<InputLook>(inputLooks, StyleSheet.create);
