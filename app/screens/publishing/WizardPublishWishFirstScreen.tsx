import { useDispatch } from 'react-redux';
import { Tip } from '../../components/basics/Tip';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import wizard from '../../state/wizard';
import { useTrackedBack } from './useTrackedBack';

/** Encourages a new member to ask for something. */
export default function WizardPublishWishFirstScreen() {
  const dispatch = useDispatch();
  useTrackedBack('publishWishFirst');
  return (
    <Tip
      image="tutorials.wish"
      {...titled('wizard.publishWishFirst')}
      button={trans('wizard.publishWishFirst.btn')}
      onPress={() => dispatch(wizard.finish({ routeName: 'PublishWishIndex' }))}
    />
  );
}
