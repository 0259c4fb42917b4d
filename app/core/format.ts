import dayjs from './dates';

export const capitalize = <Text extends string | null | undefined>(text: Text) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : text;

/** Writes a date of the back-end ("05/03/2021") for people: "05 marzo 2021". */
export function formatDate(text?: string | null, format = 'DD MMMM YYYY') {
  const date = dayjs(text, 'DD/MM/YYYY');
  return date.isValid() ? date.format(format) : '';
}

/** With one decimal, exact halves up: `toFixed` alone makes 1.1 of 1.15. */
const thousands = (value: number) => (Math.round(value / 100) / 10).toFixed(1);

export function formatDistance(metres: number) {
  if (metres > 9999) return `${Math.round(metres / 1000)}km`;
  return metres > 999 ? `${thousands(metres)}km` : `${Math.round(metres / 100) * 100}m`;
}

/** "1.2k". Nothing shows it yet. */
export const formatThousensNumber = (count: number) =>
  count > 999 ? `${thousands(count)}k` : count;

/** "18€", or "18,50€" where there are cents. */
export const formatPrice = (euros: number) =>
  `${euros.toFixed(Number.isInteger(euros) ? 0 : 2).replace('.', ',')}€`;

/** Nothing uses this one yet. */
export const padLeftWithZeroes = (value: number, width: number) =>
  String(value).padStart(width, '0');

/** User names hold nothing but plain letters and digits. */
export const formatUsername = (text?: string | null) => (text ?? '').replace(/[^a-z0-9]/gi, '');

/** The beginning of a text, never ending within a letter that takes two places, as an emoji does. */
export const cutText = (text: string, limit: number) => [...text].slice(0, limit).join('');
