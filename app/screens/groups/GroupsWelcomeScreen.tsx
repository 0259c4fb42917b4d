import { useWelcomed } from '../friends/useFirstVisit';
import { AboutGroups } from './AboutGroups';

/** Greets who opens the groups for the first time. */
export default function GroupsWelcomeScreen() {
  useWelcomed('firstMyGroups');
  return <AboutGroups leadsTo="GroupFinder" />;
}
