import { AccessibilityInfo, Platform, TextInput, type View } from 'react-native';

/** Says what shows nowhere as news, on a phone. */
export function say(text: string) {
  // Otherwise the second of two errors cuts the first one short.
  const options = { queue: true };
  if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(text, options);
}

/** What iPhones have to be told: Android and browsers watch `aria-live` by themselves. */
export function announce(text: string) {
  if (Platform.OS === 'ios') say(text);
}

/** Goes on reading there, on a phone, unless the member is about to type. */
export function readFrom(view: View | null) {
  if (!view || Platform.OS === 'web' || TextInput.State.currentlyFocusedInput()) return;
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
