import type { ComponentProps, Ref } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { device } from '../../platform/device';
import { Colors } from '../../theme/colors';

type Props = ComponentProps<typeof TextInput> & { ref?: Ref<TextInput> };

/** What members type into; the fields of forms are built on it. */
export function TextField({ style, ...props }: Props) {
  return (
    <TextInput
      selectionColor={Colors.red}
      underlineColorAndroid="transparent"
      {...props}
      allowFontScaling={false}
      style={[styles.field, style]}
    />
  );
}

/** Browsers show where one types by the caret alone, and don't read `selectionColor`. */
const web: object = { caretColor: Colors.red, outlineStyle: 'none' };
const styles = StyleSheet.create({
  // Only Android's have a padding unless they're told otherwise.
  field: { padding: 0, ...(device.os === 'web' && web) },
});
