import type { RouteName } from '../core/navigator/tree';
import { useFocus, useNavigation } from '../navigation/screen';
import { useStore } from '../state/hooks';

/** A tab that opens the invitation page, from which the way back leads past it. No route shows it yet. */
export function InviteFriendScreen() {
  const { navigate } = useNavigation();
  const { getState } = useStore();
  useFocus(() => {
    const { prev } = getState().routeName;
    navigate('Invite', { previousRoute: prev?.routeName as RouteName | undefined });
  });
  return null;
}
