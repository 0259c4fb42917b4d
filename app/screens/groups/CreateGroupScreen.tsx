import { useFocus, useNavigation } from '../../navigation/screen';

/** A tab that opens the page of a new group. Behind that lie the member's groups. */
export default function CreateGroupScreen() {
  const { navigate, push } = useNavigation();
  useFocus(() => {
    navigate('MyGroups');
    push('Group');
  });
  return null;
}
