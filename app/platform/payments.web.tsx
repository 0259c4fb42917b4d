import { useEffect, useState } from 'react';
import { TextInput, View } from 'react-native';
import { charge, isCharged } from './cardService.web';
import type { CardField as PhoneField, payments as phone } from './payments';

/** The digits typed: a number of 16, month and year, and three more. */
let card = '';
const isComplete = () => card.length === 23;
/** It is charged, but nobody hears of it. */
const isLost = () => card.startsWith('4000000000000077');

/**
 * Takes the test card 4242 4242 4242 4242, and 4000 0000 0000 0077 as if the connection broke off
 * meanwhile. Any other one is declined.
 */
export const CardField: typeof PhoneField = ({ onComplete, style }) => {
  const [text, setText] = useState('');
  useEffect(
    () => () => {
      card = '';
    },
    [],
  );
  const change = (typed: string) => {
    card = typed.replace(/\D/g, '').slice(0, 23);
    const parts = [card.slice(0, 16).replace(/(.{4})(?=.)/g, '$1 '), card.slice(16, 18)];
    setText([...parts, card.slice(18, 20), card.slice(20)].filter(Boolean).join(' '));
    onComplete(isComplete());
  };
  return (
    <View style={style}>
      <TextInput
        aria-label="Número de tarjeta"
        placeholder="Número de tarjeta MM AA CVC"
        placeholderTextColor="#888888"
        inputMode="numeric"
        value={text}
        onChangeText={change}
        style={{
          flex: 1,
          fontFamily: 'HKGrotesk-Regular',
          fontSize: 16,
          paddingHorizontal: 16,
          borderRadius: 10,
        }}
      />
    </View>
  );
};

export const payments: typeof phone = {
  async confirm(payment, savedCardId) {
    const isGood = savedCardId || /^(4242){4}/.test(card);
    // No payment is charged twice, whatever the card.
    if (await isCharged(payment)) return { isCharged: true };
    if (!isGood && !isLost()) {
      return { isCharged: false, error: 'card_declined Tu tarjeta ha sido rechazada.' };
    }
    charge(payment.token);
    return isGood ? { isCharged: true } : { isCharged: undefined, error: 'Timeout' };
  },
  cardId: async () => (isComplete() ? `test_visa_${card.slice(12, 20)}` : undefined),
};
