import { StyleSheet, View } from 'react-native';
import { Footer } from '../../components/basics/Footer';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Register } from '../../components/dialogs/Register';
import { RequiredAddress } from '../../components/members/RequiredAddress';
import { type Role, stageOf } from '../../core/exchange';
import type { Product, ProductRequest } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import { Colors } from '../../theme/colors';
import { footerOf } from './giftRules';
import { isMine } from './itemRules';
import { useGiftRequest } from './useGiftRequest';
import { useOfferChat } from './useOfferChat';

/** What the member can do with a gift now, in one button where that will do. */
export function GiftFooter({ gift }: { gift: Product }) {
  const { navigate } = useNavigation();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const { request, register } = useGiftRequest(gift);
  const openOfferChat = useOfferChat(gift);
  const parts = footerOf(gift, me);
  if (!parts) return null;
  const { tracked, offered, interested, mayRequest } = parts;
  const mine = isMine(gift, me);
  return (
    <Footer style={styles.foot}>
      {tracked && <Tracker request={tracked} role={mine ? 'giver' : 'receiver'} />}
      {tracked && !mine && (
        <RoundButton
          types="stretch white semibold pb0"
          text={trans('product.request.chat')}
          onPress={() => navigate('Chat', { chatId: tracked.chat.id })}
        />
      )}
      {offered && (
        <RequiredAddress action={openOfferChat}>
          {(open) => (
            <RoundButton types="stretch semibold pb0" text={trans('wish.offered')} onPress={open} />
          )}
        </RequiredAddress>
      )}
      {interested && (
        <RoundButton
          types="stretch semibold pb0"
          text={trans('product.numRequests', { count: gift.requestCount })}
          onPress={() => navigate('RequestList', { product: gift })}
        />
      )}
      {mayRequest && (
        <RequiredAddress action={request}>
          {(ask) => (
            <RoundButton
              types="stretch semibold pb0"
              text={trans('product.request.button')}
              onPress={ask}
            />
          )}
        </RequiredAddress>
      )}
      <Register {...register} />
    </Footer>
  );
}

/** How far the request is. */
function Tracker({ request, role }: { request: ProductRequest; role: Role }) {
  const stage = stageOf(request.status).onGift;
  if (!stage) return null;
  return (
    <View style={styles.tracker}>
      <View style={[styles.light, { backgroundColor: Colors[stage.light] }]} />
      <SText>
        {trans('product.request.status')}
        <SText cls="semibold">{trans(stage.text[role])}</SText>
      </SText>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { gap: 10 },
  tracker: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  light: { width: 10, height: 10, borderRadius: 5 },
});
