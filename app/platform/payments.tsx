import {
  confirmPayment,
  createPaymentMethod,
  CardField as Field,
  retrievePaymentIntent,
  StripeProvider,
} from '@stripe/stripe-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { errand } from './errands';

interface CardFieldProps {
  publishableKey: string;
  onComplete: (isComplete: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Takes a card's data, which never leaves it but for the payment service. */
export const CardField = ({ publishableKey, onComplete, style }: CardFieldProps) => (
  <StripeProvider publishableKey={publishableKey} urlScheme="yorbel">
    <Field
      postalCodeEnabled={false}
      placeholders={{ number: 'Número de tarjeta' }}
      onCardChange={({ complete }) => onComplete(complete)}
      // Android would write in white while the phone is set to dark.
      cardStyle={{
        backgroundColor: '#FFFFFF',
        textColor: '#000000',
        placeholderColor: '#888888',
        fontSize: 16,
      }}
      style={style}
    />
  </StripeProvider>
);

/** On the way it may open the page of a bank. */
const pay = errand(confirmPayment);

/** Whether the card has been charged; undefined as long as nobody can tell. */
type Charged = boolean | undefined;
const undecided = ['Processing', 'RequiresCapture', 'Unknown'];
const read = ({ status }: { status: string }): Charged =>
  status === 'Succeeded' || (undecided.includes(status) ? undefined : false);

export const payments = {
  /** Pays with a saved card, or else with the one in the field; `error` tells what went wrong. */
  async confirm(
    paymentToken: string,
    savedCardId: string | null,
  ): Promise<{ isCharged: Charged; error?: string }> {
    const card = { paymentMethodType: 'Card' } as const;
    const saved = savedCardId && { ...card, paymentMethodData: { paymentMethodId: savedCardId } };
    const { error, paymentIntent } = await pay(paymentToken, saved || card);
    if (!error) return { isCharged: read(paymentIntent) };
    const { stripeErrorCode, declineCode, localizedMessage, message } = error;
    const texts = [stripeErrorCode, declineCode, localizedMessage, message];
    // The answer may have got lost after the card was charged.
    return {
      isCharged: await payments.isCharged(paymentToken),
      error: texts.filter(Boolean).join(' '),
    };
  },
  /** How a payment stands that has been confirmed before. */
  async isCharged(paymentToken: string): Promise<Charged> {
    const { paymentIntent } = await retrievePaymentIntent(paymentToken);
    return paymentIntent && read(paymentIntent);
  },
  /** The id under which the card in the field can be saved, if there is one. */
  async cardId(): Promise<string | undefined> {
    const { paymentMethod } = await createPaymentMethod({ paymentMethodType: 'Card' });
    return paymentMethod?.id;
  },
};
