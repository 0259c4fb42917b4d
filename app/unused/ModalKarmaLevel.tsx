/*
 * Shows a fixed list of demands in a dialog, under a red band with the picture of rank 6. The rows
 * come from a constant table, not from the member's progress, so the dialog looks the same for
 * everyone. It passes no dismiss handler to Modal; visible is its one input.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { IconName } from '../assets/glyphs';
import { rankPicture } from '../assets/images';
import { Box } from '../components/basics/Box';
import { Icon } from '../components/basics/Icon';
import { SText } from '../components/basics/SText';
import { Modal } from '../components/dialogs/Modal';
import { BasicStyles } from '../theme/basicStyles';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';

interface Demand {
  icon: IconName;
  size: number;
  color: string;
  /**
   * Doubles as the key of the row, so no two demands may share a text. It is written in normal
   * case here and put in capitals when drawn.
   */
  text: string;
  /**
   * Left out where there is nothing to count, as with the full name; the row then has no dotted
   * box.
   */
  count?: number;
  /** Has a small gift at its corner. */
  isAboutGifts?: boolean;
}
const { orange, red, pink, green } = Colors;
/**
 * The order here is the order on the screen. Sizes run from 37 to 44, which fits the icon column
 * of 50, so the texts beside them start at the same place.
 */
const demands: Demand[] = [
  { icon: 'gift', size: 40, color: orange, text: 'Regalos completados', count: 25 },
  {
    icon: 'profile',
    size: 37,
    color: red,
    text: 'Personas regaladas',
    count: 20,
    isAboutGifts: true,
  },
  { icon: 'addfriend', size: 43, color: red, text: 'Amigos invitados', count: 5 },
  { icon: 'wish', size: 40, color: pink, text: 'Deseos conseguidos', count: 1 },
  { icon: 'contact', size: 44, color: green, text: 'Nombre completo' },
];

/** What the sixth level of karma asks for. */
export const ModalKarmaLevel = ({ visible }: { visible?: boolean }) => (
  <Modal visible={visible} containerStyle={styles.card}>
    <Box types="row-center" style={styles.head}>
      <Image source={rankPicture(6)} style={BasicStyles.sizeRounded(50)} />
      <SText role="heading" cls="size22 semibold white">
        KARMA 6
      </SText>
    </Box>
    {demands.map(({ icon, size, color, text, count, isAboutGifts }) => (
      <Box key={text} types="row" style={styles.demand}>
        <View style={styles.icon}>
          <Icon name={icon} size={size} color={color} />
          {isAboutGifts && <Icon name="gift" size={19} color={red} style={styles.gift} />}
        </View>
        <SText cls="grow">{text.toUpperCase()}</SText>
        {count && (
          <Box style={styles.count}>
            <SText cls="semibold">{count}</SText>
          </Box>
        )}
      </Box>
    ))}
  </Modal>
);

const { spacing } = Metrics.grid;
/**
 * The small gift is placed absolutely, so it overlaps the corner of the larger icon without
 * widening the column or moving the text.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  // Reaches the edges of the card.
  head: {
    alignSelf: 'stretch',
    gap: 12,
    height: 80,
    marginTop: -spacing(2.5),
    marginHorizontal: -spacing(1.5),
    marginBottom: spacing(1),
    backgroundColor: Colors.red,
  },
  demand: { alignSelf: 'stretch', gap: 12, minHeight: 60 },
  icon: { width: 50, alignItems: 'center' },
  gift: { position: 'absolute', top: -4, left: 0 },
  count: {
    minWidth: 44,
    alignItems: 'center',
    padding: 6,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: Colors.darkgray,
  },
});
