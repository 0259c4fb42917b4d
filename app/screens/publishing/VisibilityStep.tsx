/*
 * Lets the member settle who sees an item and its options, and then sends it. The button runs
 * save, which knows three cases: an item for nobody gets a notice, a new one has to be confirmed,
 * and an existing one is updated at once. Confirming runs create, which sends through the same
 * command, so one busy mark covers both ways.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import global from '../../core/global';
import type { Ref } from '../../core/navigator/params';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import publish from '../../state/publish';
import { ConfirmDialog } from './ConfirmDialog';
import { Options } from './Options';
import { StepPage } from './StepPage';
import type { DraftProps } from './useDraft';
import { VisibilityChooser, type VisibilityProps } from './VisibilityChooser';
import { isForNobody } from './visibility';

interface Props extends DraftProps, VisibilityProps {
  /** Saving leads back to where the form was opened from. */
  returns: boolean;
  /** The wish that the gift answers. */
  answered?: Ref;
}

/** The second step: who sees the item. It ends with publishing it, or with saving what has changed. */
export function VisibilityStep({ returns, answered, ...props }: Props) {
  const { draft, isWish, update, seen } = props;
  const dispatch = useDispatch();
  const [send, isSending] = useCommand({ tells: true });
  const [isConfirming, setConfirming] = useState(false);

  function save() {
    // Asked before anything else, so that neither a new item nor a change is sent while nobody
    // could see it. After that, an id of null marks a draft that is still to be published.
    if (isForNobody(seen)) {
      const button = trans('publish.visibilityRequiredModal.btn');
      dispatch(global.info({ ...titled('publish.visibilityRequiredModal'), button }));
    } else if (draft.id === null) setConfirming(true);
    else send(isWish ? publish.updateWish() : publish.updateProduct(returns, answered));
  }
  function create() {
    // The dialog closes first, so that the busy page is not hidden behind it while the item is
    // sent.
    setConfirming(false);
    send(isWish ? publish.publishWish() : publish.publishProduct());
  }
  return (
    <StepPage button={trans('publish.continue')} onPress={save} isBusy={isSending}>
      <VisibilityChooser {...props} />
      <Options draft={draft} isWish={isWish} update={update} />
      <ConfirmDialog
        visible={isConfirming}
        dismiss={() => setConfirming(false)}
        isWish={isWish}
        onConfirm={create}
      />
    </StepPage>
  );
}
