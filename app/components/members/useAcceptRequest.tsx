import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { UserSummary } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import friendsRequests from '../../state/friendsRequests';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { Box } from '../basics/Box';
import { RoundButton } from '../basics/RoundButton';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { useCommand } from '../basics/useCommand';
import { Modal } from '../dialogs/Modal';
import { InputCheckBox } from '../forms/InputCheckBox';

/**
 * Gives what accepts somebody's request for friendship. Before it does, a dialog reminds the member
 * of what friends get to see, until they don't want to read it again. Draw that `dialog`.
 */
export function useAcceptRequest() {
  const dispatch = useDispatch();
  const [send] = useCommand({ tells: true });
  const meta = useSelector(({ myProfile }) => myProfile.meta);
  const [asked, setAsked] = useState<{ name: string; end: (accepts: boolean) => void }>();
  const [isLastTime, setLastTime] = useState(false);

  const remind = (name: string) =>
    new Promise<boolean>((answer) => {
      const end = (accepts: boolean) => {
        setAsked(undefined);
        answer(accepts);
      };
      setAsked({ name: name.split(' ')[0] ?? '', end });
    });
  async function accept({ id, name }: Pick<UserSummary, 'id' | 'name'>) {
    if (!meta.notShowModalAcceptFriends && !(await remind(name))) return false;
    const isDone = await send(friendsRequests.acceptRequest(id));
    if (isDone) promptAllowPushNotifications(dispatch);
    return isDone;
  }
  function answer(accepts: boolean) {
    asked?.end(accepts);
    if (isLastTime) dispatch(myProfile.updateMeta({ ...meta, notShowModalAcceptFriends: true }));
  }
  const toggle = () => setLastTime(!isLastTime);

  const dialog = asked && (
    <Modal
      visible
      dismiss={() => asked.end(false)}
      {...titled('friends.modalAccept', { user: asked.name })}
    >
      <Box types="row" style={styles.answers}>
        <RoundButton
          types="small-padded pb0"
          text={trans('friends.modalAccept.accept')}
          onPress={() => answer(true)}
        />
        <RoundButton
          types="outline xsmall-padded pb0"
          text={trans('friends.modalAccept.cancel')}
          onPress={() => answer(false)}
        />
      </Box>
      <Touchable role="checkbox" aria-checked={isLastTime} onPress={toggle} style={styles.notAgain}>
        <SText cls="size14 secondary">{trans('friends.modalAccept.noShowAgain')}</SText>
        <InputCheckBox aria-hidden checked={isLastTime} />
      </Touchable>
    </Modal>
  );
  return { accept, dialog };
}

const styles = StyleSheet.create({
  answers: { gap: 12 },
  notAgain: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, marginTop: 12 },
});
