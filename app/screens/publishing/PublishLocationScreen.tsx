/*
 * Lets an address be picked for the draft in the publish state. The picker starts from the address
 * stored there, and a selection is written back before the screen closes, so no route parameter
 * carries it.
 */
import { useDispatch } from 'react-redux';
import { AddressPicker } from '../../components/maps/AddressPicker';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import publish from '../../state/publish';

/** Where the item being written is, on a page of its own. */
export default function PublishLocationScreen() {
  const dispatch = useDispatch();
  const { back } = useNavigation();
  const initialAddress = useSelector((state) => state.publish.address);
  return (
    <AddressPicker
      initialAddress={initialAddress}
      onSelect={(address) => {
        dispatch(publish.update({ address }));
        back();
      }}
    />
  );
}
