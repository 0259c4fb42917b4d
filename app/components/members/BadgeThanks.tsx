import { Image, StyleSheet } from 'react-native';
import Images from '../../assets/images';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box, type BoxProps } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { LinearGradient } from '../basics/LinearGradient';
import { SText } from '../basics/SText';

type Props<S extends string> = BoxProps<S> & {
  name: keyof typeof Images.thanks.enabled;
  /** How often the member was given it: grey at 0, and not counted when absent. */
  quantity?: number;
  selected?: boolean;
  /** For the inside of cards. */
  small?: boolean;
};
type Measures = { across: number; hasMargins: boolean; isTiny?: boolean };

function Token({
  name,
  quantity,
  selected = false,
  across,
  hasMargins,
  isTiny = false,
  ...props
}: Omit<Props<string>, 'small'> & Measures) {
  const { enabled, disabled } = Images.thanks;
  const text = trans(`levelsAndBadges.thanks.${name}`);
  return (
    <Box
      accessible
      role="img"
      aria-label={quantity === undefined ? text : `${text} ${quantity}`}
      {...props}
    >
      <Box
        types="center-all shadow white"
        style={[
          BasicStyles.sizeRounded(across),
          hasMargins && styles.margins,
          selected && styles.selected,
        ]}
      >
        <Image
          source={(quantity === 0 ? disabled : enabled)[name]}
          resizeMode="contain"
          style={styles.picture}
        />
      </Box>
      {quantity ? (
        <LinearGradient style={[styles.counter, isTiny && styles.tinyCounter]}>
          <Icon name="times" size={6} color={Colors.white} />
          <SText cls="inverse" style={isTiny ? styles.tinyNumber : styles.number}>
            {quantity}
          </SText>
        </LinearGradient>
      ) : null}
    </Box>
  );
}

/** One of the six badges that members thank with. */
export function BadgeThanks<const S extends string>({ small = false, ...props }: Props<S>) {
  return <Token {...props} across={small ? 30 : 52} hasMargins={!small} />;
}

/** The same where there is little room. Nothing shows it yet. */
export function BadgeSmallThanks<const S extends string>({
  small = false,
  verySmall = false,
  ...props
}: Props<S> & { verySmall?: boolean }) {
  const across = verySmall ? 20 : small ? 30 : 26;
  return <Token {...props} across={across} hasMargins={!small && !verySmall} isTiny />;
}

const { horizontal } = Metrics.scale;
const number = (size: number, lineHeight: number) => ({
  fontSize: horizontal(size),
  lineHeight: horizontal(lineHeight),
});
const styles = StyleSheet.create({
  margins: { marginVertical: 5, marginHorizontal: 10 },
  selected: { borderWidth: thinLine, borderColor: Colors.red },
  picture: { width: '100%', height: '100%' },
  counter: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 7,
    borderRadius: 100,
  },
  tinyCounter: { right: -12 },
  number: number(14, 30),
  tinyNumber: number(12, 20),
});
