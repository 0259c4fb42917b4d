import {
  confirmPayment,
  createPaymentMethod,
  CardField as Field,
  StripeProvider,
} from '@stripe/stripe-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { isCharged } from './cardService';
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

export const payments = {
  /**
   * Pays with a saved card, or else with the one in the field. Tells whether it has been charged, as
   * far as anybody can tell, and with `error` what went wrong.
   */
  async confirm(
    payment: Parameters<typeof isCharged>[0],
    savedCardId: string | null,
  ): Promise<{ isCharged?: boolean; error?: string }> {
    const card = { paymentMethodType: 'Card' } as const;
    const saved = savedCardId && { ...card, paymentMethodData: { paymentMethodId: savedCardId } };
    const { error, paymentIntent } = await pay(payment.token, saved || card);
    if (paymentIntent?.status === 'Succeeded') return { isCharged: true };
    const texts = [
      error?.stripeErrorCode,
      error?.declineCode,
      error?.localizedMessage,
      error?.message,
    ];
    // The answer may have got lost after the card was charged, now or on another phone.
    return {
      isCharged: await isCharged(payment),
      error: error && texts.filter(Boolean).join(' '),
    };
  },
  /** The id under which the card in the field can be saved, if there is one. */
  async cardId(): Promise<string | undefined> {
    const { paymentMethod } = await createPaymentMethod({ paymentMethodType: 'Card' });
    return paymentMethod?.id;
  },
};
