/*
 * Lays out the page that sign-in screens fill with their own title, buttons and foot, and supplies
 * buttons and a Google mark to go on it. The logo and title are centred in the part that grows,
 * which pushes the buttons and foot to the bottom. WayIn draws one button, filled or outlined, and
 * hands the press straight to its caller. buttonStyle is exported for use elsewhere and is also
 * spread into the private styles, so its height and corners are shared.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { Appearing } from '../../components/dialogs/Appearing';
import { Colors, type Gradient } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

interface PageProps {
  title: ReactNode;
  /** The ways to an account. */
  children: ReactNode;
  foot: ReactNode;
}

/** Offers ways to an account. */
export const SignInPage = ({ title, children, foot }: PageProps) => (
  <Appearing>
    <Box style={styles.page}>
      <Box types="grow center align-center">
        <Image source={Images.logoRed} resizeMode="contain" style={styles.logo} />
        <SText role="heading" cls="size22 semibold center mt30">
          {title}
        </SText>
      </Box>
      <Box style={styles.buttons}>{children}</Box>
      {foot}
    </Box>
  </Appearing>
);

interface WayInProps {
  mark: ReactNode;
  text: string;
  /** Of the fill; without it there is only a border. */
  colors?: Gradient;
  onPress: () => void;
}

/**
 * Without colors the gradient runs from white to white, so both looks share one LinearGradient.
 * The border and the text colour hang on colors as well: change one of the three alone and white
 * text may land on a white button.
 */
export const WayIn = ({ mark, text, colors, onPress }: WayInProps) => (
  <Touchable onPress={onPress}>
    <LinearGradient
      types="vertical"
      colors={colors ?? [Colors.white, Colors.white]}
      style={[styles.button, !colors && styles.outlined]}
    >
      {mark}
      <SText cls={`semibold ${colors ? 'white' : ''}`}>{text}</SText>
    </LinearGradient>
  </Touchable>
);

export const GoogleMark = () => <Image source={Images.networks.google} style={styles.mark} />;

const { scale, grid } = Metrics;
/**
 * Must stand before styles, which spreads it while the module loads. Should the scaled 37 come to
 * 40, the height is 44; should it come to 50, it stays 50.
 */
export const buttonStyle = {
  // A small phone's buttons must still be easy to hit.
  height: Math.max(44, scale.vertical(37)),
  borderRadius: scale.vertical(10),
};
const styles = StyleSheet.create({
  page: {
    flex: 1,
    padding: grid.spacing(2),
    paddingTop: Metrics.statusBarHeight,
    backgroundColor: Colors.white,
  },
  logo: { width: scale.horizontal(134), height: scale.horizontal(77) },
  buttons: { gap: scale.vertical(12), marginBottom: grid.spacing(2) },
  button: {
    ...buttonStyle,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  outlined: { borderWidth: 1, borderColor: Colors.black },
  mark: { width: scale.horizontal(20), height: scale.horizontal(20) },
});
