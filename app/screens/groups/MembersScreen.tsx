/*
 * Decides what the members' tab shows, from the route's parameters and the group open in discover,
 * and lists the members once useGroup has loaded them.
 */
import { Loading } from '../../components/basics/Loading';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { NoResults } from '../../components/lists/NoResults';
import { sameId } from '../../core/records';
import { type ScreenProps, useTabScroll } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import FriendsScreen from '../friends/FriendsScreen';
import { Participants } from './Participants';
import { useGroup } from './useGroup';
import { useParticipants } from './useParticipants';

/** The members of a group, beside its gifts and wishes. */
export default function MembersScreen({ params }: ScreenProps<'Members'>) {
  const open = useSelector(({ discover }) => discover.group);
  // The route's own id comes first; the group open in discover stands in when there is none.
  const groupId = params.groupId ?? open.groupId;
  // The same tabs also stand over what the member's friends give.
  if (!groupId && open.myFriends) return <FriendsScreen params={{ areMine: true }} />;
  // isGone tells of the open group alone. If 9 is gone and the route names 7, then 7 is still
  // loaded.
  if (open.isGone && sameId(groupId, open.groupId)) return <NoResults hideImage transparent />;
  // The key is needed because useGroup takes its id into state once and wouldn't follow a new one.
  return groupId ? <Members key={groupId} groupId={groupId} /> : null;
}

function Members({ groupId }: { groupId: number | string }) {
  const scroll = useTabScroll();
  const { group, load, hasFailed, isGone, isLoading } = useGroup({ groupId });
  const list = useParticipants(group);
  if (isGone) return <NoResults hideImage transparent />;
  if (hasFailed) return <LoadFailed onRetry={load} />;
  if (isLoading) return <Loading active opacity={0} />;
  return (
    <Participants
      group={group}
      list={list}
      onScroll={({ nativeEvent }) => scroll(nativeEvent.contentOffset.y)}
    />
  );
}
