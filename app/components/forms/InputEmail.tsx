import { Input, type InputProps } from './Input';

/** A field for an e-mail address, which phones and browsers fill in by themselves. */
export const InputEmail = <const S extends string>(props: InputProps<S>) => (
  <Input<S>
    keyboardType="email-address"
    autoComplete="email"
    autoCapitalize="none"
    autoCorrect={false}
    {...(props as InputProps<S>)}
  />
);
