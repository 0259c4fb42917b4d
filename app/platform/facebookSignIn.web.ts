import { askForTestAccount } from './browser';
import type { facebookSignIn as phone } from './facebookSignIn';

export const facebookSignIn: typeof phone = {
  signIn: async () => askForTestAccount('Facebook'),
  signOut: async () => undefined,
  // A test account has no picture.
  pictureOf: () => '',
};
