import dayjs from '../../core/dates';
import { capitalize } from '../../core/format';
import type { MonthlyExchangeCount } from '../../core/records';

/** How many months the chart shows at a time. */
export const monthsInView = 6;

const monthOf = ({ date }: Pick<MonthlyExchangeCount, 'date'>) => {
  const written = dayjs(date, ['DD/MM/YYYY', 'MM/YYYY'], true);
  return written.isValid() ? written : dayjs(date);
};
const emptyMonth = (date: string): MonthlyExchangeCount => ({
  date,
  byProduct: 0,
  byWish: 0,
  total: 0,
});

/** "Diciembre 2026" */
export const nameOf = (month: Pick<MonthlyExchangeCount, 'date'>) =>
  capitalize(monthOf(month).format('MMMM YYYY'));

/** The months given, the latest first, and as many empty ones before them as the chart has room for. */
export function fillUp(given: MonthlyExchangeCount[], now = dayjs()): MonthlyExchangeCount[] {
  const months = given.length ? [...given] : [emptyMonth(now.format('YYYY-MM-DD'))];
  while (months.length < monthsInView) {
    const last = monthOf(months.at(-1) as MonthlyExchangeCount);
    months.push(emptyMonth(last.subtract(1, 'month').format('YYYY-MM-DD')));
  }
  return months;
}

/** The column of each month; its parts are per cents of its height. */
export function columnsOf(months: MonthlyExchangeCount[]) {
  const most = Math.max(...months.map(({ total }) => total));
  return months.map((month) => {
    const { total, byWish, byProduct } = month;
    // Even one of a hundred is to be seen.
    const part = (count: number) => (count > 0 ? Math.max(3, (100 * count) / total) : 0);
    return {
      date: month.date,
      label: monthOf(month).format('MMM').slice(0, 3).toUpperCase(),
      height: total > 0 ? (100 * total) / most : 50,
      wishes: part(byWish),
      gifts: part(byProduct),
    };
  });
}

/** The first month in view, after another one was selected: it moves no farther than it has to. */
export const viewFrom = (first: number, selected: number) =>
  Math.min(selected, Math.max(first, selected - monthsInView + 1));
