/*
 * Takes a card payment, either with a saved card or with one typed into CardField. The publishable
 * key and the saved cards come from the payments state, which the load on start fills; without a
 * key neither the cards nor the field are shown. Picking a saved card and completing a typed one
 * compete, and the id that results, or null for the typed card, goes to pay. Once pay reports
 * success, a modal confirms it and leads back.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { Footer } from '../../components/basics/Footer';
import { Icon } from '../../components/basics/Icon';
import { Loading } from '../../components/basics/Loading';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useCleanUp } from '../../components/basics/useCleanUp';
import { useCommand } from '../../components/basics/useCommand';
import { useLoad } from '../../components/basics/useLoad';
import { useStart } from '../../components/basics/useStart';
import { Modal } from '../../components/dialogs/Modal';
import { InputCheckBox } from '../../components/forms/InputCheckBox';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { formatPrice } from '../../core/format';
import type { PaymentMethod } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { CardField } from '../../platform/payments';
import { useSelector } from '../../state/hooks';
import payments from '../../state/payments';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { useCardPayment } from './useCardPayment';

/** Pays for a priced gift or wish by card: a saved one, or one that is typed here. */
export default function PaymentScreen({ params }: ScreenProps<'Payment'>) {
  const { back } = useNavigation();
  const { isFetching, publishableKey, paymentMethods } = useSelector((state) => state.payments);
  const { load, hasFailed } = useLoad(() => payments.fetchPublishableKey());
  useStart(load);
  useCleanUp(payments.clean);
  // Used for removing a saved card; paying has its own command and busy flag below.
  const [send] = useCommand({ tells: true });

  const [picked, pick] = useState<string | null>(null);
  // One that was removed can't be charged.
  const chosen = paymentMethods.some(({ id }) => id === picked) ? picked : null;
  const [isComplete, setComplete] = useState(false);
  /** Who types another card after choosing one means to pay with that. */
  function complete(isNow: boolean) {
    // Just the step from incomplete to complete drops the picked card. Say 'a' is picked and a
    // typed card becomes complete: picked turns null. If the member then picks 'a' again, another
    // call with true finds isComplete set and leaves 'a' alone.
    if (isNow && !isComplete) pick(null);
    setComplete(isNow);
  }
  // Starts ticked. It is passed to pay along with the card, even when that is a saved one.
  const [keepsCard, setKeepsCard] = useState(true);
  // Holds what pay returned, so the success modal stays hidden after a payment that didn't go
  // through, and the member can try again.
  const [isPaid, setPaid] = useState(false);
  // The button is disabled without a chosen or a complete card, so a null passed to pay goes with
  // a completed field.
  const [pay, isPaying] = useCardPayment(params);

  // LoadFailed appears just while there is no key. If a later load fails but a key is already in
  // the state, the form stays usable.
  return (
    <Box types="grow" style={styles.page}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Amount amount={params.amount} />
        {hasFailed && !publishableKey && <LoadFailed onRetry={load} />}
        {publishableKey && (
          <>
            <Heading>{trans('payments.methods.title')}</Heading>
            {!paymentMethods.length && (
              <SText cls="secondary">{trans('payments.methods.empty')}</SText>
            )}
            <View role="radiogroup" style={styles.cards}>
              {paymentMethods.map((card) => (
                <SavedCard
                  key={card.id}
                  card={card}
                  isChosen={card.id === chosen}
                  onPress={() => pick(card.id === chosen ? null : card.id)}
                  onRemove={() => send(payments.detachPaymentMethod(card.id))}
                />
              ))}
            </View>
            <Heading>{trans('payments.newCard.title')}</Heading>
            <Card>
              <CardField
                publishableKey={publishableKey}
                onComplete={complete}
                style={styles.field}
              />
            </Card>
            <Touchable
              role="checkbox"
              aria-checked={keepsCard}
              onPress={() => setKeepsCard(!keepsCard)}
              style={styles.keep}
            >
              <InputCheckBox aria-hidden checked={keepsCard} size={20} style={styles.box} />
              <SText cls="grow">{trans('payments.methods.save')}</SText>
            </Touchable>
          </>
        )}
      </ScrollView>
      <Footer>
        <RoundButton
          types="stretch semibold pb0"
          text="Pagar"
          busy={isPaying}
          disabled={!isComplete && !chosen}
          onPress={async () => setPaid(await pay(chosen, keepsCard))}
        />
      </Footer>
      <Loading active={isFetching || isPaying} />
      <Modal
        visible={isPaid}
        title={trans('payments.success.title')}
        text={trans('payments.success.message')}
      >
        <RoundButton types="semibold pb0" text="Continuar" onPress={back} />
      </Modal>
    </Box>
  );
}

