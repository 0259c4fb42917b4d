import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { useEscape } from '../../components/basics/useEscape';
import { useUndelivered } from '../../components/forms/useTyped';
import global from '../../core/global';
import type { Ref } from '../../core/navigator/params';
import type { NamedRef, Product, Wish } from '../../core/records';
import { PRODUCT } from '../../core/statuses';
import { trans } from '../../core/texts/trans';
import { useFocus, useHeader, useNavigation } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { infoModals } from '../../state/dialogs/infos';
import { useStore } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { Colors } from '../../theme/colors';
import { idOf } from '../item/itemRules';
import { draftOf, ofCategory } from './draftRules';
import { FieldsStep } from './FieldsStep';
import { PreviewStep } from './PreviewStep';
import { TipsModal } from './TipsModal';
import { useDraft } from './useDraft';
import { VisibilityStep } from './VisibilityStep';
import { seenBy, type Visibility, visibleForAll } from './visibility';

interface Props {
  isWish: boolean;
  /** The item to change; without one a new one is published. */
  item?: Product | Wish;
  /** The wish that a new gift answers. */
  answered?: Ref & { category?: NamedRef };
  /** A group in which the item is to be shown. */
  group?: NamedRef;
  /** Saving leads back to where the form was opened from, not to the page of the gift. */
  returns?: boolean;
}

/** Asks for an item in three steps: what it is, who sees it, and whom to tell of it. */
export function PublishForm({ isWish, item, answered, group, returns = false }: Props) {
  const { dispatch, getState } = useStore();
  const [step, setStep] = useState(1);
  const old = item && draftOf(item);
  const groups = { ...(group && { visibleForGroups: [group] }) };
  const purpose = answered ? `for ${idOf(answered)}` : group ? `in ${group.id}` : null;
  const left = useUndelivered(isWish ? 'wish' : 'gift', old?.id ?? purpose);
  // A new item that nobody has touched this of is sent as the draft has it.
  const [seen, setSeen] = useState<Visibility>(
    left ? seenBy(left) : { ...visibleForAll, ...old, ...groups },
  );
  const [draft, update] = useDraft(
    () =>
      left ?? {
        purpose,
        address: getMainAddress(getState()),
        ...(answered?.category && ofCategory(answered.category.id, isWish)),
        ...old,
        ...groups,
      },
  );
  useFocus(() => void dispatch(myProfile.getMyGroups()));
  const published = (draft?.published ?? null) as Product | Wish | null;
  const [previewed, setPreviewed] = useState(published);
  // The answer may come when the member has gone back a step.
  if (!item && published !== previewed) {
    setPreviewed(published);
    setStep(3);
  }
  const tips = useFormHeader(isWish, step, item, () => setStep(1));
  if (!draft) return null;

  const form = { draft, isWish, update };
  return (
    <>
      {step === 1 && <FieldsStep {...form} onDone={() => setStep(2)} />}
      {step === 2 && (
        <VisibilityStep
          {...form}
          seen={seen}
          onChange={(change) => {
            setSeen((before) => ({ ...before, ...change }));
            update(change);
          }}
          isForWish={Boolean(answered ?? old?.visibleOnlyForOffers)}
          isLocked={!isWish && item?.status === PRODUCT.ASSIGNED}
          returns={returns}
          answered={answered}
        />
      )}
      {step === 3 && published && (
        <PreviewStep {...form} item={published} seen={seen} answered={answered} />
      )}
      <TipsModal {...tips} />
    </>
  );
}

/** Names the step, leads back to the first one, and offers help. */
function useFormHeader(isWish: boolean, step: number, item: Props['item'], goToFirst: () => void) {
  const dispatch = useDispatch();
  const { back } = useNavigation();
  const [visible, setVisible] = useState(false);
  const help = () =>
    isWish ? dispatch(global.info(infoModals.HELP_PUBLISH_WISH)) : setVisible(true);
  const product = item && ('title' in item ? item.title : item.name);
  const isPreview = step === 3;
  const isFirst = step === 1;
  useEscape(!isFirst, goToFirst);
  useHeader({
    ...(isPreview && { title: isWish ? 'Así se verá tu deseo' : 'Así se verá tu regalo' }),
    ...(!isPreview && product && { title: trans('publish.editTitle', { product }) }),
    goBack: isFirst ? back : goToFirst,
    headerRight: isPreview ? undefined : (
      <NavigationBarButton
        name="question-circle"
        label={trans('spoken.help')}
        size={25}
        color={Colors.white}
        onPress={help}
      />
    ),
  });
  return { visible, dismiss: () => setVisible(false) };
}
