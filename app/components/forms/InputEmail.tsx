import { Input, type InputProps } from './Input';

/**
 * A field for an e-mail address, which phones and browsers fill in by themselves. Keyboards put a
 * blank behind it.
 */
export const InputEmail = <const S extends string>({ onChangeText, ...props }: InputProps<S>) => (
  <Input<S>
    keyboardType="email-address"
    autoComplete="email"
    autoCapitalize="none"
    autoCorrect={false}
    onChangeText={(text) => onChangeText?.(text.trim())}
    {...(props as InputProps<S>)}
  />
);
