import { useState } from 'react';
import { TextInput, View } from 'react-native';
import type { CardField as PhoneField, payments as phone } from './payments';

/** The digits typed: a number of 16, month and year, and three more. */
let card = '';
const isComplete = () => card.length === 23;

/** Takes the test card 4242 4242 4242 4242; any other one is declined. */
export const CardField: typeof PhoneField = ({ onComplete, style }) => {
  const [text, setText] = useState('');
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
        placeholder="4242 4242 4242 4242 MM AA CVC"
        inputMode="numeric"
        value={text}
        onChangeText={change}
        style={{ flex: 1, fontSize: 16, paddingHorizontal: 10 }}
      />
    </View>
  );
};

export const payments: typeof phone = {
  async confirm(_token, savedCardId) {
    if (savedCardId || /^(4242){4}/.test(card)) return { isPaid: true };
    return { isPaid: false, error: 'card_declined Tu tarjeta ha sido rechazada.' };
  },
  cardId: async () => (isComplete() ? `test_visa_${card.slice(12, 20)}` : undefined),
};
