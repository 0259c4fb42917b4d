import { Share } from 'react-native';

/** Opens the share sheet; true when the member shared. */
export async function share(title: string, message: string) {
  const { action } = await Share.share({ title, message });
  return action === Share.sharedAction;
}
