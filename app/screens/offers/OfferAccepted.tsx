/*
 * Shows a message with a tick box and one button, and leads on to the chat. Ticking the box
 * changes local state alone; what it means for the wish is carried out when the button is pressed.
 * openChat then goes through its steps in order: take the wish off the list if the box was
 * unticked, ask about push notifications, dispatch the way to the chat, and dismiss the dialog.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { ListItemV2 } from '../../components/lists/ListItemV2';
import { analytics } from '../../core/analytics/analytics';
import type { Dismissing } from '../../core/dialogs/dialog';
import type { Id } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import navigation from '../../state/navigation';
import wishes from '../../state/wishes';
import { Answered } from '../requests/Answered';

interface Props extends Dismissing {
  /** Of the member whose gift it is. */
  name: string;
  chatId: Id;
  wishId: Id;
}

/** Tells the member that their wish is about to come true, and asks whether others still see it. */
export default function OfferAccepted({ name, chatId, wishId, dismiss }: Props) {
  const dispatch = useDispatch();
  const [send, isBusy] = useCommand();
  const [isKept, setKept] = useState(true);
  // Dismissing comes last, so the dialog stays up while the earlier steps are awaited.
  async function openChat() {
    analytics.trackEvent(analytics.events.wishProcess.acceptedOfferedGiftClickChat);
    // Nothing is sent while the box is ticked, which is how it starts. If it is unticked and the
    // command doesn't succeed, the function ends here: the dialog stays open and the button can be
    // pressed again.
    if (!isKept && !(await send(wishes.unList(wishId)))) return;
    await promptAllowPushNotifications(dispatch);
    dispatch(navigation.offerToChat({ chatId, wishId }));
    dismiss();
  }
  return (
    <Answered
      title={trans('offerList.offerer.accepted.title')}
      foot={
        <>
          <ListItemV2
            title={trans('offerList.offerer.accepted.keep')}
            checkbox
            checked={isKept}
            onPressCheckbox={() => setKept(!isKept)}
            style={styles.row}
          />
          <RoundButton
            types="stretch semibold pb0"
            rightIcon="question-answer"
            text={trans('offerList.offerer.accepted.button')}
            busy={isBusy}
            onPress={openChat}
          />
        </>
      }
    >
      <SText>{trans('offerList.offerer.accepted.text', { name })}</SText>
    </Answered>
  );
}

const styles = StyleSheet.create({ row: { margin: 0 } });
