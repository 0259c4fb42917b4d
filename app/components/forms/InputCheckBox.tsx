import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../theme/colors';
import { Icon } from '../basics/Icon';
import { Touchable } from '../basics/Touchable';

type Props = Omit<ComponentProps<typeof Touchable>, 'style' | 'children'> & {
  checked: boolean;
  onChange?: () => void;
  size?: number;
  /** Of the tick. */
  color?: string;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
};

/** A box to tick. Give it a label. */
export function InputCheckBox({
  checked,
  onChange,
  size = 25,
  color = Colors.accent,
  disabled = false,
  style,
  ...props
}: Props) {
  const slop = Math.max(0, (44 - size) / 2);
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      hitSlop={slop}
      onPress={onChange}
      {...props}
      disabled={disabled}
    >
      <View style={[styles.box, style]}>
        <Icon name="checkbox-false" size={size} color={Colors.darkygray} />
        {checked && (
          <Icon
            name="checkbox-true"
            size={size}
            color={disabled ? Colors.gray : color}
            style={styles.tick}
          />
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.white },
  tick: { position: 'absolute' },
});
