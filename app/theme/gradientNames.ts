/*
 * Turns style names into the colours, start and end of a gradient. Some names set a direction,
 * some colours and some both, so `light vertical` combines two of them.
 */
import { Colors, type Gradient } from './colors';
import { vocabulary } from './names';

/** Points are fractions of the box, from its top left corner. */
const along = (x1: number, y1: number, x2: number, y2: number) => ({
  start: { x: x1, y: y1 },
  end: { x: x2, y: y2 },
});
const down = along(0, 0, 0, 1);
/**
 * This is the diagonal to the bottom right corner, so the colours change downwards as well.
 */
const across = along(0, 0, 1, 1);

type GradientLook = { colors: Gradient } & ReturnType<typeof along>;

/**
 * Names that carry a direction override an earlier one: `horizontal gold` runs down, `gold
 * horizontal` sideways. Lists of colours are replaced whole, not merged.
 */
const gradientLooks = {
  _base: { colors: Colors.redGradient, ...across },
  reverse: along(1, 1, 0, 0),
  vertical: down,
  'vertical-reverse': along(0, 1, 0, 0),
  'semi-reverse': across,
  'semi-vertical': along(0.2, 0, 0.6, 1),
  horizontal: along(0, 0.5, 1, 0.5),
  'horizontal-reverse': along(1, 0.5, 0, 0.5),
  light: { colors: Colors.lightRedGradient },
  white: { colors: [Colors.background, Colors.background] },
  health: { colors: [Colors.red, Colors.orange, Colors.yellow, Colors.green] },
  gold: { colors: Colors.goldGradient, ...down },
  redToWhite: { colors: ['#F20143', '#FF5F47', Colors.white], ...down },
  whiteToRedToWhite: { colors: [Colors.white, Colors.red, Colors.white], ...across },
} satisfies Record<string, Partial<GradientLook>>;

export type GradientName = Exclude<keyof typeof gradientLooks, '_base'>;

/**
 * Callers with the same string share one object, and without names it is `_base` itself, so a
 * result must not be changed.
 */
export const gradientLook = vocabulary<GradientLook>(gradientLooks);
