/*
 * Draws a pressable logo with the slogan below it, in white for a coloured ground. It keeps no
 * state: isActive comes from outside and merely chooses between the moving and the still picture.
 */
import { Image, StyleSheet } from 'react-native';
import Images from '../assets/images';
import { Box } from '../components/basics/Box';
import { Icon } from '../components/basics/Icon';
import { SText } from '../components/basics/SText';
import { Touchable } from '../components/basics/Touchable';
import { trans } from '../core/texts/trans';
import { Colors } from '../theme/colors';

type Props = { isActive?: boolean; onPress?: () => void };

/** The logo and the slogan in a red header; the logo moves while it is active. */
export function NavigationBarLogoButton({ isActive = false, onPress }: Props) {
  // Both pictures are drawn in the same frame of 34 by 20 and fitted with contain, so the icon and
  // the slogan stay in place when isActive changes.
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <Box types="center-all padded-horizontal grow">
        <Box types="row-center" style={styles.logo}>
          <Image
            source={isActive ? Images.gifs.logoWhite : Images.logoWhite}
            resizeMode="contain"
            style={styles.picture}
          />
          <Icon name="logo" size={16} color={Colors.white} />
        </Box>
        <SText cls="size12 white mt5">{trans('slogan')}</SText>
      </Box>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { overflow: 'hidden' },
  logo: { height: 20 },
  picture: { width: 34, height: 20, marginLeft: -5, marginRight: 10 },
});
