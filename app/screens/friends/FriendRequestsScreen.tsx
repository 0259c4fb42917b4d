import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { useCleanUp } from '../../components/basics/useCleanUp';
import { useCommand } from '../../components/basics/useCommand';
import { NoResults } from '../../components/lists/NoResults';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import { useAcceptRequest } from '../../components/members/useAcceptRequest';
import type { UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import friendsRequests from '../../state/friendsRequests';
import myProfile from '../../state/myProfile';
import { FriendsList } from './FriendsList';

const isWaiting = ({ friendshipStatus }: UserSummary) => friendshipStatus === 'received';

/** Who asks for the member's friendship, and the answers. */
export default function FriendRequestsScreen() {
  const dispatch = useDispatch();
  const [send] = useCommand({ tells: true });
  const { accept, dialog } = useAcceptRequest();
  const list = usePagedList({
    ...useRows((state) => state.friendsRequests),
    get: () => friendsRequests.get(),
  });
  const start = useEffectEvent(list.load);
  useEffect(() => {
    start();
    return () => void dispatch(myProfile.get());
  }, [dispatch]);
  useCleanUp(friendsRequests.clean);

  const count = list.rows.filter(isWaiting).length;
  return (
    <>
      <FriendsList
        list={list}
        header={
          count ? (
            <SText cls="center">{trans('friends.numFriendRequests', { count })}</SText>
          ) : undefined
        }
        nothing={<NoResults text={trans('friends.numFriendRequests', { count: 0 })} />}
        requestOf={(member) =>
          isWaiting(member)
            ? {
                onAcceptRequest: () => accept(member),
                onRejectRequest: (id) => send(friendsRequests.rejectRequest(id)),
                onBlockRequest: (id) => send(friendsRequests.blockRequest(id)),
              }
            : undefined
        }
      />
      {dialog}
    </>
  );
}
