import { useCommand } from '../../components/basics/useCommand';
import { FormPage } from '../../components/forms/FormPage';
import { InputEmail } from '../../components/forms/InputEmail';
import { useForm } from '../../components/forms/useForm';
import { trans } from '../../core/texts/trans';
import { emailRule, requiredRule } from '../../core/validation';
import auth from '../../state/auth';

/** Asks for an address. Its account, or the lack of one, decides which page comes next. */
export default function IntroduceEmailScreen() {
  const [send, isBusy] = useCommand();
  const { field, submit } = useForm({ email: [requiredRule, emailRule] }, ({ email }) =>
    send(auth.check('password', { email })),
  );
  return (
    <FormPage
      button={trans('continueScreen.email.confirm')}
      onSubmit={submit}
      busy={isBusy}
      buttonStays
    >
      <InputEmail
        types="underlined"
        label={trans('continueScreen.email.email')}
        {...field('email')}
      />
    </FormPage>
  );
}
