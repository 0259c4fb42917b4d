import { Pressable, Text } from 'react-native';
import type { AppleButton as PhoneButton, signInWithApple as phone } from './appleSignIn';
import { askForTestAccount } from './browser';

export const signInWithApple: typeof phone = async () => {
  const account = askForTestAccount('Apple');
  if (!account) throw new Error('Cancelled');
  return { account, isRealUser: true, isAuthorized: true };
};

const box = { backgroundColor: 'black', alignItems: 'center', justifyContent: 'center' } as const;

export const AppleButton: typeof PhoneButton = ({ onPress, cornerRadius, style }) => (
  <Pressable role="button" onPress={onPress} style={[box, { borderRadius: cornerRadius }, style]}>
    <Text style={{ color: 'white', fontSize: 16 }}>Continuar con Apple</Text>
  </Pressable>
);
