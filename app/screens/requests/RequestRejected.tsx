import { StyleSheet, View } from 'react-native';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import type { Dismissing } from '../../core/dialogs/dialog';
import type { Id } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import products from '../../state/products';
import wishes from '../../state/wishes';
import { Metrics } from '../../theme/metrics';

const deletion = { request: products.delete, offer: wishes.delete };

interface Props extends Dismissing {
  /** Of a gift that was requested, or of a wish for which something was offered. */
  id: Id;
  type: 'request' | 'offer';
}

/** Reminds the member that a gift they have given, or a wish come true, is still published. */
export default function RequestRejected({ id, type, dismiss }: Props) {
  const { navigate } = useNavigation();
  const [send, isBusy] = useCommand();
  const text = (part: 'contentTitle' | 'text' | 'later' | 'delete') =>
    trans(`chat.modals.rejectRequest.rejected.${type}.${part}`);
  async function remove() {
    if (!(await send(deletion[type](id)))) return;
    dismiss();
    // All that was opened on the way here is about what is gone.
    navigate('MainTab');
  }
  return (
    <View style={styles.page}>
      <SText role="heading" cls="size24 bold mb10">
        {text('contentTitle')}
      </SText>
      <SText>{text('text')}</SText>
      <View style={styles.buttons}>
        <RoundButton types="stretch white semibold pb0" text={text('later')} onPress={dismiss} />
        <RoundButton
          types="stretch semibold pb0"
          text={text('delete')}
          busy={isBusy}
          onPress={remove}
        />
      </View>
    </View>
  );
}

const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { flex: 1, padding: spacing(1.5) },
  buttons: { flex: 1, justifyContent: 'flex-end', gap: 10, paddingTop: baseSpacing },
});
