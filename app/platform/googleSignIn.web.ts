import { askForTestAccount } from './browser';
import type { googleSignIn as phone } from './googleSignIn';

export const googleSignIn: typeof phone = {
  async signIn() {
    const account = askForTestAccount('Google');
    return account && { ...account, userID: account.id };
  },
  signOut: async () => undefined,
};
