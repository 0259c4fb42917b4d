/*
 * Greets a newcomer with three ways on: with an invitation, without one, or to the login for those
 * who have an account already. On opening it records the start and dispatches followParkedLink, so
 * a link that was kept can take over from this page. Each button then records its own event before
 * it navigates.
 */
import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Appearing } from '../../components/dialogs/Appearing';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import navigation from '../../state/navigation';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

const { welcome } = analytics.events;
/**
 * Shared by the three buttons so that they look alike; a change here reaches them all.
 */
const white = 'stretch white semibold light-shadow';

/** Asks whether a newcomer was invited. */
export default function WelcomeScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  // Runs on mount and not on later renders, since dispatch keeps its identity as long as the store
  // does. In the render body the start would be counted again with each render.
  useEffect(() => {
    analytics.trackEvent(welcome.start);
    dispatch(navigation.followParkedLink());
  }, [dispatch]);

  // Takes the route and the event first and returns the press handler, so calling it while
  // rendering neither tracks nor navigates. For example, open('Login', 'login') gives a function
  // that tracks welcome.login and then goes to Login. The event must be a key of welcome, so a
  // misspelt one fails the type check.
  const open =
    (routeName: 'IntroduceInvitation' | 'Signup' | 'Login', event: keyof typeof welcome) => () => {
      analytics.trackEvent(welcome[event]);
      navigate(routeName);
    };
  return (
    <Appearing>
      <Box style={styles.page}>
        <Box types="grow center pa-spacing">
          <Image source={Images.logoRed} resizeMode="contain" style={styles.logo} />
          <SText role="heading" cls="size26 bold center mt30 mb30">
            {trans('loginScreen.title')}
          </SText>
          <RoundButton
            types={white}
            text={trans('loginScreen.invitation')}
            onPress={open('IntroduceInvitation', 'invitation')}
          />
          <RoundButton
            types={white}
            text={trans('loginScreen.noInvitation.button')}
            onPress={open('Signup', 'withoutInvitation')}
          />
        </Box>
        <Footer>
          <RoundButton
            types={white}
            text={trans('loginScreen.already')}
            onPress={open('Login', 'login')}
          />
        </Footer>
      </Box>
    </Appearing>
  );
}

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightergray },
  logo: { alignSelf: 'center', width: horizontal(134), height: horizontal(77) },
});
