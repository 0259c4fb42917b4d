import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useQuestion } from '../../components/basics/useQuestion';
import { AddFriendDialog } from '../../components/members/AddFriendDialog';
import { useAcceptRequest } from '../../components/members/useAcceptRequest';
import type { UserProfile } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { type SheetOption, useActionSheet } from '../../platform/actionSheet';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import { modalCatalogue } from '../../state/dialogs/questions';
import friends from '../../state/friends';
import friendsRequests from '../../state/friendsRequests';
import profile from '../../state/profile';
import { menuOf } from './profileRules';

interface Around {
  /** The friends list that the profile was opened from. */
  friendsList?: string;
  onUnblock: () => void;
}

/** All that the signed-in member can do about another one, on the profile and in its menu. */
export function useFriendship(
  member: UserProfile,
  send: (command: UnknownAction) => Promise<boolean>,
  { friendsList, onUnblock }: Around,
) {
  const dispatch = useDispatch();
  const ask = useQuestion();
  const showSheet = useActionSheet();
  const { push } = useNavigation();
  const { accept, dialog: reminder } = useAcceptRequest();
  const [isAsking, setAsking] = useState(false);
  const { id, name, friendshipStatus } = member;

  async function follow(reason?: string) {
    const isDone = await send(profile.follow(id, reason));
    if (isDone) promptAllowPushNotifications(dispatch);
    return isDone;
  }
  async function unfollow() {
    if (!(await ask(modalCatalogue.UNFOLLOW(name)))) return;
    if (!(await send(friends.unfollow(friendsList ?? '', id)))) return;
    // Shown at once, and also where the profile can't be loaded again.
    dispatch(profile.update({ id, friendshipStatus: null }));
    dispatch(profile.refresh(id));
  }
  async function block() {
    const question = {
      ...titled('profile.actions.blockModal', { name }),
      okText: trans('profile.actions.blockModal.btn'),
      hideCancel: true,
    };
    if (await ask(question)) send(profile.block(id));
  }

  const options: Record<ReturnType<typeof menuOf>[number], SheetOption> = {
    add: { text: trans('profile.actions.addFriend'), onPress: () => setAsking(true) },
    remove: {
      text: trans('profile.actions.deleteFriend'),
      onPress: unfollow,
      isDestructive: true,
    },
    block: { text: trans('profile.actions.blockBtn'), onPress: block, isDestructive: true },
    unblock: {
      text: trans('profile.actions.unblockBtn'),
      async onPress() {
        if (await send(profile.unblock(id))) onUnblock();
      },
    },
    report: {
      text: trans('profile.actions.reportBtn'),
      onPress: () => push('ReportProblem', { profile: member }),
      isDestructive: true,
    },
    giveKeys: {
      text: trans('profile.givePoints'),
      onPress: () => push('GivePoints', { profile: member }),
    },
  };
  return {
    openMenu: () =>
      showSheet(
        menuOf(friendshipStatus).map((name) => options[name]),
        trans('profile.actions.cancelButton'),
        trans('profile.actions.title'),
      ),
    /** What the head of the profile offers. */
    handlers: {
      onFollow: follow,
      onUnfollow: unfollow,
      onAcceptRequest: () => accept(member),
      onRejectRequest: () => send(friendsRequests.rejectRequest(id)),
      async onBlockRequest() {
        if (await send(friendsRequests.blockRequest(id))) send(profile.get(id));
      },
    },
    dialogs: (
      <>
        {reminder}
        {isAsking && (
          <AddFriendDialog name={name} onSend={follow} dismiss={() => setAsking(false)} />
        )}
      </>
    ),
  };
}
