/*
 * Generates margin and padding looks by combining both kinds with the given sides and steps.
 */
import type { ViewStyle } from 'react-native';

const kinds = { m: 'margin', p: 'padding' } as const;
/**
 * The empty side yields plain `margin` or `padding`. React Native prefers a specific side to it,
 * so `mt0 m10` still has no top margin.
 */
const sides = {
  '': '',
  t: 'Top',
  b: 'Bottom',
  l: 'Left',
  r: 'Right',
  x: 'Horizontal',
  y: 'Vertical',
};
type Side = keyof typeof sides;

/** The margin and padding names for some sides and steps, like `mt10` and `pb-spacing`. */
export function spacings<Of extends Side, Step extends string | number>(
  of: readonly Of[],
  steps: Record<Step, number>,
) {
  const names = Object.entries(kinds).flatMap(([kind, property]) =>
    of.flatMap((side) =>
      Object.entries(steps).map(([step, size]) => [
        `${kind}${side}${step}`,
        { [`${property}${sides[side]}`]: size },
      ]),
    ),
  );
  return Object.fromEntries(names) as Record<`${keyof typeof kinds}${Of}${Step}`, ViewStyle>;
}
