import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AppleAccount {
  id: string;
  email?: string;
  /** Apple tells name and e-mail only the first time. */
  name: string;
  accessToken: string;
}

/** Fails when the member turns back. */
export async function signInWithApple() {
  const { FULL_NAME, EMAIL } = AppleAuthenticationScope;
  const answer = await signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
  const { user, email, fullName, identityToken, realUserStatus } = answer;
  const state = await getCredentialStateAsync(user);
  const account: AppleAccount = {
    id: user,
    email: email ?? undefined,
    name: [fullName?.givenName, fullName?.familyName].filter(Boolean).join(' '),
    accessToken: identityToken ?? '',
  };
  return {
    account,
    isRealUser: realUserStatus !== 0,
    isAuthorized: state === AppleAuthenticationCredentialState.AUTHORIZED,
  };
}

interface Props {
  onPress: () => void;
  cornerRadius: number;
  style?: StyleProp<ViewStyle>;
}

/** The only button that Apple allows for it. */
export const AppleButton = (props: Props) => (
  <AppleAuthenticationButton
    buttonType={AppleAuthenticationButtonType.CONTINUE}
    buttonStyle={AppleAuthenticationButtonStyle.BLACK}
    {...props}
  />
);
