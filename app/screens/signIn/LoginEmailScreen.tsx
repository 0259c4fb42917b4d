import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { FormPage } from '../../components/forms/FormPage';
import { InputEmail } from '../../components/forms/InputEmail';
import { InputPassword } from '../../components/forms/InputPassword';
import { useForm } from '../../components/forms/useForm';
import { analytics } from '../../core/analytics/analytics';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import { emailRule, requiredRule } from '../../core/validation';
import type { ScreenProps } from '../../navigation/screen';
import auth from '../../state/auth';
import myProfile from '../../state/myProfile';
import { FormLink } from './FormLink';
import { formError, useRefusal } from './useRefusal';

const title = trans('publish.errorModal.title');

/**
 * Takes the password of an address that has an account, or has a new one set. Without an address it
 * asks for that too.
 */
export default function LoginEmailScreen({ params: { email: given } }: ScreenProps<'LoginEmail'>) {
  const dispatch = useDispatch();
  const [send, isBusy] = useCommand();
  useRefusal(title);

  const { texts, field, submit } = useForm(
    { email: given ? [] : [requiredRule, emailRule], password: [requiredRule] },
    ({ email: typed, password }) => {
      analytics.trackEvent(analytics.events.login.emailConfirm);
      send(auth.login('password', { email: given ?? typed, password, source: 'loginEmail' }));
    },
  );
  const email = given ?? texts.email;
  function recover() {
    if (!emailRule(email)) return void send(myProfile.externalValidatePassword({ email }));
    const fault = email ? 'emailIsInvalid' : 'emailRequired';
    dispatch(global.error(formError(trans(`continueScreen.email.${fault}`), title)));
  }

  return (
    <FormPage button={trans('continueScreen.email.confirm')} onSubmit={submit} busy={isBusy}>
      {given ? (
        <SText cls="size20 semibold mb30">
          {trans('continueScreen.email.emailAgainText', { email })}
        </SText>
      ) : (
        <InputEmail
          types="underlined"
          label={trans('continueScreen.email.email')}
          {...field('email')}
        />
      )}
      <InputPassword
        types="underlined"
        label={trans('continueScreen.email.password')}
        autoComplete="current-password"
        {...field('password')}
      />
      <FormLink
        text={trans('continueScreen.email.recoverPassword.text')}
        disabled={isBusy}
        onPress={recover}
      />
    </FormPage>
  );
}
