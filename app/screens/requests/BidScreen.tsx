import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { LinkButton } from '../../components/basics/LinkButton';
import { MessagePage } from '../../components/basics/MessagePage';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { Modal } from '../../components/dialogs/Modal';
import { TextArea } from '../../components/forms/TextArea';
import { useTyped } from '../../components/forms/useTyped';
import { ItemInfo } from '../../components/items/ItemInfo';
import { analytics } from '../../core/analytics/analytics';
import global from '../../core/global';
import type { Id, Product } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { errorModals } from '../../state/dialogs/errors';
import { infoModals } from '../../state/dialogs/infos';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import products from '../../state/products';
import wishes from '../../state/wishes';
import { Metrics } from '../../theme/metrics';

type Params = ScreenProps<'Bid'>['params'];

/** Asks for a gift, or takes one that was offered for a wish, on a single page. */
export default function BidScreen({ params }: ScreenProps<'Bid'>) {
  const { product } = params;
  const { navigate } = useNavigation();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const [chatId, setChatId] = useState<Id>();
  const hasKeys = (me?.availableBalance ?? 0) > 0;
  useEffect(() => {
    if (!hasKeys) analytics.trackEvent(analytics.events.product.nopoints);
  }, [hasKeys]);

  if (chatId === undefined && !hasKeys && product.requiredPoints > 0) {
    const hasGiven = (me?.activity.giving ?? 0) > 0;
    return (
      <MessagePage
        image="onboarding.two"
        title={trans('bid.notAllowed.noPointsAvailable')}
        text={trans(hasGiven ? 'bid.notAllowed.youNeedPoints' : 'bid.notAllowed.shareToBid')}
        button={trans('bid.notAllowed.howToGet')}
        onPress={() => navigate('GetPoints')}
      />
    );
  }
  return (
    <>
      <Form product={product} onRequested={setChatId} />
      {chatId !== undefined && <Success {...params} chatId={chatId} />}
    </>
  );
}

function Form({ product, onRequested }: { product: Product; onRequested: (chatId: Id) => void }) {
  const { id, user, requiredPoints } = product;
  const dispatch = useDispatch();
  const balance = useSelector(({ myProfile }) => myProfile.profile?.availableBalance ?? 0);
  const [message, setMessage] = useTyped('request', id);
  const [send, isSending] = useCommand({ tells: true });
  const question = trans('bid.description', { name: user.name });
  async function request() {
    Keyboard.dismiss();
    if (requiredPoints > balance) return dispatch(global.modalRequest(infoModals.BID_LIMIT_POINTS));
    if (!message) return dispatch(global.error(errorModals.BID_MESSAGE_REQUIRED));
    const chatId = await send(products.request(id, message, requiredPoints));
    if (chatId !== false) onRequested(chatId);
  }
  return (
    <Box types="grow white">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <ItemInfo product={product} user={user} />
        <SText role="heading" cls="size22 semibold center mt20 mb10">
          {trans(requiredPoints ? 'bid.makeYourRequest' : 'bid.youAreLucky')}
        </SText>
        <Price gift={product} />
        <TextArea
          placeholder={question}
          maxLength={320}
          value={message}
          onChangeText={setMessage}
        />
      </ScrollView>
      <Footer>
        <RoundButton
          types="stretch semibold pb0"
          text={trans('bid.sendBid')}
          busy={isSending}
          onPress={request}
        />
      </Footer>
    </Box>
  );
}

/** What the gift costs, or why it costs nothing. */
function Price({ gift: { name, urgent, user, requiredPoints } }: { gift: Product }) {
  const [text, reason] = requiredPoints
    ? [
        trans('bid.atLeastOnePoint.productRequires', { name }),
        trans('bid.atLeastOnePoint.onePoint'),
      ]
    : urgent
      ? [trans('bid.isUrgent.name', { name }), trans('bid.isUrgent.urgent')]
      : user.isFriend
        ? [
            trans('bid.isYourFriend.name', { name }) + trans('bid.isYourFriend.ofYour'),
            trans('bid.isYourFriend.yourFriend', { name: user.name }),
          ]
        : [name];
  return (
    <SText cls="center">
      {text}
      {reason && <SText cls="bold">{reason}</SText>}
      {!requiredPoints && trans('bid.noPointsRequired')}
    </SText>
  );
}

/** Leads to the chat of the new request. */
function Success({ product, wishId, chatId }: Params & { chatId: Id }) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const [send, isBusy] = useCommand();
  const texts = wishId ? 'bid.successModal.offer' : 'bid.successModal.bid';
  const { id: productId, name, user, requiredPoints: count } = product;
  async function openChat() {
    await promptAllowPushNotifications(dispatch);
    dispatch(navigation.requestToChat({ chatId, wishId, productId }));
  }
  const unlist = async () => wishId && (await send(wishes.unList(wishId))) && openChat();
  return (
    <Modal
      visible
      title={trans(`${texts}.title`)}
      text={trans(`${texts}.text`, { count, name, user: user.name })}
    >
      <RoundButton
        text={trans(`${texts}.okText`)}
        busy={isBusy}
        onPress={wishId ? unlist : openChat}
      />
      {wishId ? (
        <RoundButton types="outline pb0" text={trans(`${texts}.cancelText`)} onPress={openChat} />
      ) : (
        <LinkButton text={trans(`${texts}.cancelText`)} onPress={() => navigate('HomeIndex')} />
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({ form: { padding: Metrics.grid.baseSpacing } });
