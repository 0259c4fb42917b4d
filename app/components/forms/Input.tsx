import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors } from '../../theme/colors';
import { type InputName, inputStyles } from '../../theme/inputNames';
import { Metrics } from '../../theme/metrics';
import type { Names } from '../../theme/names';
import { Live } from '../basics/Live';
import { SText } from '../basics/SText';
import { TextField } from './TextField';

export type InputProps<S extends string> = Omit<
  ComponentProps<typeof TextField>,
  'ref' | 'style' | 'value' | 'defaultValue' | 'onSubmitEditing'
> & {
  ref?: Ref<{ focus: () => void }>;
  types?: Names<S, InputName>;
  label?: string;
  /** What the field holds at first; it then keeps its text itself. */
  value?: string;
  /** What it holds at any time, where that isn't just what was typed. */
  text?: string;
  /** The largest height of a field of several lines. */
  maxHeight?: number;
  /** Marks the field as wrong; a text also says why. */
  error?: boolean | string;
  helper?: string;
  /** Leaves out the line of the helper and the error. */
  withoutError?: boolean;
  /** What the return key does; without it, it closes the keyboard. */
  onSubmit?: () => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** The text field of forms, with its name above and what there is to say about it below. */
export function Input<const S extends string>({
  ref,
  types,
  label,
  value,
  text,
  multiline = false,
  maxHeight = 150,
  error = false,
  helper,
  withoutError = false,
  onSubmit,
  style,
  labelStyle,
  inputStyle,
  ...props
}: InputProps<S>) {
  const field = useRef<TextInput>(null);
  const focus = () => field.current?.focus();
  useImperativeHandle(ref, () => ({ focus }));
  const look = inputStyles(types);
  const isWrong = Boolean(error);
  const height = multiline
    ? [styles.lines, { maxHeight: horizontal(maxHeight + 10) }]
    : styles.line;
  return (
    <View>
      <Pressable accessible={false} tabIndex={-1} onPress={focus} style={[look.container, style]}>
        {label && (
          <SText aria-hidden style={[look.label, labelStyle, isWrong && styles.wrong]}>
            {label}
          </SText>
        )}
        <TextField
          aria-label={label}
          placeholderTextColor={Colors.red}
          {...props}
          ref={field}
          {...(text === undefined ? { defaultValue: value } : { value: text })}
          multiline={multiline}
          onSubmitEditing={onSubmit}
          style={[look.input, height, inputStyle, isWrong && styles.wrongField]}
        />
      </Pressable>
      {!withoutError && (
        <Live news={typeof error === 'string' && error}>
          <SText cls="size12 secondary" style={[styles.helper, isWrong && styles.wrong]}>
            {typeof error === 'string' ? error : helper}
          </SText>
        </Live>
      )}
    </View>
  );
}

const { horizontal } = Metrics.scale;
/** Phones let a field grow with its text; browsers have to be told. */
const web = { fieldSizing: 'content' };
const styles = StyleSheet.create({
  line: { height: horizontal(29) },
  lines: { minHeight: horizontal(34), paddingBottom: horizontal(5), ...web },
  wrong: { color: Colors.red },
  wrongField: { borderColor: Colors.red, borderBottomColor: Colors.red },
  helper: { minHeight: 30 },
});
