import { Platform } from 'react-native';
import { errand } from './errands';

export interface FacebookAccount {
  id: string;
  email?: string;
  name: string;
  accessToken: string;
}
type Service = typeof import('react-native-fbsdk-next');

/** On iOS the member's data come with the sign-in: asking for more would need leave to track. */
async function accountOnIos({ AuthenticationToken, Profile }: Service): Promise<FacebookAccount> {
  const profile = await Profile.getCurrentProfile();
  const token = await AuthenticationToken.getAuthenticationTokenIOS();
  if (!profile?.userID || !token) throw new Error('Facebook gave no account');
  const { userID, email, name } = profile;
  const accessToken = token.authenticationToken;
  return { id: userID, email: email ?? undefined, name: name ?? '', accessToken };
}

async function account({ AccessToken, GraphRequest, GraphRequestManager }: Service) {
  const member = await new Promise((resolve, reject) => {
    const parameters = { fields: { string: 'email,name,friends' } };
    const answer = (error?: object, result?: object) => (error ? reject(error) : resolve(result));
    new GraphRequestManager().addRequest(new GraphRequest('/me', { parameters }, answer)).start();
  });
  const token = await AccessToken.getCurrentAccessToken();
  if (!token) throw new Error('Facebook gave no token');
  return { ...(member as FacebookAccount), accessToken: String(token.accessToken) };
}

export const facebookSignIn = {
  /** Null when the member turns back. */
  signIn: errand(async (): Promise<FacebookAccount | null> => {
    const service = await import('react-native-fbsdk-next');
    const isIos = Platform.OS === 'ios';
    const { isCancelled } = await service.LoginManager.logInWithPermissions(
      ['public_profile', 'email', 'user_birthday'],
      isIos ? 'limited' : 'enabled',
    );
    if (isCancelled) return null;
    return isIos ? accountOnIos(service) : account(service);
  }),
  async signOut(): Promise<void> {
    (await import('react-native-fbsdk-next')).LoginManager.logOut();
  },
  pictureOf: (id: string) => `https://graph.facebook.com/v2.8/${id}/picture?type=normal`,
};
