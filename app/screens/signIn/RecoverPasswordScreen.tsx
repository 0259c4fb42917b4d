import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { FormPage } from '../../components/forms/FormPage';
import { Input } from '../../components/forms/Input';
import { InputPassword } from '../../components/forms/InputPassword';
import { useForm } from '../../components/forms/useForm';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import { passwordRule, requiredRule } from '../../core/validation';
import type { ScreenProps } from '../../navigation/screen';
import myProfile from '../../state/myProfile';
import { MailedCode } from './MailedCode';
import { formError } from './useRefusal';

const rules = {
  confirmationCode: [requiredRule],
  password: [passwordRule],
  newPassword: [passwordRule],
};

/** Sets a new password with the code that was mailed, and signs in with it. */
export default function RecoverPasswordScreen({ params }: ScreenProps<'RecoverPassword'>) {
  const { email = '' } = params;
  const dispatch = useDispatch();
  const [send, isBusy] = useCommand();
  const { field, submit } = useForm(rules, ({ confirmationCode, password, newPassword }) => {
    if (password === newPassword) {
      send(myProfile.externalConfirmPassword({ email, password, confirmationCode }));
      return;
    }
    const text = trans('continueScreen.email.passwordNotEqual');
    dispatch(global.error(formError(text, trans('publish.errorModal.title'))));
  });

  const look = { types: 'underlined', maxLength: 250 } as const;
  return (
    <FormPage
      button={trans('continueScreen.email.confirm')}
      onSubmit={submit}
      busy={isBusy}
      notice={<SText cls="size13 secondary center mb15">{trans('loginScreen.terms')}</SText>}
    >
      <MailedCode email={email} />
      <Input
        {...look}
        label={trans('continueScreen.email.confirmationCode')}
        autoComplete="one-time-code"
        autoCapitalize="none"
        {...field('confirmationCode')}
      />
      <InputPassword
        {...look}
        label={trans('continueScreen.email.password')}
        autoComplete="new-password"
        {...field('password')}
      />
      <InputPassword
        {...look}
        label={trans('continueScreen.email.newPassword')}
        autoComplete="new-password"
        {...field('newPassword')}
      />
    </FormPage>
  );
}
