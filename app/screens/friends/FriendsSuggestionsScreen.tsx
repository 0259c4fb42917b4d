import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import { Register } from '../../components/dialogs/Register';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import type { FriendshipHandlers } from '../../components/members/FriendshipControl';
import { Invite } from '../../components/members/Invite';
import { type Id, sameId, type UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import friendsSuggestions, { type Behaviour } from '../../state/friendsSuggestions';
import { useSelector } from '../../state/hooks';
import { FriendsList } from './FriendsList';
import { NoFriends } from './NoFriends';
import { useSuggestions } from './useSuggestions';

type PickerProps = ScreenProps<'UserFriendsSuggestions'>['params'];
type Props = ScreenProps<'FriendsSuggestions'> | { params: PickerProps };

/** Members to befriend; or, to pick the members of a group from, the friends that there are. */
export default function FriendsSuggestionsScreen({ params }: Props) {
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  if (isGuest) return <Register />;
  return 'onAddPress' in params ? <Picker {...params} /> : <Suggestions />;
}

function Suggestions() {
  const dispatch = useDispatch();
  const [send] = useCommand({ tells: true });
  async function follow({ id, name }: UserSummary, reason?: string) {
    const isDone = await send(friendsSuggestions.follow(id, name, reason));
    if (isDone) promptAllowPushNotifications(dispatch);
    return isDone;
  }
  return <Members behaviour="addFriends" onFollow={follow} />;
}

function Picker({ initialMembers = [], onAddPress }: PickerProps) {
  const [picked, setPicked] = useState<Id[]>(() => initialMembers.map(({ id }) => id));
  async function pick(member: UserSummary) {
    const others = (ids: Id[]) => ids.filter((id) => !sameId(id, member.id));
    setPicked((ids) => [...others(ids), member.id]);
    if ((await onAddPress?.(member)) === false) setPicked(others);
  }
  return (
    <Members
      behaviour="getFriends"
      isMemberAdding
      onFollow={pick}
      shownAs={(member) => ({ ...member, isOnList: picked.some((id) => sameId(id, member.id)) })}
    />
  );
}

interface MembersProps extends FriendshipHandlers {
  behaviour: Behaviour;
  shownAs?: (member: UserSummary) => UserSummary;
}
function Members({ behaviour, shownAs, ...cards }: MembersProps) {
  const { back } = useNavigation();
  const code = useSelector(({ auth }) => auth.user?.inviteCode ?? '');
  const { list, search } = useSuggestions(behaviour);
  return (
    <FriendsList
      {...cards}
      search={search}
      list={shownAs ? { ...list, rows: list.rows.map(shownAs) } : list}
      header={
        <ListSectionHeader title={trans('friendsSuggestions.subTitle')} style={styles.title} />
      }
      nothing={
        search.isShown ? <NoFriends endSearch={search.end} /> : <Invite code={code} onEnd={back} />
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 0, paddingHorizontal: 0 },
});
