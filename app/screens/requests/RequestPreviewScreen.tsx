import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { RoundButton } from '../../components/basics/RoundButton';
import { useCommand } from '../../components/basics/useCommand';
import { UserResume } from '../../components/members/UserResume';
import { analytics } from '../../core/analytics/analytics';
import type { Id } from '../../core/records';
import { trans } from '../../core/texts/trans';
import type { ScreenProps } from '../../navigation/screen';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import products from '../../state/products';
import { Metrics } from '../../theme/metrics';

const { giftProcess } = analytics.events;

/** Shows the member's request as the giver will see it, sends it and opens its chat. */
export default function RequestPreviewScreen({ params }: ScreenProps<'RequestPreview'>) {
  const dispatch = useDispatch();
  const { id: productId, message, points } = params.action;
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const [send, isSending] = useCommand({ tells: true });
  /** Of the request that was sent: it must not be sent again while the member is asked something. */
  const [sentTo, setSentTo] = useState<Id>();

  async function sendRequest() {
    analytics.trackEvent(giftProcess.request, { product: productId });
    const chatId = await send(products.request(productId, message, points));
    if (chatId === false) return;
    setSentTo(chatId);
    openChat(chatId);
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
    <Box types="grow white">
      <ScrollView>
        {me && <UserResume user={me} itsMe message={message} showHistory showRewards />}
      </ScrollView>
      <Footer style={styles.buttons}>
        <Box types="grow">
          <RoundButton
            types="stretch white semibold pb0"
            text={trans('product.request.preview.editProfile')}
            onPress={editProfile}
          />
        </Box>
        <Box types="grow">
          <RoundButton
            types="stretch semibold pb0"
            text={trans('product.request.preview.continue')}
            busy={isSending}
            onPress={() => (sentTo === undefined ? sendRequest() : openChat(sentTo))}
          />
        </Box>
      </Footer>
    </Box>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: Metrics.grid.baseSpacing },
});
