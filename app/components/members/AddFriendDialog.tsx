import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { trans } from '../../core/texts/trans';
import { RoundButton } from '../basics/RoundButton';
import { Modal } from '../dialogs/Modal';
import { TextArea } from '../forms/TextArea';

type Props = {
  /** Of who is asked. */
  name: string;
  /** Closes the dialog in the end, unless it gives false. */
  onSend: (reason: string) => unknown;
  dismiss: () => void;
};

/** Asks why a member wants to be somebody's friend. Draw it while it is open: it opens empty. */
export function AddFriendDialog({ name, onSend, dismiss }: Props) {
  const [reason, setReason] = useState('');
  const [isBusy, setBusy] = useState(false);
  async function send() {
    setBusy(true);
    const result = await onSend(reason);
    setBusy(false);
    if (result !== false) dismiss();
  }
  return (
    <Modal visible dismiss={dismiss} avoidKeyboard title={trans('userGlance.add', { user: name })}>
      <TextArea
        placeholder={trans('userGlance.reason')}
        maxLength={160}
        value={reason}
        onChangeText={setReason}
        textAreaWrapperStyle={styles.field}
        textAreaStyle={styles.text}
      />
      <RoundButton types="pb0" text={trans('userGlance.send')} busy={isBusy} onPress={send} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginTop: 0 },
  text: { height: 120 },
});
