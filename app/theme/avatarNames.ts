import { type ImageStyle, StyleSheet, type ViewStyle } from 'react-native';
import { BasicStyles } from './basicStyles';
import { Colors } from './colors';
import { vocabulary } from './names';

type AvatarLook = {
  container: ViewStyle;
  image: ImageStyle;
  /** The badge of the karma level. */
  rank: ImageStyle;
};

const image = (size: number) => ({ image: BasicStyles.sizeRounded(size) });
const rankBelow = (size: number) => ({
  rank: { ...BasicStyles.sizeRounded(size), top: undefined, bottom: 0 },
});
const roomForRank = { container: { paddingBottom: 2, paddingRight: 4 } };

const avatarLooks = {
  _base: {
    container: { position: 'relative' },
    ...image(40),
    rank: { ...BasicStyles.sizeRounded(32), position: 'absolute', top: 0, right: 0 },
  },
  'user-glance': image(60),
  profile: image(100),
  'product-glance': image(20),
  wish: image(32),
  home: image(72),
  big: image(50),
  large: image(100),
  user: image(80),
  'bottom-small': { ...roomForRank, ...rankBelow(32) },
  bottom: { ...roomForRank, ...rankBelow(29) },
  withItem: { container: { marginRight: 15 }, ...image(50), ...rankBelow(20) },
  skeleton: { image: { backgroundColor: Colors.gray } },
} satisfies Record<string, Partial<AvatarLook>>;

export type AvatarName = Exclude<keyof typeof avatarLooks, '_base'>;

export const avatarStyles = vocabulary<AvatarLook>(avatarLooks, StyleSheet.create);
