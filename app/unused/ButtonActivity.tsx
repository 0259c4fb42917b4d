/*
 * Draws a coloured tile with an icon and a number in a row, a text below them and, when there is
 * news, a badge over the upper right corner. The whole tile reacts to the touch.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../assets/glyphs';
import { Box } from '../components/basics/Box';
import { Icon } from '../components/basics/Icon';
import { SText } from '../components/basics/SText';
import { Touchable } from '../components/basics/Touchable';
import { BasicStyles } from '../theme/basicStyles';
import { Colors } from '../theme/colors';

interface Props {
  number: number;
  /**
   * Kept to one line; a longer text is cut off.
   */
  text: string;
  /** News; none while it is 0. */
  badge?: number;
  icon: IconName;
  /**
   * Picks the background from the palette by its key, so each choice must exist in `Colors`.
   */
  color: 'orange' | 'pink';
  onPress?: () => void;
}

/** Counts what the member has of a kind, and leads there. */
export const ButtonActivity = ({ number, text, badge = 0, icon, color, onPress }: Props) => (
  <Touchable onPress={onPress} style={[styles.tile, { backgroundColor: Colors[color] }]}>
    <Box types="row" style={styles.count}>
      <View style={styles.disc}>
        <Icon name={icon} size={14} color={Colors.white} />
      </View>
      <SText cls="size28 semibold white">{number}</SText>
    </Box>
    <SText cls="size14 white" numberOfLines={1}>
      {text}
    </SText>
    {badge > 0 && (
      <View style={styles.badge}>
        <SText cls="size12 semibold white">{badge}</SText>
      </View>
    )}
  </Touchable>
);

/**
 * The badge is positioned absolutely, so its coming and going does not move the content. It
 * reaches 8 points above the tile, which therefore must not clip. Its minimum width equals its
 * height, so a short number sits in a circle and a long one widens it.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, gap: 6, padding: 16, borderRadius: 10, ...BasicStyles.shadow.default },
  count: { gap: 10 },
  disc: {
    ...BasicStyles.sizeRounded(35),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  badge: {
    position: 'absolute',
    top: -8,
    right: 5,
    minWidth: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.white,
    borderRadius: 13,
    backgroundColor: Colors.red,
  },
});
