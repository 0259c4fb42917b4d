import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CardRows } from '../../components/lists/CardRows';
import { ListItemV2 } from '../../components/lists/ListItemV2';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import type { PublishDraft } from '../../state/publish';
import { Metrics } from '../../theme/metrics';
import { faultsOf, isDeed, placeIn, priceIn } from './draftRules';
import { type Field, FieldEditors } from './FieldEditors';
import { GiftPhotos, WishPhoto } from './PhotoPlaces';
import { StepPage } from './StepPage';
import type { DraftProps } from './useDraft';
import { usePhotos } from './usePhotos';

/** The first step: what the item is. */
export function FieldsStep({ onDone, ...form }: DraftProps & { onDone: () => void }) {
  const dispatch = useDispatch();
  const { draft, isWish, update } = form;
  const [field, setField] = useState<Field>();
  const { choose, isBusy } = usePhotos(draft.images);
  const Photos = isWish ? WishPhoto : GiftPhotos;

  function check() {
    const faults = faultsOf(draft, isWish);
    if (!faults.length) return onDone();
    const title = trans('publish.errorModal.title');
    const button = trans('publish.errorModal.closeBtn');
    dispatch(global.info({ title, text: faults.join('\n'), button }));
  }
  return (
    <StepPage
      button={trans('publish.continue')}
      onPress={check}
      // The member may have come back while the item is being published.
      isBusy={isBusy || draft.isSending}
    >
      <Photos photos={draft.images} onPress={choose} />
      <Fields draft={draft} isWish={isWish} onPress={setField} />
      {isWish && draft.id !== null && (
        <CardRows style={styles.card}>
          <ListItemV2
            noWrapperStyle
            checkbox
            title={trans('publish.publishedModal.wish.default.notifyMatches')}
            checked={draft.notifyMatches}
            onPressCheckbox={() => update({ notifyMatches: !draft.notifyMatches })}
          />
        </CardRows>
      )}
      <FieldEditors {...form} field={field} dismiss={() => setField(undefined)} />
    </StepPage>
  );
}

interface FieldsProps {
  draft: PublishDraft;
  isWish: boolean;
  onPress: (field: Field) => void;
}

function Fields({ draft, isWish, onPress }: FieldsProps) {
  const isProfessional = useSelector(({ auth }) => Boolean(auth.user?.professional));
  const category = useSelector(({ categories }) => categories.byId[draft.category ?? '']);
  const condition = useSelector(({ conditions }) => conditions.byId[draft.condition ?? '']);
  const row = (field: Field) => ({ noWrapperStyle: true, onPress: () => onPress(field) });
  return (
    <CardRows style={styles.card}>
      <ListItemV2
        {...row('title')}
        icon={isWish ? 'wish' : 'gift'}
        title={trans(isWish ? 'publish.menu.wish' : 'publish.menu.name')}
        text={draft.title.trim()}
      />
      <ListItemV2
        {...row('description')}
        icon="feed"
        title={trans('publish.menu.description')}
        text={draft.description}
      />
      <ListItemV2
        {...row('category')}
        icon="list"
        title={trans('publish.menu.category')}
        text={category?.name}
      />
      {!isWish && !isDeed(draft) && (
        <ListItemV2
          {...row('condition')}
          icon={condition?.key ? (`condition-${condition.key}` as 'smile') : 'smile'}
          title={trans('publish.menu.condition')}
          text={condition?.title}
        />
      )}
      {isProfessional && (
        <ListItemV2
          {...row('price')}
          icon="credit-card"
          title={trans(isWish ? 'publish.menu.priceWish' : 'publish.menu.priceGift')}
          text={priceIn(draft)}
        />
      )}
      <ListItemV2
        {...row('location')}
        icon="map-marker"
        title={trans('publish.menu.location')}
        text={placeIn(draft)}
      />
    </CardRows>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  card: { marginHorizontal: baseSpacing, marginBottom: baseSpacing },
});
