import { useEffectEvent, useState } from 'react';
import { sameId } from '../../core/records';
import { useFocus } from '../../navigation/screen';
import { useSelector, useStore } from '../../state/hooks';
import publish, { type PublishDraft } from '../../state/publish';

/** What the steps of a form are drawn with. */
export interface DraftProps {
  draft: PublishDraft;
  isWish: boolean;
  /** Every change goes into the draft at once: there is nothing to save or to lose. */
  update: (fields: Partial<PublishDraft>) => void;
}

/**
 * The draft of one form, which begins with the fields given. The store has room for one draft while
 * several forms may lie on each other, so each puts its own back when it is returned to.
 */
export function useDraft(first: () => Partial<PublishDraft>) {
  const { dispatch, getState } = useStore();
  const held = useSelector((state) => state.publish);
  const [own, setOwn] = useState<PublishDraft>();
  if (own && own !== held && own.draftId === held.draftId) setOwn(held);

  const hold = useEffectEvent(() => {
    const { publish: last } = getState();
    if (own && own.draftId === last.draftId) return;
    // The form that lay over this one may have saved the same item.
    const isSaved = own && own.id !== null && sameId(last.published?.id, own.id);
    const begun = own ?? first();
    // One that was left while it was sent goes on: its answer may still come.
    if (own || begun.draftId !== last.draftId) dispatch(publish.start(isSaved ? last : begun));
    setOwn(getState().publish);
  });
  useFocus(() => hold());
  const update = (fields: Partial<PublishDraft>) => void dispatch(publish.update(fields));
  return [own, update] as const;
}
