import { Register } from '../../components/dialogs/Register';
import { Invite } from '../../components/members/Invite';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';

/** Invites to the service, or to a group. A guest has no code to invite with. */
export default function InviteScreen({
  params: { group },
}: ScreenProps<'Invite' | 'InviteSignup'>) {
  const { back } = useNavigation();
  const me = useSelector(({ auth }) => auth.user);
  if (me?.anonymous) return <Register />;
  return <Invite code={(group ?? me)?.inviteCode ?? ''} group={group} onEnd={back} />;
}
