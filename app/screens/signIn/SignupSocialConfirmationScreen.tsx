/*
 * Shows the welcome as an interaction with two ways on: one makes the account from the provider
 * and data in the route parameters, the other goes to Continue. Texts and buttons come from the
 * interactions entry, and this screen adds the two callbacks and the body.
 */
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import auth from '../../state/auth';
import { interactions } from '../../state/dialogs/interactions';

/** Welcomes a member whom a network knows, before the account is made. */
export default function SignupSocialConfirmationScreen({
  params,
}: ScreenProps<'SignupSocialConfirmation'>) {
  const [send] = useCommand();
  const { navigate } = useNavigation();
  const page = interactions.SIGNUP_SOCIAL_CONFIRMATION(
    () => {
      analytics.trackEvent(analytics.events.invitation.submit);
      // The promise is returned, not dropped, so that whoever calls the callback can wait for the
      // signup to finish.
      return send(auth.signupSocial(params.provider, params.data));
    },
    () => navigate('Continue'),
  );
  const welcome = <SText cls="size18 center p15">{trans('signup.confirmation.body')}</SText>;
  return <InteractionContainer {...page} contentComponent={welcome} />;
}
