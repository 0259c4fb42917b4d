export interface FacebookAccount {
  id: string;
  email?: string;
  name: string;
  friends?: unknown;
  accessToken: string;
}

export const facebookSignIn = {
  /** Null when the member turns back. */
  async signIn(): Promise<FacebookAccount | null> {
    const { AccessToken, GraphRequest, GraphRequestManager, LoginManager } = await import(
      'react-native-fbsdk-next'
    );
    const permissions = ['public_profile', 'email', 'user_birthday'];
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
    if (isCancelled) return null;

    const member = await new Promise((resolve, reject) => {
      const parameters = { fields: { string: 'email,name,friends' } };
      const answer = (error?: object, result?: object) => (error ? reject(error) : resolve(result));
      new GraphRequestManager().addRequest(new GraphRequest('/me', { parameters }, answer)).start();
    });
    const token = await AccessToken.getCurrentAccessToken();
    return { ...(member as FacebookAccount), accessToken: String(token?.accessToken) };
  },
  async signOut(): Promise<void> {
    (await import('react-native-fbsdk-next')).LoginManager.logOut();
  },
  pictureOf: (id: string) => `https://graph.facebook.com/v2.8/${id}/picture?type=normal`,
};
