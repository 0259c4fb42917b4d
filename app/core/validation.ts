import { trans } from './texts/trans';

/** Gives what is wrong with a field's value, or nothing. */
export type Rule = (value?: string | null) => string | undefined;

const minimum = 6;

const rule =
  (passes: (value: string) => boolean, message: () => string): Rule =>
  (value) =>
    passes(value ?? '') ? undefined : message();

export const requiredRule = rule(
  (value) => value !== '',
  () => trans('validation.required'),
);
/** Nobody is called by blanks. */
export const nameRule: Rule = (value) => requiredRule(value?.trim());
export const emailRule = rule(
  (value) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(value),
  () => trans('validation.email'),
);
export const alphaNumericRule = rule(
  (value) => /^[\p{L}\p{N}]*$/u.test(value),
  () => trans('validation.alphaNumeric'),
);
const lengthRule = rule(
  (value) => value.length >= minimum,
  () => trans('validation.min').replace('{min}', String(minimum)),
);
export const passwordRule: Rule = (value) => lengthRule(value) ?? alphaNumericRule(value);

export const isNumber = (value: unknown) => /^\d+$/.test(String(value));
