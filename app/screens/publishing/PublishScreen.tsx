/*
 * Decides from the route what the publishing form opens with. Guests get the registration page, a
 * route without a product or with a wish to answer opens a form for a new item, and otherwise
 * Editing loads the product before the form is mounted. The name of the route tells a wish from a
 * gift.
 */
import type { ComponentProps } from 'react';
import { Loading } from '../../components/basics/Loading';
import { Missing } from '../../components/dialogs/Missing';
import { Register } from '../../components/dialogs/Register';
import { LoadFailed } from '../../components/lists/LoadFailed';
import type { Ref, RouteParams } from '../../core/navigator/params';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import { idOf } from '../item/itemRules';
import { type AnyItem, gift, type ItemKind, wish as wishKind } from '../item/kinds';
import { useItem } from '../item/useItem';
import { PublishForm } from './PublishForm';

type Params = RouteParams['PublishProductIndex'] & RouteParams['PublishWishIndex'];

/** Publishes a gift or a wish, or changes one. */
export default function PublishScreen({
  params,
}: ScreenProps<'PublishProductIndex' | 'PublishWishIndex'>) {
  const { routeName } = useNavigation();
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  if (isGuest) return <Register />;

  const {
    product,
    preSelectedGroup,
    wish,
    isPublishToWish,
    fromOfferPreview,
  }: NonNullable<Params> = params;
  // With isPublishToWish the product parameter holds the wish to be answered, so it must not be
  // taken for an item to edit.
  const answered = wish ?? (isPublishToWish ? product : undefined);
  const form = {
    isWish: routeName === 'PublishWishIndex',
    group: preSelectedGroup && { name: '', ...preSelectedGroup },
    returns: fromOfferPreview,
  };
  if (!product || answered) {
    // The key mounts a new form for another answered wish, since the form keeps its step and
    // visibility in state from the first render.
    return <PublishForm key={answered && idOf(answered)} {...form} answered={answered} />;
  }
  return <Editing key={idOf(product)} {...form} given={product} />;
}

/** The form is filled once the item that the route names is there. */
function Editing({ given, ...form }: ComponentProps<typeof PublishForm> & { given: Ref }) {
  const kind: ItemKind<AnyItem> = form.isWish ? wishKind : gift;
  const { item, isGone, hasFailed, load } = useItem(kind, given);
  // The order matters: an item that is gone counts as missing even if a record is still at hand,
  // and a record at hand keeps the form open even if loading has failed.
  if (isGone) return <Missing type={kind.type} />;
  if (item) return <PublishForm {...form} item={item} />;
  return hasFailed ? <LoadFailed onRetry={load} /> : <Loading active opacity={1} />;
}
