import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { RoundButton } from '../../components/basics/RoundButton';
import { useCommand } from '../../components/basics/useCommand';
import { Modal } from '../../components/dialogs/Modal';
import { Input } from '../../components/forms/Input';
import { useForm } from '../../components/forms/useForm';
import { useUndelivered } from '../../components/forms/useTyped';
import global from '../../core/global';
import type { Id } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { requiredRule } from '../../core/validation';
import type { AnyItem, ItemKind } from './kinds';

interface Props<Of extends AnyItem> {
  kind: ItemKind<Of>;
  id: Id;
  visible: boolean;
  dismiss: () => void;
}

/** Asks what is wrong with an item. */
export const ReportDialog = <Of extends AnyItem>({ visible, ...report }: Props<Of>) => (
  <Modal
    visible={visible}
    dismiss={report.dismiss}
    avoidKeyboard
    {...titled(`${report.kind.type}.reportModal`)}
  >
    <Report {...report} />
  </Modal>
);

function Report<Of extends AnyItem>({ kind, id, dismiss }: Omit<Props<Of>, 'visible'>) {
  const dispatch = useDispatch();
  const [send, isBusy] = useCommand({ tells: true });
  const left = useUndelivered(`${kind.type} report`, id);
  async function report({ message }: { message: string }) {
    if (!(await send(kind.report(id, message)))) return;
    dismiss();
    dispatch(global.info(kind.reported));
  }
  const { field, submit } = useForm({ message: [requiredRule] }, report, { message: left });
  return (
    <>
      <Box types="self-stretch">
        <Input
          types="underlined"
          aria-label={trans(`${kind.type}.reportModal.text`)}
          multiline
          autoCapitalize="none"
          {...field('message')}
        />
      </Box>
      <RoundButton
        types="pb0"
        text={trans(`${kind.type}.reportModal.btn`)}
        busy={isBusy}
        onPress={submit}
      />
    </>
  );
}
