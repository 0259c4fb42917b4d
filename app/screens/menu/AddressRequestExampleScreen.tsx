/*
 * Opens the address picker at fixed coordinates, where choosing an address and declining one both
 * just lead back. The props from useAddressHelp are spread last, so they win over any of the same
 * name.
 */
import { AddressPicker } from '../../components/maps/AddressPicker';
import { useNavigation } from '../../navigation/screen';
import { useAddressHelp } from '../editProfile/useAddressHelp';

const place = { latitude: 40.319, longitude: -3.692 };

/** For developers: choosing an address, which nobody keeps. */
export default function AddressRequestExampleScreen() {
  const { back } = useNavigation();
  return (
    <AddressPicker
      initialAddress={place}
      confirmBtnText="Cambiar localización"
      onSelect={back}
      onSelectNoAddress={back}
      {...useAddressHelp(true)}
    />
  );
}
