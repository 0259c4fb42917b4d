/*
 * Joins a wish, a gift and a message from the params into a preview with two ways on: change the
 * gift, or send the offer. The gift is read again through useItem, so a change made on the edit
 * screen shows up here and goes into the next edit. While the offer is being sent, the button is
 * disabled and its text changes.
 */
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import { Missing } from '../../components/dialogs/Missing';
import { analytics } from '../../core/analytics/analytics';
import { photoOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import wishes from '../../state/wishes';
import { idOf } from '../item/itemRules';
import { gift as giftKind } from '../item/kinds';
import { useItem } from '../item/useItem';
import { PreviewPage } from '../requests/PreviewPage';

const { wishProcess } = analytics.events;

/** Shows the member's offer as the owner of the wish will see it, and sends it. */
export default function OfferPreviewScreen({ params }: ScreenProps<'OfferPreview'>) {
  const { wish, gift: given, message } = params;
  const dispatch = useDispatch();
  const { push } = useNavigation();
  const [send, isSending] = useCommand();
  // The member may come back from changing it.
  const { item, isGone } = useItem(giftKind, given);
  // Until useItem has an item, the gift from the params fills the page.
  const gift = item ?? given;
  const [wishId, giftId] = [idOf(wish) ?? '', idOf(gift) ?? ''];

  // Pushes the editor on top, so this preview stays below it with its message.
  function edit() {
    analytics.trackEvent(wishProcess.editGift);
    push('PublishProductIndex', { product: gift, fromOfferPreview: true });
  }
  // The prompt isn't awaited here, so sending the offer doesn't wait for an answer to it.
  function offer() {
    analytics.trackEvent(wishProcess.offer, { product: giftId });
    promptAllowPushNotifications(dispatch);
    // Leads to the chat, or tells why it can't.
    send(wishes.offer(wishId, giftId, message));
  }
  // Stands after the hooks, because React needs the same hooks to run on each render.
  if (isGone) return <Missing type="product" leavesAll />;
  return (
    <PreviewPage
      image={photoOf(gift)?.image.url}
      message={message}
      messagePosition="topLeft"
      edit={{ text: trans('wish.request.preview.editGift'), onPress: edit }}
      send={{
        text: trans(`wish.request.preview.${isSending ? 'sending' : 'continue'}`),
        disabled: isSending,
        onPress: offer,
      }}
    />
  );
}
