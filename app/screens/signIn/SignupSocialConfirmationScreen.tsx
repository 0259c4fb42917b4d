import { useDispatch } from 'react-redux';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { SText } from '../../components/SText';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import auth from '../../state/auth';
import { interactions } from '../../state/dialogs/interactions';

/** Welcomes a member whom a network knows, before the account is made. */
export default function SignupSocialConfirmationScreen() {
  const dispatch = useDispatch();
  const { params, navigate } = useNavigation<'SignupSocialConfirmation'>();
  const page = interactions.SIGNUP_SOCIAL_CONFIRMATION(
    () => {
      analytics.trackEvent(analytics.events.invitation.submit);
      dispatch(auth.signupSocial(params.provider, params.data));
    },
    () => navigate('Continue'),
  );
  return (
    <InteractionContainer {...page}>
      <SText cls="size18 center pa-spacing">{trans('signup.confirmation.body')}</SText>
    </InteractionContainer>
  );
}
