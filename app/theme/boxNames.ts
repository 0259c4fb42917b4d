import { StyleSheet, type ViewStyle } from 'react-native';
import { BasicStyles } from './basicStyles';
import { Colors } from './colors';
import { Metrics } from './metrics';
import { vocabulary } from './names';
import { spacings } from './spacings';

const { baseSpacing: spacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const { screenWidth, statusBarHeight } = Metrics;

/** The width of hair lines: two of the screen's dots, and never more than a point. */
export const thinLine = Math.min(2 * StyleSheet.hairlineWidth, 1);

const bordered = (borderColor: string) => ({ borderWidth: thinLine, borderColor });
const filled = (backgroundColor: string) => ({ backgroundColor });
const main = (justifyContent: ViewStyle['justifyContent']) => ({ justifyContent });
const across = (alignItems: ViewStyle['alignItems']) => ({ alignItems });
const self = (alignSelf: ViewStyle['alignSelf']) => ({ alignSelf });
const row = (along: ViewStyle['justifyContent'], items: ViewStyle['alignItems']) =>
  ({ flexDirection: 'row', ...main(along), ...across(items) }) as const;

const boxLooks = {
  _base: {},
  container: { flex: 1, backgroundColor: Colors.background, width: screenWidth },
  'container-transparent': { flex: 1, width: screenWidth },

  // Space
  padded: { padding: spacing },
  'pa-spacing': { padding: spacing },
  'with-status-bar': { paddingTop: statusBarHeight },
  'padded-with-status-bar': {
    paddingTop: statusBarHeight + spacing,
    paddingHorizontal: spacing,
    paddingBottom: spacing,
  },
  'padded-horizontal': { paddingHorizontal: spacing },
  'padded-vertical': { paddingVertical: spacing },
  'ma-spacing': { margin: spacing },
  'margin-vertical': { marginVertical: spacing },
  'margin-horizontal': { marginHorizontal: spacing },
  'mh-minus-spacing': { marginLeft: -spacing, marginRight: -spacing },
  ph0: { paddingHorizontal: 0 },
  ...spacings(['t', 'b', 'l', 'r'], {
    0: 0,
    5: horizontal(5),
    10: horizontal(10),
    15: horizontal(15),
    20: horizontal(20),
    30: horizontal(30),
    40: horizontal(40),
    50: horizontal(50),
    '-spacing': spacing,
  }),

  // Layout
  row: row('space-between', 'center'),
  col: { flexDirection: 'column', justifyContent: 'space-between', alignItems: 'center' },
  grow: { flex: 1 },
  wrap: { flexWrap: 'wrap' },
  'center-all': { justifyContent: 'center', alignItems: 'center' },
  center: main('center'),
  middle: main('center'),
  'space-between': main('space-between'),
  stretch: main('space-between'),
  'flex-start': main('flex-start'),
  'push-top': main('flex-start'),
  'push-left': main('flex-start'),
  'flex-end': main('flex-end'),
  'push-bottom': main('flex-end'),
  'push-right': main('flex-end'),
  'space-around': main('space-around'),
  'align-center': across('center'),
  'align-middle': across('center'),
  'align-stretch': across('stretch'),
  'align-flex-start': across('flex-start'),
  'align-top': across('flex-start'),
  'align-left': across('flex-start'),
  'align-flex-end': across('flex-end'),
  'align-bottom': across('flex-end'),
  'align-right': across('flex-end'),
  'self-center': self('center'),
  'self-stretch': self('stretch'),
  'self-flex-start': self('flex-start'),
  'self-left': self('flex-start'),
  'self-top': self('flex-start'),
  'self-flex-end': self('flex-end'),
  'self-right': self('flex-end'),
  'self-bottom': self('flex-end'),
  'row-center-top': row('center', 'flex-start'),
  'row-center': row('center', 'center'),
  'row-center-bottom': row('center', 'flex-end'),
  'row-center-stretch': row('center', 'stretch'),
  'row-top': row('flex-start', 'flex-start'),

  // Place
  'pos-relative': { position: 'relative' },
  'pos-absolute': { position: 'absolute' },
  'corner-left': BasicStyles.cornerTopLeft,
  'corner-right': BasicStyles.cornerTopRight,
  zIndex10: { zIndex: 10 },
  zIndex100: { zIndex: 100 },

  // Shadows, lines and corners
  shadow: BasicStyles.shadow.default,
  'shadow-bold': BasicStyles.shadow.bold,
  'shadow-extra-bold': BasicStyles.shadow.extraBold,
  'hr-t': { borderTopWidth: thinLine, borderTopColor: Colors.gray },
  'hr-b': { borderBottomWidth: thinLine, borderBottomColor: Colors.gray },
  'hr-l': { borderLeftWidth: thinLine, borderLeftColor: Colors.gray },
  'hr-r': { borderRightWidth: thinLine, borderRightColor: Colors.gray },
  bordered: bordered(Colors.gray),
  'bordered-grey': bordered(Colors.darkgray),
  'bordered-black': bordered(Colors.black),
  'bordered-red': bordered(Colors.red),
  'bordered-orange': bordered(Colors.orange),
  'bordered-pink': bordered(Colors.pink),
  'outline-dash': { ...bordered(Colors.red), borderStyle: 'dashed' },
  rounded: { borderRadius: 5, overflow: 'hidden' },
  circle: { borderRadius: 1000, overflow: 'hidden' },

  // Grounds
  transparent: filled('transparent'),
  white: filled(Colors.background),
  red: filled(Colors.red),
  'red-faded': filled(Colors.redFaded),
  black: filled(Colors.black),
  gray: filled(Colors.gray),
  darkgray: filled(Colors.darkgray),
  orange: filled(Colors.orange),
  pink: filled(Colors.pink),
  green: filled(Colors.green),
  'orange-faded': filled(Colors.orangeFaded),
  'pink-faded': filled(Colors.pinkFaded),
  'orange-light': filled(Colors.orangeLight),
  'pink-light': filled(Colors.pinkLight),
  blue: filled('blue'),
  yellow: filled('yellow'),
} satisfies Record<string, ViewStyle>;

export type BoxName = Exclude<keyof typeof boxLooks, '_base'>;

export const boxStyle = vocabulary<ViewStyle>(boxLooks, (look) => StyleSheet.create({ look }).look);
