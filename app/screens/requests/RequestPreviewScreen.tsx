import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import { analytics } from '../../core/analytics/analytics';
import type { Id } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import navigation from '../../state/navigation';
import products from '../../state/products';
import { PreviewPage } from './PreviewPage';

const { giftProcess } = analytics.events;

/** Shows the member's request as the giver will see it, sends it and opens its chat. */
export default function RequestPreviewScreen({ params }: ScreenProps<'RequestPreview'>) {
  const dispatch = useDispatch();
  const { id: productId, message, points } = params.action;
  const { isFocused } = useNavigation();
  const [send, isSending] = useCommand({ tells: true });
  /** Of the request that was sent: it must not be sent again while the member is asked something. */
  const [sentTo, setSentTo] = useState<Id>();

  async function sendRequest() {
    analytics.trackEvent(giftProcess.request, { product: productId });
    const chatId = await send(products.request(productId, message, points));
    if (chatId === false) return;
    setSentTo(chatId);
    // It waits behind what the member has opened since.
    if (isFocused()) openChat(chatId);
  }
  async function openChat(chatId: Id) {
    await promptAllowPushNotifications(dispatch);
    analytics.trackEvent(giftProcess.requestedAndChat);
    Keyboard.dismiss();
    dispatch(navigation.requestToChat({ chatId, productId }));
  }
  function editProfile() {
    analytics.trackEvent(giftProcess.editProfile);
    dispatch(navigation.myProfileEdit());
  }
  return (
    <PreviewPage
      message={message}
      edit={{ text: trans('product.request.preview.editProfile'), onPress: editProfile }}
      send={{
        text: trans('product.request.preview.continue'),
        busy: isSending,
        onPress: () => (sentTo === undefined ? sendRequest() : openChat(sentTo)),
      }}
    />
  );
}
