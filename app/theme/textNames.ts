/*
 * Turns style names into one flat text style. The table joins generated names for spacings, sizes,
 * families and colours with handwritten looks, and `vocabulary` lays the chosen ones over `_base`.
 * Two orders count: that of the spreads decides what a name means, that of the string which name
 * wins.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { Colors } from './colors';
import { Fonts } from './fonts';
import { Metrics } from './metrics';
import { vocabulary } from './names';
import { spacings } from './spacings';

const { horizontal } = Metrics.scale;
/**
 * Counts standard gaps: in a window 375 wide `mts` is 16 and `mt2s` is 32.
 */
const { spacing } = Metrics.grid;

/** One name for each entry of a table. */
const each = <Key extends string, Value>(
  table: Readonly<Record<Key, Value>>,
  look: (value: Value) => TextStyle,
) =>
  Object.fromEntries(
    Object.entries<Value>(table).map(([name, value]) => [name, look(value)]),
  ) as Record<Key, TextStyle>;

/**
 * Font size and line height are scaled together to keep their proportion: 16 on 20 becomes 32 on
 * 40 in a window 750 wide.
 */
const type = (family: keyof typeof Fonts.type, size: number, lineHeight: number) => ({
  fontFamily: Fonts.type[family],
  fontSize: horizontal(size),
  lineHeight: horizontal(lineHeight),
});

/**
 * When two spreads share a key, the later entry replaces the earlier one whole. Within a string
 * the looks merge instead: `text pink` is pink, but `pink text` is grey because `text` sets a
 * colour. `basic` sets none and keeps the earlier colour.
 */
const textLooks = {
  _base: { ...type('regular', 16, 20), color: Colors.black, backgroundColor: 'transparent' },
  ...spacings(['', 't', 'b', 'l', 'r', 'x', 'y'], {
    ...(Object.fromEntries(
      Metrics.layout.spacings.absolute.map((step) => [step, horizontal(step)]),
    ) as Record<(typeof Metrics.layout.spacings.absolute)[number], number>),
    s: spacing(1),
    '2s': spacing(2),
    '3s': spacing(3),
  }),

  ...each(Fonts.size, (fontSize) => ({ fontSize, lineHeight: 1.25 * fontSize })),
  // After the sizes: `regular` and `medium` are families only.
  ...each(Fonts.type, (fontFamily) => ({ fontFamily })),
  ...each(Colors.text, (color) => ({ color })),

  basic: { ...type('light', 16, 22), backgroundColor: 'transparent' },
  title: {
    ...type('light', 34, 36),
    color: Colors.black,
    marginBottom: horizontal(15),
    textAlign: 'center',
  },
  text: {
    ...type('light', 16, 22),
    color: Colors.darkgray,
    marginBottom: horizontal(15),
    textAlign: 'center',
  },
  topBarText: { ...type('light', 18, 22), color: Colors.black },
  badge: {
    ...type('light', 12, 16),
    backgroundColor: Colors.red,
    borderRadius: horizontal(8),
    color: Colors.white,
    minHeight: horizontal(16),
    minWidth: horizontal(16),
    overflow: 'hidden',
    paddingHorizontal: horizontal(5),
    textAlign: 'center',
  },
  badgeAlert: {
    backgroundColor: Colors.white,
    borderRadius: horizontal(5),
    height: horizontal(10),
    width: horizontal(10),
    overflow: 'hidden',
  },
  // In a browser a long word would push out what stands beside it.
  grow: { flex: 1, minWidth: 0 },
  left: { textAlign: 'left' },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
  'self-left': { alignSelf: 'flex-start' },
  'self-center': { alignSelf: 'center' },
  'self-right': { alignSelf: 'flex-end' },
  'self-stretch': { alignSelf: 'stretch' },
  'back-red': { backgroundColor: Colors.red },
  notFontPadding: { includeFontPadding: false },
} satisfies Record<string, TextStyle>;

export type TextName = Exclude<keyof typeof textLooks, '_base'>;

/**
 * `StyleSheet.create` expects a record of styles, but a text look is a single style, so it is
 * wrapped under one key and taken out again.
 */
export const textStyle = vocabulary<TextStyle>(
  textLooks,
  (look) => StyleSheet.create({ look }).look,
);
