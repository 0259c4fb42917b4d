import { errand } from './errands';

export interface GoogleAccount {
  userID: string;
  email: string;
  name: string;
  accessToken: string;
  photoUrlTiny?: string;
}
/** The application's identifiers at Google, of the types "iOS" and "Web application". */
export interface GoogleClients {
  ios: string;
  /** What Android signs in with; the one of the type "Android" stands only at Google. */
  web: string;
}

async function service({ ios, web }: GoogleClients) {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({
    iosClientId: ios,
    webClientId: web,
    scopes: ['profile', 'email'],
  });
  return GoogleSignin;
}

export const googleSignIn = {
  /** Null when the member turns back. */
  signIn: errand(async (clients: GoogleClients): Promise<GoogleAccount | null> => {
    const google = await service(clients);
    const { data } = await google.signIn();
    if (!data) return null;
    const { id, email, name, photo } = data.user;
    const { accessToken } = await google.getTokens();
    return { userID: id, email, name: name ?? '', accessToken, photoUrlTiny: photo ?? undefined };
  }),
  async signOut(clients: GoogleClients): Promise<void> {
    await (await service(clients)).signOut();
  },
};
