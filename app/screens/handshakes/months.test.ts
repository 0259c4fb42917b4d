import dayjs from '../../core/dates';
import { columnsOf, fillUp, nameOf, viewFrom } from './months';

const month = (date: string, byProduct = 0, byWish = 0) => ({
  date,
  byProduct,
  byWish,
  total: byProduct + byWish,
});

test('fills the chart up to six months, the latest first', () => {
  const labels = (months: ReturnType<typeof fillUp>) => columnsOf(months).map(({ label }) => label);
  expect(labels(fillUp([], dayjs('2026-03-31')))).toEqual([
    'MAR',
    'FEB',
    'ENE',
    'DIC',
    'NOV',
    'OCT',
  ]);
  const two = [month('2026-12-01', 3, 1), month('2026-11-01', 1)];
  expect(labels(fillUp(two))).toEqual(['DIC', 'NOV', 'OCT', 'SEP', 'AGO', 'JUL']);
  for (const date of ['2026-12-01', '2026-12-01T00:00:00Z', '01/12/2026', '12/2026']) {
    expect(nameOf(month(date))).toBe('Diciembre 2026');
  }
});

test('measures the columns by the busiest month, and shows even small parts', () => {
  const columns = columnsOf([
    month('2026-12-01', 39, 1),
    month('2026-11-01', 0, 20),
    month('2026-10-01'),
  ]);
  expect(columns).toMatchObject([
    { height: 100, gifts: 97.5, wishes: 3 },
    { height: 50, gifts: 0, wishes: 100 },
    { height: 50, gifts: 0, wishes: 0 },
  ]);
  expect(columnsOf([month('2026-12-01')])).toMatchObject([{ height: 50 }]);
});

test.each([
  [0, 5, 0],
  [0, 6, 1],
  [2, 3, 2],
  [2, 1, 1],
])('seen from month %i on, the selection of %i leads to %i', (first, selected, expected) => {
  expect(viewFrom(first, selected)).toBe(expected);
});
