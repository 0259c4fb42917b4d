import { Linking, Platform } from 'react-native';
import { unlessRestarted } from './restart';

/** After the page of a bank, a card payment comes back by an address that only its service reads. */
async function isOfPayment(url: string) {
  if (Platform.OS !== 'ios') return false;
  const { handleURLCallback } = await import('@stripe/stripe-react-native');
  return handleURLCallback(url);
}

/** Addresses that leave the application, and those that open it. */
export const links = {
  /** False when nothing on the device opens it. */
  open: (url: string): Promise<boolean> =>
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  /** The address that started the application. */
  initial: (): Promise<string | null> => unlessRestarted(() => Linking.getInitialURL()),
  /** Gives the function that ends listening. */
  onOpen(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', async ({ url }) => {
      if (!(await isOfPayment(url).catch(() => false))) listener(url);
    });
    return () => subscription.remove();
  },
};
