import type { DesignStyle } from '../core/dialogs/dialog';
import { Metrics } from './metrics';

/** Scales a style that was written for the design's screen. */
export const toScreen = (style: DesignStyle = {}) =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [
      name,
      typeof value === 'number' ? Metrics.scale.horizontal(value) : value,
    ]),
  ) as DesignStyle;
