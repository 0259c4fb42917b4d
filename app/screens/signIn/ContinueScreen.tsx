import { type ReactNode, useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { LinkButton } from '../../components/basics/LinkButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { Appearing } from '../../components/dialogs/Appearing';
import { analytics } from '../../core/analytics/analytics';
import { config } from '../../core/config';
import type { Network } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { getFullUrl } from '../../core/utilities';
import { useNavigation } from '../../navigation/screen';
import { AppleButton } from '../../platform/appleSignIn';
import auth from '../../state/auth';
import { useSelector } from '../../state/hooks';
import { Colors, type Gradient } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { askNetwork, hasApple, leaveGoogle } from './networks';

const { events } = analytics;

/** The one door to an account, for who has one and for who doesn't yet. */
export default function ContinueScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const isInvited = useSelector(({ invitationCode }) => invitationCode.code !== null);
  useEffect(() => {
    leaveGoogle();
    analytics.trackEvent(events.login.start);
  }, []);

  const continueWith = (network: Network) => async () => {
    analytics.trackEvent(events.login[network]);
    const account = await askNetwork(network);
    if (account) dispatch(auth.check(network, account));
  };
  const readTerms = () => {
    const url = getFullUrl('terminos-de-uso', true);
    navigate('Webview', { url, title: trans('menu.help.terms') });
  };

  return (
    <Appearing>
      <Box style={styles.page}>
        <Box types="grow center align-center">
          <Image source={Images.logoRed} resizeMode="contain" style={styles.logo} />
          <SText role="heading" cls="size22 semibold center mt30">
            {isInvited && trans('continueScreen.withInvitation')}
            {trans('continueScreen.title')}
          </SText>
        </Box>
        <Box style={styles.buttons}>
          {hasApple && (
            <AppleButton
              cornerRadius={styles.button.borderRadius}
              style={styles.button}
              onPress={continueWith('apple')}
            />
          )}
          <WayIn
            mark={<Image source={Images.networks.google} style={styles.mark} />}
            text={trans('continueScreen.google')}
            onPress={continueWith('google')}
          />
          <WayIn
            mark={<Icon name="facebook" size={20} color={Colors.white} />}
            text={trans('continueScreen.facebook')}
            colors={['#1877f2', '#1877f2']}
            onPress={continueWith('facebook')}
          />
          <WayIn
            mark={<Icon name="email" size={20} color={Colors.white} />}
            text={trans('continueScreen.email.button')}
            colors={Colors.redGradient}
            onPress={() => navigate('IntroduceEmail')}
          />
          {config.isDev && config.isServerDev && (
            <LinkButton cls="center" text="Force Login" onPress={() => navigate('ForceLogin')} />
          )}
        </Box>
        <LinkButton
          cls="size13 secondary center"
          text={trans('continueScreen.terms')}
          onPress={readTerms}
        />
      </Box>
    </Appearing>
  );
}

interface WayInProps {
  mark: ReactNode;
  text: string;
  /** Of the fill; without it there is only a border. */
  colors?: Gradient;
  onPress: () => void;
}

function WayIn({ mark, text, colors, onPress }: WayInProps) {
  return (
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
}

const { scale, grid } = Metrics;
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
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // A small phone's buttons must still be easy to hit.
    height: Math.max(44, scale.vertical(37)),
    borderRadius: scale.vertical(10),
    gap: 10,
  },
  outlined: { borderWidth: 1, borderColor: Colors.black },
  mark: { width: scale.horizontal(20), height: scale.horizontal(20) },
});
