/*
 * Shows an encouraging page with a link to the tips and a button that finishes the wizard towards
 * the publishing form. The parameters of this route are passed on unchanged, so
 * PublishProductIndex opens with whatever this page was given.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { Tip } from '../../components/basics/Tip';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import type { ScreenProps } from '../../navigation/screen';
import wizard from '../../state/wizard';
import { TipsModal } from './TipsModal';
import { useTrackedBack } from './useTrackedBack';

/** Encourages a member who has never given anything, and hands on what the form opens with. */
export default function WizardPublishProductFirstScreen({
  params,
}: ScreenProps<'WizardPublishProductFirst'>) {
  const dispatch = useDispatch();
  // The tips open over this page and leave the wizard where it is; dismissing them leads back to
  // the same choice.
  const [visible, setVisible] = useState(false);
  useTrackedBack('publishProductFirst');
  return (
    <>
      <Tip
        image="tutorials.publish"
        {...titled('wizard.publishProductFirst')}
        link={trans('wizard.publishProductFirst.link')}
        onPressLink={() => setVisible(true)}
        button={trans('wizard.publishProductFirst.btn')}
        onPress={() => dispatch(wizard.finish({ routeName: 'PublishProductIndex', params }))}
      />
      <TipsModal visible={visible} dismiss={() => setVisible(false)} />
    </>
  );
}
