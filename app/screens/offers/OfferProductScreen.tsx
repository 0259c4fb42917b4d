/*
 * Makes sure that the owner of the wish is known, then asks for a message and passes it on to the
 * preview. The outer component settles which of four things to show: the wish is gone, the form, a
 * failed load or a spinner. Message holds the form, and is mounted once there is a user, whose
 * name and face it needs. Wish, gift and text then travel together to OfferPreview.
 */
import { Loading } from '../../components/basics/Loading';
import { SText } from '../../components/basics/SText';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { Missing } from '../../components/dialogs/Missing';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { analytics } from '../../core/analytics/analytics';
import { faceOf, photoOf } from '../../core/pictures';
import type { UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { idOf } from '../item/itemRules';
import { wish as wishKind } from '../item/kinds';
import { useItem } from '../item/useItem';
import { useMessage } from '../requests/useMessage';

/** Asks what the member wants to say with the gift that they offer for a wish. */
export default function OfferProductScreen({ params }: ScreenProps<'OfferProduct'>) {
  const { item, isGone, hasFailed, load } = useItem(wishKind, params.wish);
  // The wish in the params may lack its user; the loaded item takes precedence as soon as there is
  // one.
  const { user } = item ?? params.wish;
  // Checked before the user, so that a wish that is gone doesn't show the form even if its owner
  // is known.
  if (isGone) return <Missing type="wish" leavesAll />;
  if (user) return <Message {...params} user={user} />;
  // A failed load matters just while the user is missing. With a user from the params the form is
  // shown regardless.
  return hasFailed ? <LoadFailed onRetry={load} /> : <Loading active opacity={1} />;
}

function Message({
  wish,
  gift,
  user,
}: ScreenProps<'OfferProduct'>['params'] & { user: UserSummary }) {
  const { navigate, back } = useNavigation();
  const { name } = user;
  const question = trans('wish.request.anythingToSay', { name });
  // The button hands preview to goOn rather than calling it, so useMessage stands between the
  // press and the preview.
  const { field, goOn } = useMessage('wish', idOf(wish) ?? '', question);
  function preview(message: string) {
    analytics.trackEvent(analytics.events.wishProcess.clickPreviewOffer);
    navigate('OfferPreview', { wish, gift, message });
  }
  return (
    <InteractionContainer
      {...interactions.INTERACTION_OFFER(faceOf(user), photoOf(gift)?.thumbnail.url)}
      onClickBacker={back}
      headerComponent={
        <SText cls="white center mt10">
          {trans('wish.request.youGonnaOffer')}
          <SText cls="bold white">{trans('wish.request.offerTo', { name })}</SText>
          {trans('wish.request.greatAction')}
        </SText>
      }
      contentComponent={field}
      buttons={[
        { type: 'red', text: trans('wish.request.preview.continue'), onPress: () => goOn(preview) },
      ]}
    />
  );
}
