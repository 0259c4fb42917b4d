/*
 * Offers a single required code field and sends its trimmed content to be checked. Nothing here
 * navigates after the check, as its result isn't used; the screen only shows that the command is
 * busy.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import { FormPage } from '../../components/forms/FormPage';
import { Input } from '../../components/forms/Input';
import { useForm } from '../../components/forms/useForm';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { requiredRule } from '../../core/validation';
import invitationCode from '../../state/invitationCode';
import navigation from '../../state/navigation';

const { invitation } = analytics.events;

/** Checks the code of who has been invited, before there is an account. */
export default function IntroduceInvitationScreen() {
  const dispatch = useDispatch();
  const [send, isBusy] = useCommand({ tells: true });
  useEffect(() => {
    analytics.trackEvent(invitation.start);
    // Runs once on mounting, after the start event, and doesn't wait for anything typed.
    dispatch(navigation.followParkedLink());
  }, [dispatch]);
  const { field, submit } = useForm({ code: [requiredRule] }, ({ code }) => {
    analytics.trackEvent(invitation.submit);
    // Leaves out the second argument, which IntroduceInvitationCodeScreen sets to true for the
    // same action.
    send(invitationCode.check(code.trim()));
  });
  return (
    <FormPage button={trans('introduceInvitation.goBtn')} busy={isBusy} onSubmit={submit}>
      <Input
        types="underlined"
        label={trans('introduceInvitation.inputLabel')}
        autoCapitalize="none"
        autoCorrect={false}
        {...field('code')}
      />
    </FormPage>
  );
}
