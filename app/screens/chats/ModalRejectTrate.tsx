import { StyleSheet } from 'react-native';
import { LinkButton } from '../../components/basics/LinkButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { Modal } from '../../components/dialogs/Modal';
import { TextArea } from '../../components/forms/TextArea';
import { useForm } from '../../components/forms/useForm';
import { trans } from '../../core/texts/trans';
import { requiredRule } from '../../core/validation';

type Props = {
  /** Of the other member. */
  name: string;
  /** The rejection is on its way; the dialog stays until it has got through. */
  busy: boolean;
  onSubmit: (message: string) => void;
  onCancel: () => void;
  onReport: () => void;
};

/** Asks what to tell the other member before an exchange is called off. */
export function ModalRejectTrate({ name, busy, onSubmit, onCancel, onReport }: Props) {
  const { field, submit } = useForm({ message: [requiredRule] }, ({ message }) =>
    onSubmit(message),
  );
  const { onSubmit: _, ...message } = field('message');
  return (
    <Modal
      avoidKeyboard
      visible
      dismiss={onCancel}
      title={trans('chat.modals.rejectTrate.title')}
      titleStyle="size22"
      text={trans('chat.modals.rejectTrate.text', { name })}
    >
      <TextArea
        {...message}
        maxLength={320}
        placeholder={trans('chat.modals.rejectTrate.placeholder')}
        textAreaWrapperStyle={styles.field}
        textAreaStyle={styles.text}
      />
      <RoundButton text={trans('chat.modals.rejectTrate.okText')} busy={busy} onPress={submit} />
      <LinkButton
        text={trans('profile.reportProblem.title')}
        cls="size14 center"
        style={styles.link}
        onPress={onReport}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginTop: 0 },
  text: { height: 120 },
  link: { textDecorationLine: 'underline' },
});
