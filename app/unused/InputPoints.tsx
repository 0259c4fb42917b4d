/*
 * Wraps TextField in a bordered square of 55 by 55 that holds at most three characters. The value
 * comes in as a number or text and goes out as text.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Box } from '../components/basics/Box';
import { TextField } from '../components/forms/TextField';
import { Colors } from '../theme/colors';
import { Fonts } from '../theme/fonts';

/**
 * These three props are left out because they differ here: a number is accepted, the handler gets
 * plain text, and style goes to the box while inputStyle goes to the field.
 */
type Props = Omit<ComponentProps<typeof TextField>, 'value' | 'onChange' | 'style'> & {
  value: number | string;
  /**
   * Gets '12', not 12, and '' once the field is emptied, so the caller does any conversion.
   */
  onChange: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** A small field for a number of keys. */
export const InputPoints = ({ value, onChange, style, inputStyle, ...props }: Props) => (
  <Box types="row center align-center bordered rounded" style={[styles.box, style]}>
    <TextField
      placeholderTextColor={Colors.red}
      {...props}
      value={String(value)}
      onChangeText={onChange}
      maxLength={3}
      keyboardType="numeric"
      style={[styles.text, inputStyle]}
    />
  </Box>
);

const styles = StyleSheet.create({
  box: { width: 55, height: 55 },
  text: {
    width: '100%',
    height: '100%',
    fontFamily: Fonts.type.regular,
    fontSize: 22,
    textAlign: 'center',
    color: Colors.black,
  },
});
