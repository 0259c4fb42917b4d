import { Platform } from 'react-native';

/** The number on the application's icon. */
export async function setBadge(count: number) {
  if (Platform.OS !== 'ios') return;
  const { setBadgeCountAsync } = await import('expo-notifications');
  await setBadgeCountAsync(count);
}
