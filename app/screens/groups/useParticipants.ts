/*
 * Gathers the participants of a group with the actions that the member may take on them. The rows
 * come from the group in the store, the member's own profile and the ids picked on this visit;
 * groupRules combines them and decides on inviting. Actions go out as commands, and the rows
 * change as the store and picked do.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { IconName } from '../../assets/glyphs';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { smallFaceOf } from '../../core/pictures';
import type { GroupMember, Id, UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { type SheetOption, useActionSheet } from '../../platform/actionSheet';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import groupActions, { type OpenGroup } from '../../state/group';
import groups from '../../state/groups';
import { useSelector } from '../../state/hooks';
import { mayInvite, participantsOf } from './groupRules';

interface Action {
  icon: IconName;
  text: string;
  onPress?: () => void;
}

/**
 * Who belongs to a group, and all that can be done about it. With `canJoin` that is to join, too,
 * where nothing else on the screen offers it.
 */
export function useParticipants(group: OpenGroup, canJoin = false) {
  const dispatch = useDispatch();
  const { push } = useNavigation();
  const ask = useQuestion();
  const showSheet = useActionSheet();
  const [send] = useCommand({ tells: true });
  const me = useSelector(({ myProfile }) => myProfile.profile);
  /** Those added on this visit. */
  const [picked, setPicked] = useState<Id[]>([]);
  const participants = participantsOf(group, me, picked);
  // The cast hides that the id is null until the group is made or loaded. Both screens show the
  // participants only after that, so the actions below have a real one.
  const id = group.id as Id;

  function add(member: UserSummary) {
    // Must build on the state before it: the suggestions screen keeps the add it was opened with,
    // and that one would otherwise see an old list and lose earlier picks.
    setPicked((before) => [...before, member.id]);
    const avatar = smallFaceOf(member);
    // Sent as invited; the id in picked is what makes participantsOf show it as added.
    return send(
      groupActions.addUser(id, { id: member.id, name: member.name, avatar, status: 'invited' }),
    );
  }
  async function join() {
    const isDone = await send(group.status === 'invited' ? groups.accept(id) : groups.join(id));
    if (isDone) promptAllowPushNotifications(dispatch);
  }

  function openMenu({ id: userId, name, status }: GroupMember) {
    // Serves both for taking back someone just added and for revoking.
    const remove = () => send(groupActions.kickOutUser(id, userId));
    const option = (kind: 'revoke' | 'report', act: () => void): SheetOption => {
      const text = trans(`groups.group.memberActions.${kind}`);
      return {
        text,
        isDestructive: true,
        async onPress() {
          const question = {
            title: text,
            text: trans(`groups.group.memberActions.${kind}Confirm`, { name }),
            okText: text,
            cancelText: trans('groups.group.memberActions.cancel'),
            secondary: true,
          };
          if (await ask(question)) act();
        },
      };
    };
    const report = () => send(groupActions.reportUser(id, userId));
    // Someone added on this visit can be removed without a question. For others, both options ask
    // first.
    showSheet(
      status === 'added'
        ? [{ text: trans('groups.group.memberActions.remove'), onPress: remove }]
        : [option('revoke', remove), option('report', report)],
      trans('groups.group.memberActions.cancel'),
      name,
    );
  }

  const navTitle = trans('groups.group.addMembers.label');
  const { name, inviteCode } = group;
  // Without a name or an invite code the second action has no onPress, and Participants shows it
  // dimmed.
  const invitations: Action[] = [
    {
      icon: 'addfriend',
      text: navTitle,
      onPress: () =>
        push('UserFriendsSuggestions', {
          navTitle,
          initialMembers: participants,
          onAddPress: add,
        }),
    },
    {
      icon: 'send-small',
      text: trans('groups.group.shareInvitation.label'),
      onPress:
        name && inviteCode ? () => push('Invite', { group: { name, inviteCode } }) : undefined,
    },
  ];
  const joining: Action = {
    icon: 'addfriend',
    text: trans('groups.group.join'),
    onPress: join,
  };
  // hasPicked looks at the rows and not at picked, so somebody who was picked but had accepted
  // before doesn't count.
  return {
    participants,
    hasPicked: participants.some(({ status }) => status === 'added'),
    actions: [
      ...(mayInvite(group) ? invitations : []),
      ...(canJoin && group.status !== 'accepted' ? [joining] : []),
    ],
    openMenu: group.isMine ? openMenu : undefined,
  };
}
