import { AboutFriends } from './NoFriends';
import { useWelcomed } from './useFirstVisit';

/** Greets who opens a list of friends for the first time. */
export default function FriendsWelcomeScreen() {
  useWelcomed('firstMyFriends');
  return <AboutFriends />;
}
