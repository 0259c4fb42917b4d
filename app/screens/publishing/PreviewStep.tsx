import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { ModalImageViewer } from '../../components/dialogs/ModalImageViewer';
import { MapProduct } from '../../components/maps/MapProduct';
import { analytics } from '../../core/analytics/analytics';
import type { Ref } from '../../core/navigator/params';
import { photosOf } from '../../core/pictures';
import type { Product, ShareTo, Wish } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import { useSelector } from '../../state/hooks';
import publish, { type PublishDraft } from '../../state/publish';
import { Metrics } from '../../theme/metrics';
import { ItemPhotos } from '../item/ItemPhotos';
import { ItemText } from '../item/ItemText';
import { Audience, Tick } from './Audience';
import { afterGift, afterWish } from './afterwards';
import { StepPage } from './StepPage';
import type { DraftProps } from './useDraft';
import { firstAudience, type Visibility } from './visibility';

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
  const [told, setTold] = useState(() => firstAudience(seen, answered !== undefined));
  const [isLeaving, setLeaving] = useState(false);
  /** Who has heard of it hears of it once. */
  const toldAlready = useRef<ShareTo>(undefined);
  const isWish = 'title' in item;
  const { notifyMatches } = draft;

  function tell() {
    if (!told || told === toldAlready.current) return;
    toldAlready.current = told;
    const { id } = item;
    dispatch(isWish ? publish.shareWish(id, told, notifyMatches) : publish.shareProduct(id, told));
  }
  async function finish() {
    tell();
    setLeaving(true);
    await promptAllowPushNotifications(dispatch);
    setLeaving(false);
    if (answered) analytics.trackEvent(analytics.events.wishProcess.offerNewGift);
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

function Preview({ draft, item }: { draft: PublishDraft; item: Product | Wish }) {
  const [opened, setOpened] = useState<number>();
  const isWish = 'title' in item;
  const photos = photosOf(draft.images.length ? { photos: draft.images } : item);
  return (
    <>
      <ItemPhotos photos={photos} item={item} onPress={setOpened} />
      <ModalImageViewer
        images={photos.map(({ image }) => image)}
        visible={opened !== undefined}
        first={opened}
        hideCounter={photos.length < 2}
        dismiss={() => setOpened(undefined)}
      />
      <View style={styles.text}>
        <ItemText
          isWish={isWish}
          name={draft.title}
          category={item.category}
          description={draft.description}
        >
          {!isWish && <Condition of={item} />}
        </ItemText>
      </View>
      <View style={styles.map}>
        <MapProduct coords={item.location} width={mapWidth} />
      </View>
    </>
  );
}

function Condition({ of: { condition } }: { of: Product }) {
  const title = useSelector(({ conditions }) => conditions.byId[condition]?.title);
  return (
    <SText cls="size14 secondary mt5">
      {trans('product.conditionLabel') + (title ?? trans('publish.condition.default'))}
    </SText>
  );
}

const { baseSpacing } = Metrics.grid;
const mapWidth = Metrics.screenWidth - 2 * baseSpacing;
const styles = StyleSheet.create({
  text: { paddingTop: baseSpacing },
  map: {
    marginHorizontal: baseSpacing,
    marginBottom: baseSpacing,
    borderRadius: 10,
    overflow: 'hidden',
  },
});
