/*
 * Lets the member write a message for the offer drafted in the store, then sends it. Wish and gift
 * must already be in that draft, put there by the step before. The main button demands a message,
 * while the link below sends the draft without that demand.
 */
import { useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { LinkButton } from '../components/basics/LinkButton';
import { RoundButton } from '../components/basics/RoundButton';
import { SText } from '../components/basics/SText';
import { useCommand } from '../components/basics/useCommand';
import { BoxAvoidKeyboard } from '../components/forms/BoxAvoidKeyboard';
import { TextArea } from '../components/forms/TextArea';
import { trans } from '../core/texts/trans';
import { useNavigation } from '../navigation/screen';
import { promptAllowPushNotifications } from '../state/dialogs/prompts';
import { useSelector } from '../state/hooks';
import wishes from '../state/wishes';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';

const longest = 250;

/** The second of two steps to an offer, as it was once made: a message, which may be left out. */
export function OfferMessageScreen() {
  const dispatch = useDispatch();
  const { back } = useNavigation();
  const [send, isSending] = useCommand();
  const { wishId, productId, message } = useSelector((state) => state.wishes.offer);
  // Compared with null, so an id of 0 would still count as chosen.
  const isReady = wishId !== null && productId !== null;
  // Goes back when wish or gift is missing, on arrival and also if the draft loses one of them
  // while the screen is open.
  useEffect(() => {
    if (!isReady) back();
  }, [isReady, back]);

  // Sends the message just as the store holds it, be it empty or not. The test of isReady also
  // narrows both ids to values that are not null.
  const offer = () => void (isReady && send(wishes.offer(wishId, productId, message)));
  function goOn() {
    Keyboard.dismiss();
    // Trimming serves the test alone: '   ' stops here, but ' hello ' is sent with its spaces. The
    // keyboard has closed by then in either case.
    if (!message.trim()) return;
    // The result is not waited for, so the offer goes out whatever the member answers.
    promptAllowPushNotifications(dispatch);
    offer();
  }
  return (
    <BoxAvoidKeyboard withAutoDismiss style={styles.page}>
      <SText role="heading" cls="size20 semibold center">
        {trans('offer.message.title')}
      </SText>
      <TextArea
        placeholder={trans('offer.message.placeholder', { count: longest })}
        maxLength={longest}
        value={message}
        onChangeText={(text) => dispatch(wishes.setOffer({ message: text }))}
      />
      <RoundButton
        types="stretch semibold"
        text={trans('offer.message.okBtn')}
        busy={isSending}
        onPress={goOn}
      />
      <LinkButton
        cls="center"
        text={trans('offer.message.cancelBtn')}
        disabled={isSending}
        onPress={offer}
      />
    </BoxAvoidKeyboard>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    padding: Metrics.grid.baseSpacing,
    backgroundColor: Colors.white,
  },
});
