import { AccessibilityInfo, Platform, type View } from 'react-native';

/** What iPhones have to be told: Android and browsers watch `aria-live` by themselves. */
export function announce(text: string) {
  if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
}

/** Goes on reading there, on a phone. */
export function readFrom(view: View | null) {
  if (view && Platform.OS !== 'web') AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
