import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Modal } from '../../components/dialogs/Modal';
import { analytics } from '../../core/analytics/analytics';
import type { Dismissing } from '../../core/dialogs/dialog';
import type { Id } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { Answered } from './Answered';

interface Props extends Dismissing {
  /** Of the member who gets the gift. */
  userName: string;
  chatId: Id;
  noPoints: boolean;
  moreThanOneRequests: boolean;
}

/** Tells the giver who gets the gift and what comes next. */
export default function RequestAccepted({
  userName: name,
  chatId,
  noPoints,
  moreThanOneRequests,
  dismiss,
}: Props) {
  const { navigate } = useNavigation();
  const [isHelpOpen, setHelpOpen] = useState(false);
  const otherRequests = moreThanOneRequests
    ? trans('requestList.requester.accepted.otherRequests')
    : '';
  function openChat() {
    analytics.trackEvent(analytics.events.giftProcess.acceptedRequestClickChat);
    navigate('Chat', { chatId });
    dismiss();
  }
  return (
    <Answered
      title={trans('requestList.requester.accepted.title')}
      foot={
        <RoundButton
          types="stretch semibold pb0"
          rightIcon="question-answer"
          text={trans('requestList.requester.accepted.button', { name })}
          onPress={openChat}
        />
      }
    >
      {noPoints ? (
        <SText>{trans('requestList.requester.accepted.noPoints', { name, otherRequests })}</SText>
      ) : (
        <SText>
          {trans('requestList.requester.accepted.point', { name })}
          <SText role="link" style={styles.link} onPress={() => setHelpOpen(true)}>
            {trans('requestList.requester.accepted.pointMoreInfo')}
          </SText>
          {trans('requestList.requester.accepted.point2', { otherRequests })}
        </SText>
      )}
      <Modal visible={isHelpOpen} dismiss={() => setHelpOpen(false)}>
        <SText cls="semibold center">{trans('modalGiveHelp.title')}</SText>
        <SText cls="center mb20">{trans('modalGiveHelp.text')}</SText>
        <RoundButton
          types="pb0"
          text={trans('modalGiveHelp.ok')}
          onPress={() => setHelpOpen(false)}
        />
      </Modal>
    </Answered>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
