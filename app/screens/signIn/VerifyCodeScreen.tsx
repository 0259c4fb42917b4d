import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import { FormPage } from '../../components/forms/FormPage';
import { Input } from '../../components/forms/Input';
import { useForm } from '../../components/forms/useForm';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { requiredRule } from '../../core/validation';
import { type ScreenProps, useHeader, useNavigation } from '../../navigation/screen';
import auth from '../../state/auth';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { FormLink } from './FormLink';
import { MailedCode } from './MailedCode';

/** Takes the code that was mailed to confirm an address or a new password. */
export default function VerifyCodeScreen({ params }: ScreenProps<'VerifyEmail' | 'VerifyCode'>) {
  const { routeName, back } = useNavigation();
  const { source, onConfirm, verificationType } = params;
  const member = useSelector(({ auth, myProfile }) => myProfile.profile ?? auth.user);
  const email = params.email ?? member?.email ?? '';
  const dispatch = useDispatch();
  // Who signs in can't go on without the code, but may have come with the wrong address.
  useHeader(routeName === 'VerifyEmail' ? { goBack: () => void dispatch(auth.logout()) } : {});

  const [send, isBusy] = useCommand();
  const { field, submit } = useForm({ code: [requiredRule] }, async ({ code }) => {
    analytics.trackEvent(analytics.events.signup.verifyCodeConfirm);
    const check = myProfile.confirmField({ fieldName: source, confirmationCode: code, email });
    // Signing in goes on by itself.
    if ((await send(check)) && routeName === 'VerifyCode') (onConfirm ?? back)();
  });
  // What the page was opened with comes along, as the answer opens it anew.
  const resend = () =>
    send(
      verificationType === 'password'
        ? myProfile.validatePassword(params)
        : myProfile.validateEmail({ ...params, email }),
    );

  return (
    <FormPage
      button={trans('continueScreen.email.confirm')}
      onSubmit={submit}
      busy={isBusy}
      buttonStays
    >
      <MailedCode email={email} />
      <Input
        types="underlined"
        label={trans('continueScreen.email.confirmationCode')}
        autoComplete="one-time-code"
        autoCapitalize="none"
        {...field('code')}
      />
      <FormLink
        text={trans('continueScreen.email.verifyCode.resend')}
        disabled={isBusy}
        onPress={resend}
      />
    </FormPage>
  );
}
