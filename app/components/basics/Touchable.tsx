import type { ComponentProps } from 'react';
import { type AccessibilityRole, TouchableOpacity, View } from 'react-native';
import { device } from '../../platform/device';

interface Props extends ComponentProps<typeof TouchableOpacity> {
  /** Whether it is on, for a button that stays pressed. */
  isOn?: boolean;
}

/** What can be pressed; without `onPress` it is a plain box. Give one without text a label. */
export function Touchable({ role = 'button', isOn, ...props }: Props) {
  // A label is read out only where there is a role for it.
  const kind = props['aria-disabled'] ? 'button' : 'img';
  const spoken = props['aria-label'] ? ({ accessible: true, role: kind } as const) : {};
  if (!props.onPress) return <View {...spoken} {...props} />;
  // Phones read the older name of the role, browsers either.
  return (
    <TouchableOpacity
      role={role}
      accessibilityRole={role === 'tab' ? tabRole : (role as AccessibilityRole)}
      {...(isOn !== undefined && { [onName]: isOn })}
      activeOpacity={0.8}
      {...props}
    />
  );
}

/** An iPhone has no word for a tab, and would not say that it can be pressed. */
const tabRole = device.os === 'ios' ? 'button' : 'tab';
const onName = device.os === 'web' ? 'aria-pressed' : 'aria-selected';
