import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Icon } from '../../components/basics/Icon';
import { LinkButton } from '../../components/basics/LinkButton';
import { analytics } from '../../core/analytics/analytics';
import { config } from '../../core/config';
import type { Network } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { getFullUrl } from '../../core/utilities';
import { useNavigation } from '../../navigation/screen';
import { AppleButton } from '../../platform/appleSignIn';
import auth from '../../state/auth';
import { useSelector } from '../../state/hooks';
import { Colors } from '../../theme/colors';
import { askNetwork, hasApple, leaveGoogle } from './networks';
import { buttonStyle, GoogleMark, SignInPage, WayIn } from './SignInPage';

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
    <SignInPage
      title={`${isInvited ? trans('continueScreen.withInvitation') : ''}${trans('continueScreen.title')}`}
      foot={
        <LinkButton
          cls="size13 secondary center"
          text={trans('continueScreen.terms')}
          onPress={readTerms}
        />
      }
    >
      {hasApple && (
        <AppleButton
          cornerRadius={buttonStyle.borderRadius}
          style={buttonStyle}
          onPress={continueWith('apple')}
        />
      )}
      <WayIn
        mark={<GoogleMark />}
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
    </SignInPage>
  );
}
