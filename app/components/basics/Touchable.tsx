import type { ComponentProps } from 'react';
import { type AccessibilityRole, TouchableOpacity, View } from 'react-native';

/** What can be pressed; without `onPress` it is a plain box. Give one without text a label. */
export function Touchable({ role = 'button', ...props }: ComponentProps<typeof TouchableOpacity>) {
  // A label is read out only where there is a role for it.
  const spoken = props['aria-label'] ? ({ accessible: true, role: 'img' } as const) : {};
  if (!props.onPress) return <View {...spoken} {...props} />;
  // Phones read the older name of the role, browsers either.
  return (
    <TouchableOpacity
      role={role}
      accessibilityRole={role as AccessibilityRole}
      activeOpacity={0.8}
      {...props}
    />
  );
}
