import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { LinkButton } from '../../components/basics/LinkButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { Tip } from '../../components/basics/Tip';
import { Modal } from '../../components/dialogs/Modal';
import { analytics } from '../../core/analytics/analytics';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import type { ScreenProps } from '../../navigation/screen';
import navigation from '../../state/navigation';
import { similarTo } from './MatchPage';

const { trackEvent, events } = analytics;

/** Celebrates the first wish of a member, and offers the gifts like it. */
export default function WizardPublishWishSuccessScreen({
  params: { wish, matches },
}: ScreenProps<'WizardPublishWishSuccess'>) {
  const dispatch = useDispatch();
  const [isAsking, setAsking] = useState(false);
  const open = () => wish && dispatch(navigation.wish({ wish }));
  function choose(event: 'view' | 'skip') {
    trackEvent(events.wish.matches[event]);
    setAsking(false);
    if (event === 'skip') open();
    else if (wish) dispatch(similarTo(wish));
  }
  return (
    <>
      <Tip
        isSuccess
        image="tutorials.wishSuccess"
        {...titled('wizard.publishWishSuccess')}
        button={trans('wizard.publishWishSuccess.btn')}
        onPress={() => (matches && wish ? setAsking(true) : open())}
      />
      <Modal visible={isAsking} {...titled('publish.publishedModal.wish.matches')}>
        <RoundButton
          types="semibold"
          text={trans('publish.publishedModal.wish.matches.btnOk')}
          onPress={() => choose('view')}
        />
        <LinkButton
          cls="semibold accent"
          text={trans('publish.publishedModal.wish.matches.btnDismiss')}
          onPress={() => choose('skip')}
        />
      </Modal>
    </>
  );
}
