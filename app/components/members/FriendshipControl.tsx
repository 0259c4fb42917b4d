import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { IconRing } from '../basics/IconRing';
import { Touchable } from '../basics/Touchable';
import { AddFriendDialog } from './AddFriendDialog';
import { friendshipSign } from './friendship';

export type FriendshipHandlers = {
  /** Asks for the friendship; the dialog stays open if it gives false in the end. */
  onFollow?: (member: UserSummary, reason?: string) => unknown;
  /** Members are being picked: `onFollow` needs no reason. */
  isMemberAdding?: boolean;
  onDelete?: (member: UserSummary) => void;
};
type Props = FriendshipHandlers & { member: UserSummary };

/** Shows whether a member is a friend, and makes or ends the friendship. */
export function FriendshipControl({ member, onFollow, isMemberAdding, onDelete }: Props) {
  const [isAsking, setAsking] = useState(false);
  const sign = friendshipSign(member, { follow: Boolean(onFollow), remove: Boolean(onDelete) });
  if (!sign) return null;
  const actions = {
    follow: () => (isMemberAdding ? onFollow?.(member) : setAsking(true)),
    remove: () => onDelete?.(member),
  };
  return (
    <>
      <Touchable
        aria-label={`${trans(sign.label)}: ${member.name}`}
        onPress={sign.does && (() => void actions[sign.does]())}
        style={styles.target}
      >
        <IconRing name={sign.icon} width={44} size={21} />
      </Touchable>
      {isAsking && (
        <AddFriendDialog
          name={member.name}
          onSend={(reason) => onFollow?.(member, reason)}
          dismiss={() => setAsking(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  target: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