/** Says what is to be paid, with the price in bold. */
function Amount({ amount }: { amount: number }) {
  // Kept whole, since it serves both as the bold text and as the mark to split at.
  const price = formatPrice(amount);
  // The price goes in without its last character, and the translated text has to supply that
  // character right after it. If the price were "5,00€", "5,00" is filled in, and a text such as
  // "Pay {amount}€ now" splits at "5,00€" into "Pay " and " now". Should the text lack the sign
  // there, the split finds nothing: before holds the whole sentence, and the price follows it a
  // second time.
  const [before, after] = trans('payments.confirmation', { amount: price.slice(0, -1) }).split(
    price,
  );
  return (
    <SText cls="size18" style={styles.amount}>
      {before}
      <SText cls="size18 bold">{price}</SText>
      {after}
    </SText>
  );
}

const Heading = ({ children }: { children: string }) => (
  <SText role="heading" cls="semibold" style={styles.heading}>
    {children}
  </SText>
);

/**
 * The row keeps no state. Whether it is chosen comes from the screen, whose onPress also clears
 * the choice when the chosen card is pressed again.
 */
interface SavedCardProps {
  card: PaymentMethod;
  isChosen: boolean;
  onPress: () => void;
  onRemove: () => void;
}
/**
 * Choosing and removing are two touchables side by side, not one inside the other, so a press on
 * the bin doesn't also pick the card.
 */
const SavedCard = ({ card, isChosen, onPress, onRemove }: SavedCardProps) => (
  <Card style={[styles.card, isChosen && styles.chosen]}>
    <Touchable role="radio" aria-checked={isChosen} onPress={onPress} style={styles.choice}>
      <Icon name="credit-card" size={26} color={isChosen ? Colors.red : Colors.darkgray} />
      <View style={styles.texts}>
        <SText cls="semibold">{`${card.brand} / termina en ${card.last4}`}</SText>
        <SText cls="size14 secondary">{`caduca el ${card.expMonth}/${card.expYear}`}</SText>
      </View>
    </Touchable>
    <Touchable aria-label={`Borrar ${card.last4}`} onPress={onRemove} style={styles.remove}>
      <Icon name="delete" size={20} color={Colors.red} />
    </Touchable>
  </Card>
);

const { baseSpacing } = Metrics.grid;
/**
 * A card has its border of 1 even when not chosen, in white. Choosing it changes just the colour,
 * because chosen comes later in the style array, and so the row doesn't shift.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  content: { padding: baseSpacing, paddingTop: 20 },
  amount: { lineHeight: Metrics.scale.horizontal(25) },
  heading: { marginTop: 28, marginBottom: 12 },
  cards: { gap: 12 },
  card: { flexDirection: 'row', borderWidth: 1, borderColor: Colors.white },
  chosen: { borderColor: Colors.red },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 68,
    paddingLeft: baseSpacing,
  },
  texts: { flex: 1 },
  remove: { width: 52, alignItems: 'center', justifyContent: 'center' },
  field: { height: 54 },
  keep: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, marginTop: 6 },
  box: { backgroundColor: 'transparent' },
});
