export interface GoogleAccount {
  userID: string;
  email: string;
  name: string;
  accessToken: string;
  photoUrlTiny?: string;
}
/** The application's identifiers at Google. */
export interface GoogleClients {
  ios: string;
  android: string;
}

async function service({ ios, android }: GoogleClients) {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({
    iosClientId: ios,
    webClientId: android,
    scopes: ['profile', 'email'],
  });
  return GoogleSignin;
}

export const googleSignIn = {
  /** Null when the member turns back. */
  async signIn(clients: GoogleClients): Promise<GoogleAccount | null> {
    const google = await service(clients);
    const { data } = await google.signIn();
    if (!data) return null;
    const { id, email, name, photo } = data.user;
    const { accessToken } = await google.getTokens();
    return { userID: id, email, name: name ?? '', accessToken, photoUrlTiny: photo ?? undefined };
  },
  async signOut(clients: GoogleClients): Promise<void> {
    await (await service(clients)).signOut();
  },
};
