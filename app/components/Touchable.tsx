import type { ComponentProps } from 'react';
import { type AccessibilityRole, TouchableOpacity, View } from 'react-native';

/** What can be pressed; without `onPress` it is a plain box. Give one without text a label. */
export function Touchable({ role = 'button', ...props }: ComponentProps<typeof TouchableOpacity>) {
  if (!props.onPress) return <View {...props} />;
  // Phones read the older name of the role, browsers either.
  return <TouchableOpacity role={role} accessibilityRole={role as AccessibilityRole} {...props} />;
}
