import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Icon } from '../../components/basics/Icon';
import { LinkButton } from '../../components/basics/LinkButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import { config } from '../../core/config';
import type { Network } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import auth from '../../state/auth';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import { askNetwork, leaveGoogle } from './networks';
import { GoogleMark, SignInPage, WayIn } from './SignInPage';

const { events } = analytics;

/** The doors of who has said before whether they have an account: one to it, one to a new one. */
export default function EarlierScreen() {
  const dispatch = useDispatch();
  const { navigate, routeName } = useNavigation();
  const isInvited = useSelector(({ invitationCode }) => invitationCode.code !== null);
  const isLogin = routeName === 'Login';
  const { start, google, facebook } = events[isLogin ? 'login' : 'signup'];
  useEffect(() => {
    leaveGoogle();
    analytics.trackEvent(start);
  }, [start]);

  const enterWith = (network: Network, event: typeof start) => async () => {
    analytics.trackEvent(event);
    const account = await askNetwork(network);
    if (account) dispatch((isLogin ? auth.login : auth.signupSocial)(network, account));
  };
  const texts = isLogin ? 'loginScreen' : 'loginScreen.noInvitation';
  const signupTitle = isInvited ? 'loginScreen.invitation' : 'loginScreen.noInvitation.title';
  return (
    <SignInPage
      title={trans(isLogin ? 'loginScreen.already' : signupTitle)}
      foot={isLogin ? <ToSignup /> : <ToLogin />}
    >
      <WayIn
        mark={<GoogleMark />}
        text={trans(`${texts}.google`)}
        onPress={enterWith('google', google)}
      />
      <WayIn
        mark={<Icon name="facebook" size={20} color="#1877f2" />}
        text={trans(`${texts}.facebook`)}
        onPress={enterWith('facebook', facebook)}
      />
      <LinkButton
        cls="accent semibold center"
        text={trans(`continueScreen.email.${isLogin ? 'loginText' : 'text'}`)}
        onPress={() => dispatch(isLogin ? navigation.loginEmail({}) : navigation.signupEmail({}))}
      />
      {isLogin && config.isDev && config.isServerDev && (
        <LinkButton cls="center" text="Force Login" onPress={() => navigate('ForceLogin')} />
      )}
    </SignInPage>
  );
}

function ToSignup() {
  const { navigate } = useNavigation();
  function open() {
    analytics.trackEvent(events.login.notAlready);
    navigate('Continue');
  }
  return <Other text={trans('loginScreen.notAlready')} onPress={open} />;
}

function ToLogin() {
  const { navigate } = useNavigation();
  function open() {
    analytics.trackEvent(events.signup.already);
    navigate('Login');
  }
  return (
    <>
      <SText cls="size13 secondary center mb15">{trans('loginScreen.terms')}</SText>
      <Other text={trans('loginScreen.already')} onPress={open} />
    </>
  );
}

const Other = (props: { text: string; onPress: () => void }) => (
  <RoundButton types="stretch white semibold light-shadow pb0" {...props} />
);
