import { SText } from '../../components/basics/SText';
import { trans } from '../../core/texts/trans';

/** Tells where the code is that the form asks for. */
export const MailedCode = ({ email }: { email: string }) => (
  <SText cls="center mb30">
    {trans('continueScreen.email.verifyCode.text')}
    <SText cls="bold">{trans('continueScreen.email.verifyCode.email', { email })}</SText>
    {trans('continueScreen.email.verifyCode.textSufix')}
  </SText>
);
