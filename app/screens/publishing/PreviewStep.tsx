/*
 * Shows a published item as a page built from the draft's texts and pictures and the record's
 * category and place, and lets the member choose whom to tell. Pressing the button runs finish,
 * which dispatches the share, waits for the push prompt under the busy cover, then tracks events
 * and dispatches the actions that lead on. The chosen audience lives in the state of this step,
 * while the tick for matches is written back to the draft through update.
 */
import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { Spacer } from '../../components/basics/Spacer';
import { ItemCondition } from '../../components/items/ItemCondition';
import { ItemText } from '../../components/items/ItemText';
import { analytics } from '../../core/analytics/analytics';
import { config } from '../../core/config';
import type { Ref } from '../../core/navigator/params';
import { photosOf } from '../../core/pictures';
import type { Product, ShareTo, Wish } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import publish, { type PublishDraft } from '../../state/publish';
import { ItemGallery } from '../item/ItemGallery';
import { ItemPlace } from '../item/ItemPlace';
import { Audience, Tick } from './Audience';
import { afterGift, afterWish } from './afterwards';
import { StepPage } from './StepPage';
import type { DraftProps } from './useDraft';
import { firstAudience, type Visibility } from './visibility';

const { trackEvent, events } = analytics;

interface Props extends DraftProps {
  /** What has been published. */
  item: Product | Wish;
  seen: Visibility;
  /** The wish that the gift answers. */
  answered?: Ref;
}

/** The third step: the item as others will see it, and whom to tell of it. */
export function PreviewStep({ draft, item, update, seen, answered }: Props) {
  const dispatch = useDispatch();
  // The initializer runs on the first render alone, so a later change of seen does not overwrite
  // what the member has chosen.
  const [told, setTold] = useState(() => firstAudience(seen, answered !== undefined));
  const [isLeaving, setLeaving] = useState(false);
  /** Who has heard of it hears of it once. */
  const toldAlready = useRef<ShareTo>(undefined);
  // A wish carries a title where a gift has a name, so the key itself tells the two apart and
  // narrows the type.
  const isWish = 'title' in item;
  const { notifyMatches } = draft;

  function tell() {
    // Nothing is sent without an audience, nor when the audience is the one sent last: pressing
    // the button twice with the same choice shares once, while a different choice is sent.
    if (!told || told === toldAlready.current) return;
    // Noted in a ref before the dispatch, so that a second press sees it at once, without waiting
    // for a render.
    toldAlready.current = told;
    const { id } = item;
    dispatch(isWish ? publish.shareWish(id, told, notifyMatches) : publish.shareProduct(id, told));
  }
  async function finish() {
    // Comes before the prompt, so that sharing does not wait for the member to answer it.
    tell();
    setLeaving(true);
    await promptAllowPushNotifications(dispatch);
    setLeaving(false);
    if (answered) trackEvent(events.wishProcess.offerNewGift);
    if (isWish && item.matches) trackEvent(events.wish.matches.view);
    // For a gift, having no audience counts as not told. The steps are dispatched in the order of
    // the list.
    const steps = isWish ? afterWish(item) : afterGift(item, told !== undefined, answered);
    steps.forEach(dispatch);
  }
  return (
    <StepPage
      isWhite
      button="Todo correcto. Compartir"
      onPress={finish}
      isBusy={isLeaving}
      choices={
        <>
          <Audience seen={seen} told={told} onChange={setTold} />
          {isWish && (
            <Tick
              text={trans('publish.publishedModal.wish.default.notifyMatches')}
              checked={notifyMatches}
              onPress={() => update({ notifyMatches: !notifyMatches })}
            />
          )}
        </>
      }
    >
      <Preview draft={draft} item={item} />
    </StepPage>
  );
}

/** The page that others will see. */
const Preview = ({ draft, item }: { draft: PublishDraft; item: Product | Wish }) => (
  <>
    <ItemGallery
      item={item}
      photos={photosOf(draft.images.length ? { photos: draft.images } : item)}
    />
    <Spacer heightSpacing={1} />
    <ItemText
      isWish={'title' in item}
      name={draft.title}
      category={item.category}
      description={draft.description}
    >
      {'title' in item ? null : <ItemCondition gift={item} />}
    </ItemText>
    <ItemPlace mine item={item} hideMap={config.isDev} />
  </>
);
