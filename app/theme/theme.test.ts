/*
 * Checks the limits of the green days and the sizes derived from the window and the device.
 */
import { paletteAt } from './colors';

// Both limits are excluded: at the first moment red still holds, one millisecond later green.
test.each([
  [1637276400000, '#F93045'],
  [1637276400001, '#2E8B57'],
  [1638226799999, '#2E8B57'],
  [1638226800000, '#F93045'],
])('an application started at %d is %s', (now, red) => {
  const colors = paletteAt(now);
  expect([colors.red, colors.text.error, colors.goldGradient[1]]).toEqual([red, red, red]);
  expect(colors.flatRed[0]).toBe('#F20143');
});

// The gaps are 16 × 414 / 375 and 16 × 480 / 375: the wide window is expected to count as 480.
test.each([
  [414, 896, { gap: 17.664, width: 414 }],
  [1280, 900, { gap: 20.48, width: 480 }],
])('sizes follow a window of %d by %d', (innerWidth, innerHeight, { gap, width }) => {
  // The window must be set before the import, since `Metrics` is computed on load.
  Object.assign(globalThis, { innerWidth, innerHeight });
  jest.isolateModules(() => {
    const { Metrics } = require('./metrics') as typeof import('./metrics');
    expect(Metrics.grid.baseSpacing).toBeCloseTo(gap);
    expect(Metrics.screenWidth).toBe(width);
  });
});

test.each([
  ['an iPhone', 'ios', 20],
  ['Android, which ends it above its own bars', 'android', 0],
])('a page beside a notch on %s', (_, os, notchPadding) => {
  jest.isolateModules(() => {
    const { device } = require('../platform/device') as typeof import('../platform/device');
    // Within the isolated registry `metrics` receives this same object, so it has to be altered
    // first.
    Object.assign(device, { os, statusBarHeight: 47 });
    const { Metrics } = require('./metrics') as typeof import('./metrics');
    expect(Metrics).toMatchObject({ notchPadding, statusBarHeight: 47 });
  });
});
