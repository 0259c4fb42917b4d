import { crashlytics } from '../../core/analytics/crashlytics';
import { config } from '../../core/config';
import { deviceHelpers } from '../../core/device';
import type { Network, SignInData } from '../../core/records';
import { signInWithApple } from '../../platform/appleSignIn';
import { crashes } from '../../platform/crashes';
import { facebookSignIn } from '../../platform/facebookSignIn';
import { googleSignIn } from '../../platform/googleSignIn';

/** So that Google asks anew which account it is to be. */
export const leaveGoogle = () => googleSignIn.signOut(config.google).catch(() => undefined);

async function askApple() {
  const { account, isRealUser, isAuthorized } = await signInWithApple();
  crashes.log(`Apple signin ${isRealUser ? 'real' : 'fake'} user`);
  if (!isRealUser) return null;
  crashes.log(`Apple signin ${isAuthorized ? 'authorized' : 'unauthorized'} user`);
  return isAuthorized ? account : null;
}
async function askGoogle() {
  await googleSignIn.signOut(config.google);
  return googleSignIn.signIn(config.google);
}

const asked: Record<Network, () => Promise<SignInData | null>> = {
  apple: askApple,
  google: askGoogle,
  facebook: facebookSignIn.signIn,
};

/** Who the member is at a network: nobody when the member turns back or something goes wrong. */
export async function askNetwork(network: Network) {
  try {
    const account = await asked[network]();
    if (account) return account;
  } catch (error) {
    if (network === 'apple') crashes.log(`Apple Signin: ${JSON.stringify(error)}`);
    // Such as an identifier that the network doesn't know.
    else crashlytics.logCrash(error);
  }
  if (network === 'google') leaveGoogle();
  return null;
}

/** Apple's own sign-in came with iOS 13. */
export const hasApple = deviceHelpers.isIOS && Number.parseInt(deviceHelpers.version, 10) >= 13;
