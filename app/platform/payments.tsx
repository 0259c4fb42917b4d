import {
  confirmPayment,
  createPaymentMethod,
  CardField as Field,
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
      style={style}
    />
  </StripeProvider>
);

/** On the way it may open the page of a bank. */
const pay = errand(confirmPayment);

export const payments = {
  /** Pays with a saved card, or else with the one in the field; `error` tells why it failed. */
  async confirm(
    paymentToken: string,
    savedCardId: string | null,
  ): Promise<{ isPaid: boolean; error?: string }> {
    const card = { paymentMethodType: 'Card' } as const;
    const saved = savedCardId && { ...card, paymentMethodData: { paymentMethodId: savedCardId } };
    const { error, paymentIntent } = await pay(paymentToken, saved || card);
    if (!error) return { isPaid: paymentIntent.status === 'Succeeded' };
    const { stripeErrorCode, declineCode, localizedMessage, message } = error;
    const texts = [stripeErrorCode, declineCode, localizedMessage, message];
    return { isPaid: false, error: texts.filter(Boolean).join(' ') };
  },
  /** The id under which the card in the field can be saved, if there is one. */
  async cardId(): Promise<string | undefined> {
    const { paymentMethod } = await createPaymentMethod({ paymentMethodType: 'Card' });
    return paymentMethod?.id;
  },
};
