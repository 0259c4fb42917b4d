import type { Id } from '../../core/records';
import type { ScreenProps } from '../../navigation/screen';
import { FriendsList } from './FriendsList';
import { NoFriends } from './NoFriends';
import { useFriends } from './useFriends';

/** The friends that the member shares with another one. */
export default function FriendsCommonScreen({ params }: ScreenProps<'FriendsCommon'>) {
  return params.user ? <Common key={params.user.id} userId={params.user.id} /> : <NoFriends />;
}

const Common = ({ userId }: { userId: Id }) => (
  <FriendsList list={useFriends('friendsCommon', userId)} nothing={<NoFriends />} />
);
