/*
 * Shows the developer menu; Menu calls the maker once, on mounting.
 */
import { Menu } from './Menu';
import { developerMenu } from './menuSections';

export default function MenuDevScreen() {
  return <Menu make={developerMenu} />;
}
