import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { useEscape } from '../../components/basics/useEscape';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { TextArea } from '../../components/forms/TextArea';
import { useUndelivered } from '../../components/forms/useTyped';
import { ListItemV2 } from '../../components/lists/ListItemV2';
import global from '../../core/global';
import { faceOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { errorModals } from '../../state/dialogs/errors';
import { interactions } from '../../state/dialogs/interactions';
import profile from '../../state/profile';
import requests from '../../state/requests';
import { Metrics } from '../../theme/metrics';

const problems = [
  { type: 'NOTSHOWEDUP', text: 'one' },
  { type: 'FRAUD', text: 'two' },
  { type: 'BADEXPERIENCE', text: 'three' },
] as const;
type Problem = (typeof problems)[number]['type'];

/** Reports what went wrong with a member, or with a request that two members share. */
export default function ReportProblemScreen({ params }: ScreenProps<'ReportProblem'>) {
  const { profile: member, request, reject } = params;
  const dispatch = useDispatch();
  const { back } = useNavigation();
  const [send] = useCommand({ tells: true });
  const left = useUndelivered(
    request ? 'request report' : 'profile report',
    (request ?? member).id,
  );
  const [type, setType] = useState<Problem | undefined>(left?.type);
  const [message, setMessage] = useState(left?.message ?? '');
  const [isWriting, setWriting] = useState(left !== undefined);
  const stepBack = () => (isWriting ? setWriting(false) : back());
  useEscape(isWriting, stepBack);

  function choose(problem: Problem) {
    setType(problem);
    setMessage('');
    setWriting(true);
  }
  async function submit() {
    if (!type) return dispatch(global.error(errorModals.REJECT_MESSAGE));
    const report = { type, message };
    const command = request
      ? requests.reportProblem(request.id, report)
      : profile.reportProblem(member.id, report);
    // What was typed stays until it has got through.
    if (!(await send(command))) return;
    back();
    // What was written is for the team alone.
    reject?.();
  }
  return (
    <InteractionContainer
      {...interactions.INTERACTION_REPORT_PROBLEM(faceOf(member))}
      onClickBacker={stepBack}
      buttons={[
        {
          type: 'red',
          text: trans(`chat.modals.rejectRequest.${isWriting ? 'sendMessage' : 'continue'}`),
          onPress: submit,
        },
      ]}
      contentComponent={
        <View style={styles.content}>
          {isWriting ? (
            <>
              <SText cls="bold">{trans('profile.reportProblem.reason')}</SText>
              <TextArea
                aria-label={trans('profile.reportProblem.reason')}
                defaultValue={message}
                onChangeText={setMessage}
                maxLength={320}
                innerHelper
                helper={trans('chat.modals.rejectRequest.helper', { count: 250 })}
              />
            </>
          ) : (
            <>
              <SText style={styles.text}>{trans('profile.reportProblem.subtitle')}</SText>
              {problems.map((problem) => (
                <ListItemV2
                  key={problem.type}
                  title={trans(`profile.reportProblem.options.${problem.text}.label`)}
                  checkbox
                  checked={type === problem.type}
                  onPress={() => choose(problem.type)}
                  style={styles.row}
                />
              ))}
            </>
          )}
        </View>
      }
    />
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: baseSpacing, paddingBottom: baseSpacing },
  text: { marginBottom: 6 },
  row: { margin: 0 },
});
