import { Linking } from 'react-native';

/** Addresses that leave the application, and those that open it. */
export const links = {
  /** False when nothing on the device opens it. */
  open: (url: string): Promise<boolean> =>
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  /** The address that started the application. */
  initial: (): Promise<string | null> => Linking.getInitialURL(),
  /** Gives the function that ends listening. */
  onOpen(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
