import { Share } from 'react-native';

/** Opens the share sheet; true when the member shared. One that fails to open shares nothing. */
export const share = (title: string, message: string) =>
  Share.share({ title, message }).then(
    ({ action }) => action === Share.sharedAction,
    () => false,
  );
