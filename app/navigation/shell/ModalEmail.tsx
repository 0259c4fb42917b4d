/*
 * Stands open while the signed-in user lacks an e-mail address that is required, and sends the one
 * entered to `auth`. The Modal gets no `dismiss`, and nothing here closes it: it goes once the
 * user in the store has an address or no longer needs one.
 */
import { StyleSheet, View } from 'react-native';
import { RoundButton } from '../../components/basics/RoundButton';
import { useCommand } from '../../components/basics/useCommand';
import { Modal } from '../../components/dialogs/Modal';
import { InputEmail } from '../../components/forms/InputEmail';
import { useForm } from '../../components/forms/useForm';
import { trans } from '../../core/texts/trans';
import { emailRule, requiredRule } from '../../core/validation';
import auth from '../../state/auth';
import { useSelector } from '../../state/hooks';
import type { RootState } from '../../state/root';
import { Metrics } from '../../theme/metrics';

/** Asks a member for an e-mail address that the network of the sign-in has kept to itself. */
export function ModalEmail() {
  // Without a user this is false and the dialog stays hidden; an empty address counts as missing.
  const isMissing = useSelector(({ auth: { user } }: RootState) =>
    Boolean(user?.isEmailRequired && !user.email),
  );
  const [send, isBusy] = useCommand();
  // Saving goes through `send`, which is what ties `isBusy` on the button to this request.
  const { field, submit } = useForm({ email: [requiredRule, emailRule] }, ({ email }) =>
    send(auth.saveEmail(email, false)),
  );
  return (
    <Modal
      visible={isMissing}
      avoidKeyboard
      title={trans('signup.emailRequest.title')}
      image="requestInvitation"
      imageStyle={styles.picture}
    >
      <View style={styles.field}>
        <InputEmail
          types="underlined"
          label={trans('signup.emailRequest.inputPlaceholder')}
          {...field('email')}
        />
      </View>
      <RoundButton types="pb0" text={trans('send')} busy={isBusy} onPress={submit} />
    </Modal>
  );
}

/**
 * The sizes below are computed once, when the module loads, so they don't follow a later change of
 * the window.
 */
const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  picture: { width: horizontal(100), height: horizontal(100), marginBottom: horizontal(10) },
  field: { alignSelf: 'stretch' },
});
