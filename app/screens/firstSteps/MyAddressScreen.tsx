/*
 * Lets a new member pick an address on the map or decline to give one, then hands over to the
 * wizard for the next step. Saving and skipping are separate commands, and the loading sign covers
 * both.
 */
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { LinkButton } from '../../components/basics/LinkButton';
import { Loading } from '../../components/basics/Loading';
import { useCommand } from '../../components/basics/useCommand';
import { AddressPicker } from '../../components/maps/AddressPicker';
import { BlockedZone } from '../../components/maps/BlockedZone';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import auth from '../../state/auth';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import wizard from '../../state/wizard';
import { useAddressHelp } from '../editProfile/useAddressHelp';
import { useAddressSaving } from '../editProfile/useAddressSaving';

/** Asks a new member for an address, which they may keep to themselves. */
export default function MyAddressScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const address = useSelector(getMainAddress);
  const goOn = () => void dispatch(wizard.navigateToNextIfNeeded());
  const { save, isBusy, blockedZone } = useAddressSaving((status) => {
    // A disabled zone makes a detour over its own screen, which calls the wizard itself if
    // requirements are left. Any other status goes on directly.
    if (status === 'disabled') navigate('WizardUpdateAddressDisabledZone');
    else goOn();
  });
  const [send, isSkipping] = useCommand({ tells: true });
  const skip = async () => {
    // Sends a status without any place, and goes on only if that succeeds. The zone's status isn't
    // asked about on this path.
    if (await send(myProfile.updateAddress({ status: 'default' }))) goOn();
  };
  // A picked place is saved with the id of the present main address, or with undefined if there is
  // none.
  return (
    <Box types="grow">
      <AddressPicker
        initialAddress={address}
        onSelect={(place) => save({ ...place, id: address?.id })}
        onSelectNoAddress={skip}
        {...useAddressHelp(true)}
      />
      <Loading active={isBusy || isSkipping} />
      <BlockedZone {...blockedZone}>
        <LinkButton
          cls="text mt20"
          text={trans('modal.locationNotYet.logout')}
          onPress={() => dispatch(auth.logout())}
        />
      </BlockedZone>
    </Box>
  );
}
