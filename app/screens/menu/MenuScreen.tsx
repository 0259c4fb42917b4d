/*
 * Shows the main menu, handing Menu its maker, not a finished list.
 */
import { Menu } from './Menu';
import { mainMenu } from './menuSections';

export default function MenuScreen() {
  return <Menu make={mainMenu} />;
}
