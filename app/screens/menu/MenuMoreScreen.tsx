/*
 * Shows the help menu for the user who is signed in when it opens.
 */
import { useSelector } from '../../state/hooks';
import { Menu } from './Menu';
import { moreMenu } from './menuSections';

export default function MenuMoreScreen() {
  const me = useSelector(({ auth }) => auth.user);
  return <Menu make={() => moreMenu(me)} />;
}
