import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { LinkButton } from '../../components/basics/LinkButton';
import { SText } from '../../components/basics/SText';
import { useEscape } from '../../components/basics/useEscape';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { TextArea } from '../../components/forms/TextArea';
import { ListItemV2 } from '../../components/lists/ListItemV2';
import global from '../../core/global';
import { faceOf, photoOf } from '../../core/pictures';
import { sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { errorModals } from '../../state/dialogs/errors';
import { interactions } from '../../state/dialogs/interactions';
import { useSelector } from '../../state/hooks';
import { Metrics } from '../../theme/metrics';
import {
  type Answer,
  type Choice,
  isTicked,
  type RejectStep,
  rejectionOf,
  rejectSteps,
  withoutReason,
} from './rejectReasons';

const longest = 250;

/** Asks why the member turns down a request for a gift, or an offer for a wish. */
export default function RequestRejectScreen({ params }: ScreenProps<'RequestReject'>) {
  const dispatch = useDispatch();
  const { navigate, back } = useNavigation();
  const { request, offering = false, onSubmit } = params;
  const me = useSelector(({ auth }) => auth.user);
  const [step, setStep] = useState<RejectStep>('first');
  const [answer, setAnswer] = useState<Answer>({ text: '' });

  const kind = offering ? 'offer' : 'request';
  const { starter, recipient } = request.chat;
  const other = sameId(recipient.id, me?.id) ? starter : recipient;
  const isFirst = step === 'first';
  const stepBack = () => (isFirst ? back() : setStep('first'));
  useEscape(!isFirst, stepBack);

  async function submit(given: Answer) {
    const rejection = rejectionOf(given, me?.name ?? '');
    if (!rejection) return dispatch(global.error(errorModals.REJECT_MESSAGE));
    const { message, alreadyGiven, system } = rejection;
    // What was typed stays until it has got through.
    if ((await onSubmit?.(message, alreadyGiven, kind, system)) !== false) back();
  }
  const choose = (choice: Choice) =>
    choice.opens ? setStep(choice.opens) : setAnswer({ reason: choice, text: '' });

  const shown = offering
    ? { icon: photoOf(request.product)?.thumbnail.url, name: request.product.name }
    : { icon: faceOf(other), name: other.name };
  return (
    <InteractionContainer
      {...interactions.INTERACTION_REQUEST_REJECT(shown.icon, shown.name, kind)}
      onClickBacker={stepBack}
      buttons={[
        {
          type: 'red',
          text: trans(
            step === 'message'
              ? 'chat.modals.rejectRequest.sendMessage'
              : 'chat.modals.rejectRequest.continue',
          ),
          onPress: () => submit(answer),
        },
      ]}
      contentComponent={
        <View style={styles.content}>
          {isFirst && (
            <View style={styles.heading}>
              <SText cls="bold">{trans('chat.modals.rejectRequest.contentTitle')}</SText>
              <SText>{trans('chat.modals.rejectRequest.text')}</SText>
            </View>
          )}
          {rejectSteps[kind][step]?.map((choice) => (
            <ListItemV2
              key={choice.label}
              title={trans(choice.label)}
              checkbox
              checked={isTicked(choice, answer, kind)}
              onPress={() => choose(choice)}
              hideActionMark={!choice.opens}
              style={styles.row}
            />
          ))}
          {step === 'message' && (
            <Message text={answer.text} onChange={(text) => setAnswer({ text })} />
          )}
          {isFirst && !offering && (
            <LinkButton
              text={trans('profile.reportProblem.title')}
              cls="size14 center"
              style={styles.link}
              onPress={() =>
                navigate('ReportProblem', {
                  profile: other,
                  reject: () => submit(withoutReason(answer)),
                })
              }
            />
          )}
        </View>
      }
    />
  );
}

const Message = ({ text, onChange }: { text: string; onChange: (text: string) => void }) => (
  <>
    <SText cls="bold">{trans('chat.modals.rejectRequest.sendMessageToHim')}</SText>
    <TextArea
      aria-label={trans('chat.modals.rejectRequest.sendMessageToHim')}
      defaultValue={text}
      onChangeText={onChange}
      maxLength={longest}
      innerHelper
      helper={trans('chat.modals.rejectRequest.helper', { count: longest })}
    />
  </>
);

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: baseSpacing, paddingBottom: baseSpacing },
  heading: { gap: 4, marginBottom: 6 },
  row: { margin: 0 },
  link: { marginTop: 8, textDecorationLine: 'underline' },
});
