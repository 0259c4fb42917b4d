import { useSelector } from 'react-redux';
import type { RootState } from '../../state/root';
import { Menu } from './Menu';
import { moreMenu } from './menuSections';

export default function MenuMoreScreen() {
  const me = useSelector(({ auth }: RootState) => auth.user);
  return <Menu make={() => moreMenu(me)} />;
}
