import dayjs from './dates';
import { trans } from './texts/trans';

/** A time as the back-end writes it, in the device's own zone. */
const read = (text: string) => dayjs(text, 'DD/MM/YYYY HH:mm');

/** How long ago something was, seen from the present: "Hace 5 minutos", "Ayer". */
export function timeUntilToday(text: string, present: number) {
  const time = read(text);
  if (!time.isValid()) return '';
  const now = dayjs(present);
  // To the end of today: what was written last night was written yesterday.
  const endOfToday = now.hour(23).minute(59);
  const days = endOfToday.diff(time, 'day');
  // A year that holds a 29th of February is longer than 365 days.
  if (days >= 365)
    return trans('date.years', { count: Math.max(1, endOfToday.diff(time, 'year')) });
  if (days > 0) return trans('date.days', { count: days });
  // The back-end's clock may be ahead of the phone's.
  const minutes = Math.max(0, now.diff(time, 'minute'));
  if (minutes < 60) return trans('date.minutes', { count: minutes });
  return trans('date.hours', { count: Math.floor(minutes / 60) });
}

/** The whole hours that are left until a time; below zero once it has passed. */
export const hoursUntil = (text: string) => read(text).diff(dayjs(), 'hour');
