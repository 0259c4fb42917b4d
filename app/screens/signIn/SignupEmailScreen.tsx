/*
 * Takes a newcomer through two steps on one route: a welcome page, then a form that sends the
 * signup. The step is local state, so the form isn't mounted until the welcome has been passed. An
 * address from the route parameters is handed on to the form and takes the place of its email
 * field; without one the form asks for it. A refusal doesn't come back to the form directly but
 * through the store, where useRefusal picks it up and shows it.
 */
import { useState } from 'react';
import { LinkButton } from '../../components/basics/LinkButton';
import { MessagePage } from '../../components/basics/MessagePage';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { FormPage } from '../../components/forms/FormPage';
import { Input } from '../../components/forms/Input';
import { InputEmail } from '../../components/forms/InputEmail';
import { InputPassword } from '../../components/forms/InputPassword';
import { useForm } from '../../components/forms/useForm';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { emailRule, nameRule, passwordRule, requiredRule } from '../../core/validation';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import auth from '../../state/auth';
import { useRefusal } from './useRefusal';

/** Welcomes the owner of a new address, then makes the account. */
export default function SignupEmailScreen({ params: { email } }: ScreenProps<'SignupEmail'>) {
  const [isWelcomed, setWelcomed] = useState(false);
  const { navigate } = useNavigation();
  // Swapping components here mounts SignupForm, and with it useRefusal, whose first effect empties
  // a refusal that an earlier screen left in the store.
  if (isWelcomed) return <SignupForm email={email} />;
  return (
    <MessagePage
      image="notifications.welcome"
      title={trans('signup.confirmation.title')}
      text={trans('signup.confirmation.body')}
      button={trans('continue')}
      onPress={() => setWelcomed(true)}
    >
      <LinkButton
        cls="size14 secondary center"
        text={trans('signup.confirmation.clue')}
        onPress={() => navigate('Continue')}
      />
    </MessagePage>
  );
}

/** Asks for the address too where none has led here. */
function SignupForm({ email: given }: { email?: string }) {
  const [send, isBusy] = useCommand();
  // Needed as the form itself ignores the outcome of send: without this hook a refused signup
  // would leave the member with no reason from this screen.
  useRefusal();
  const { field, submit } = useForm(
    {
      email: given ? [] : [requiredRule, emailRule],
      name: [nameRule],
      password: [passwordRule],
    },
    ({ name, password, email }) => {
      analytics.trackEvent(analytics.events.signup.emailConfirm);
      // An address that was given wins over the form's value, which then has neither a field nor
      // rules. The result of send isn't awaited, so nothing here navigates after a success.
      send(auth.signupEmail({ name, password, email: given ?? email }));
    },
  );
  return (
    <FormPage button={trans('continueScreen.email.confirm')} onSubmit={submit} busy={isBusy}>
      <SText cls="size20 semibold mb30">{trans('continueScreen.email.emailText')}</SText>
      {!given && (
        <InputEmail
          types="underlined"
          label={trans('continueScreen.email.email')}
          {...field('email')}
        />
      )}
      <Input
        types="underlined"
        label={trans('continueScreen.email.name')}
        maxLength={250}
        autoComplete="name"
        autoCapitalize="words"
        {...field('name')}
      />
      <InputPassword
        types="underlined"
        label={trans('continueScreen.email.password')}
        maxLength={250}
        autoComplete="new-password"
        {...field('password')}
      />
    </FormPage>
  );
}
