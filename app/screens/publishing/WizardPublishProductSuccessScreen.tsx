/*
 * Shows the karma interaction and hands it a callback that opens the page of the product named in
 * the route. Nothing is opened by rendering alone; the interaction has to call it.
 */
import { useDispatch } from 'react-redux';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import type { ScreenProps } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import navigation from '../../state/navigation';

/** Celebrates the first gift of a member. */
export default function WizardPublishProductSuccessScreen({
  params: { product },
}: ScreenProps<'WizardPublishProductSuccess'>) {
  const dispatch = useDispatch();
  const open = () => dispatch(navigation.product({ product }));
  return <InteractionContainer {...interactions.INTERACTION_KARMA(open)} />;
}
