/*
 * Turns strings of style names into the styles of a button's parts. A table holds one partial look
 * for each name, and `vocabulary` lays the named looks over `_base` in the order of the string, so
 * an entry states only what it changes. The small functions build the looks that several entries
 * share. All sizes are worked out once, when the module loads, and do not follow a later change of
 * the window.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { BasicStyles } from './basicStyles';
import { Colors } from './colors';
import { Fonts } from './fonts';
import { Metrics } from './metrics';
import { vocabulary } from './names';

// Heights too follow the window's width: on tall phones buttons would tower above their texts.
const { horizontal } = Metrics.scale;

/**
 * Parts are merged separately: a name that sets only `text` leaves the button and the icon as the
 * earlier names made them.
 */
type ButtonLook = {
  wrapper: ViewStyle;
  button: ViewStyle;
  gradient: ViewStyle;
  text: TextStyle;
  icon: TextStyle;
};

/** Only the types that show a border have one, or a red button were smaller than a white one. */
const border = (borderColor: string) => ({ borderWidth: 1, borderColor });
/**
 * It sets no background, so the fill of an earlier name stays: `white outline-pink` is a white
 * button with pink border, label and icon.
 */
const outline = (color: string) => ({
  button: border(color),
  text: { color },
  icon: { color },
});
/**
 * The label stays black on the faded fill; only the border and the icon take the strong colour.
 */
const secondary = (backgroundColor: string, color: string) => ({
  button: { backgroundColor, ...border(color) },
  text: { color: Colors.black },
  icon: { color },
});
/**
 * The font size is left alone. In a window 750 wide, `size(40, 16)` gives a height of 80 and a
 * padding of 32. The order of names matters for the padding: `small stretch` ends with the 8
 * points of `stretch`, `stretch small` with 16.
 */
const size = (height: number, padding: number) => ({
  button: { height: horizontal(height) },
  gradient: { paddingHorizontal: horizontal(padding) },
});

/**
 * `satisfies` checks the entries but keeps their literal keys, from which `ButtonName` is derived.
 * Annotating the table as a `Record` would widen the names to `string`.
 */
const buttonLooks = {
  _base: {
    wrapper: { flexDirection: 'row', justifyContent: 'center' },
    button: {
      flexDirection: 'row',
      alignItems: 'stretch',
      flexShrink: 1,
      height: horizontal(50),
      marginBottom: Metrics.grid.baseSpacing,
      borderRadius: 100,
      overflow: 'hidden',
    },
    gradient: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      flexShrink: 1,
      paddingHorizontal: horizontal(20),
      borderRadius: 100,
    },
    text: {
      flexShrink: 1,
      fontFamily: Fonts.type.light,
      fontSize: horizontal(16),
      color: Colors.white,
      includeFontPadding: false,
      textAlignVertical: 'center',
    },
    icon: { fontSize: horizontal(16), color: Colors.white, marginHorizontal: horizontal(10) },
  },
  // A label in the middle needs little room at the ends: `small stretch` for three side by side.
  stretch: { button: { flex: 1 }, gradient: { flex: 1, paddingHorizontal: horizontal(8) } },
  left: { wrapper: { justifyContent: 'flex-start' } },
  outline: outline(Colors.red),
  'outline-pink': outline(Colors.pink),
  'outline-orange': outline(Colors.orange),
  'outline-gray': outline(Colors.darkgray),
  'outline-dash': {
    button: { ...border(Colors.red), borderStyle: 'dashed' },
    text: { color: Colors.black },
    icon: { color: Colors.red },
  },
  'small-padded': { text: { paddingHorizontal: 20 } },
  'xsmall-padded': { text: { paddingHorizontal: 15 } },
  small: size(40, 16),
  paddingHorizontal: { wrapper: { paddingHorizontal: 20 } },
  xsmall: size(30, 14),
  verysmall: {
    ...size(26, 10),
    text: { fontSize: horizontal(12), fontFamily: Fonts.type.semibold },
  },
  'big-text': { text: { fontSize: horizontal(18), fontFamily: Fonts.type.semibold } },
  semibold: { text: { fontSize: horizontal(16), fontFamily: Fonts.type.semibold } },
  white: {
    button: { backgroundColor: Colors.white },
    text: { color: Colors.red },
    icon: { color: Colors.red },
  },
  'white-outline': { button: border(Colors.white), text: { color: Colors.white } },
  'red-outline': { button: border(Colors.red), text: { color: Colors.red } },
  'orange-secondary': secondary(Colors.orangeFaded, Colors.orange),
  'pink-secondary': secondary(Colors.pinkFaded, Colors.pink),
  facebook: { button: { backgroundColor: Colors.facebook } },
  shadow: { button: BasicStyles.shadow.default },
  'light-shadow': { button: BasicStyles.shadow.light },
  pb0: { button: { marginBottom: 0 } },
  bigIcon: { icon: { fontSize: horizontal(30) } },
  mediumIcon: { icon: { fontSize: horizontal(24) } },
  disabled: { text: { color: Colors.darkgray }, icon: { color: Colors.darkgray } },
  error: outline(Colors.white),
  success: outline(Colors.alert.success),
  info: outline(Colors.alert.info),
  confirm: { button: { backgroundColor: Colors.alert.error } },
  center: { button: { alignSelf: 'center' } },
} satisfies Record<string, Partial<ButtonLook>>;

/**
 * `_base` is left out because it is laid down first anyway. Named again after `small`, it would
 * put the height back to 50 points.
 */
export type ButtonName = Exclude<keyof typeof buttonLooks, '_base'>;

/**
 * The parts of a merged look serve as the entries of one style sheet, made when a string is first
 * read. `small outline` and `outline small` look alike but are kept as two.
 */
export const buttonStyles = vocabulary<ButtonLook>(buttonLooks, StyleSheet.create);
