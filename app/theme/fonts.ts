/*
 * Holds the font families and two sets of sizes: fixed ones such as `h1`, and `size10` to
 * `size48`, which are scaled to the window's width at load.
 */
import { Metrics } from './metrics';

/**
 * In a window 750 wide `size16` becomes 32, while `h5` stays 16.
 */
const scaled = Metrics.scale.horizontal;

/**
 * The keys of both tables become style names of texts, so renaming one changes which strings are
 * accepted there.
 */
export const Fonts = {
  /** The family of each style; the font files are registered under these names. */
  type: {
    light: 'HKGrotesk-Light',
    lightItalic: 'HKGrotesk-LightItalic',
    regular: 'HKGrotesk-Regular',
    regularItalic: 'HKGrotesk-Italic',
    medium: 'HKGrotesk-Medium',
    mediumItalic: 'HKGrotesk-MediumItalic',
    semibold: 'HKGrotesk-SemiBold',
    semiboldItalic: 'HKGrotesk-SemiBoldItalic',
    bold: 'HKGrotesk-Bold',
    boldItalic: 'HKGrotesk-BoldItalic',
    logo: 'HKGrotesk-Medium',
  },
  size: {
    h1: 34,
    h2: 22,
    h3: 20,
    h4: 18,
    h5: 16,
    h6: 14,
    input: 18,
    regular: 16,
    medium: 14,
    small: 12,
    tiny: 8.5,
    size10: scaled(10),
    size12: scaled(12),
    size13: scaled(13),
    size14: scaled(14),
    size16: scaled(16),
    size18: scaled(18),
    size20: scaled(20),
    size22: scaled(22),
    size24: scaled(24),
    size26: scaled(26),
    size28: scaled(28),
    size30: scaled(30),
    size35: scaled(35),
    size40: scaled(40),
    size48: scaled(48),
  },
} as const;
