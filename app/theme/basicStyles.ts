import type { FlexStyle, ImageStyle } from 'react-native';
import { Colors } from './colors';
import { Metrics } from './metrics';

const { horizontal } = Metrics.scale;
const { baseSpacing } = Metrics.grid;
const { screenWidth, screenHeight, statusBarHeight } = Metrics;

type Along = FlexStyle['justifyContent'];
const column = (justifyContent: Along) => ({ justifyContent, alignItems: 'center' }) as const;
const row = (justifyContent: Along) =>
  ({ flexDirection: 'row', ...column(justifyContent) }) as const;

/** One form for phones and browsers; its blur is as wide as the shadow's radius on both sides. */
const shadow = (opacity: number, x: number, y: number, radius: number, color = '0, 0, 0') => ({
  boxShadow: `${x}px ${y}px ${2 * radius}px rgba(${color}, ${opacity})`,
});

/** A circle; its size is scaled unless it is `raw`. */
function sizeRounded(size: number, resizeMode?: ImageStyle['resizeMode'], raw = false) {
  const across = raw ? size : horizontal(size);
  return {
    width: across,
    height: across,
    borderRadius: across / 2,
    ...(resizeMode && { resizeMode }),
  };
}

/** Pieces that components put into their own styles. */
export const BasicStyles = {
  absoluteCenter: {
    flex: 1,
    flexDirection: 'column',
    justifyContent: 'center',
    alignItems: 'center',
  },
  absolute: { allScreen: { position: 'absolute', width: screenWidth, height: screenHeight } },
  cornerTopLeft: { position: 'absolute', top: horizontal(10), left: horizontal(10) },
  cornerTopRight: { position: 'absolute', top: horizontal(10), right: horizontal(10) },
  flex: {
    grow: { flex: 1 },
    column: {
      center: column('center'),
      stretch: column('space-between'),
      top: column('flex-start'),
      bottom: column('flex-end'),
      around: column('space-around'),
    },
    row: {
      center: row('center'),
      stretch: row('space-between'),
      left: row('flex-start'),
      right: row('flex-end'),
    },
    align: {
      center: { alignItems: 'center' },
      stretch: { alignItems: 'stretch' },
      left: { alignItems: 'flex-start' },
      top: { alignItems: 'flex-start' },
      right: { alignItems: 'flex-end' },
      bottom: { alignItems: 'flex-end' },
    },
  },
  border: {
    hr: {
      top: { borderTopWidth: 1, borderTopColor: Colors.border },
      bottom: { borderBottomWidth: 1, borderBottomColor: Colors.border },
    },
  },
  sizeRounded,
  sizeRoundedContain: (size: number) => sizeRounded(size, 'contain'),
  roundedCorners: (radius = 5) => ({ borderRadius: radius }),
  container: {
    base: {
      flex: 1,
      justifyContent: 'center',
      alignItems: 'center',
      backgroundColor: Colors.background,
      padding: baseSpacing,
      paddingTop: baseSpacing + statusBarHeight,
    },
    withoutStatusBar: { paddingTop: baseSpacing },
    scrollView: { padding: baseSpacing },
  },
  backgroundImage: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    width: screenWidth,
    height: screenHeight,
  },
  background: { backgroundColor: Colors.background },
  shadow: {
    default: shadow(0.08, 0, 2, 4),
    light: shadow(0.1, 1, 1, 1),
    medium: shadow(0.2, 0, 2, 5),
    up: shadow(0.1, 0, -2, 2),
    down: shadow(0.1, 0, 2, 2),
    red: shadow(0.3, 1, 1, 1, '250, 51, 55'),
    bold: shadow(0.2, 2, 2, 5),
    extraBold: shadow(0.35, 0, 3, 4),
  },
} as const;
