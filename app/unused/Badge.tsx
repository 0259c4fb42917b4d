import { Image, StyleSheet } from 'react-native';
import Images from '../assets/images';
import { Box, type BoxProps } from '../components/basics/Box';
import { BasicStyles } from '../theme/basicStyles';

type Props = Omit<BoxProps<string>, 'types'> & {
  name: keyof typeof Images.badge;
  /** From 0 to 5. */
  level: number;
};

/** How far a member has come in one of the three virtues. */
export const Badge = ({ name, level, style, ...props }: Props) => (
  <Box {...props} types="center-all shadow white" style={[styles.badge, style]}>
    <Image source={Images.badge[name][level]} style={size} />
  </Box>
);

const size = BasicStyles.sizeRounded(52);
const styles = StyleSheet.create({ badge: { ...size, marginVertical: 5 } });
