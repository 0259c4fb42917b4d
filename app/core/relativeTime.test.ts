import { hoursUntil, timeUntilToday } from './relativeTime';

const at = (now: string) => jest.useFakeTimers({ now: new Date(now) });
afterEach(() => void jest.useRealTimers());

test.each([
  // now, then, text
  ['2021-03-10T12:00:30', '10/03/2021 12:00', 'Ahora'],
  ['2021-03-10T12:00', '10/03/2021 12:03', 'Ahora'],
  ['2021-03-10T12:00', '10/03/2021 11:59', 'Hace 1 minuto'],
  ['2021-03-10T12:00', '10/03/2021 11:01', 'Hace 59 minutos'],
  ['2021-03-10T12:00', '10/03/2021 11:00', 'Hace 1 hora'],
  ['2021-03-10T23:50', '10/03/2021 00:05', 'Hace 23 horas'],
  ['2021-03-10T00:10', '09/03/2021 23:30', 'Ayer'],
  ['2021-03-10T12:00', '08/03/2021 23:59', 'Hace 2 días'],
  ['2021-03-10T12:00', '11/03/2020 12:00', 'Hace 364 días'],
  ['2021-03-10T12:00', '10/03/2020 12:00', 'Hace 1 año'],
  ['2020-03-10T12:00', '11/03/2019 12:00', 'Hace 1 año'],
  ['2021-03-10T12:00', '11/03/2018 12:00', 'Hace 2 años'],
  ['2021-03-10T12:00', '', ''],
])('at %s, %s was "%s"', (now, then, text) => {
  at(now);
  expect(timeUntilToday(then, Date.now())).toBe(text);
});

test.each([
  ['10/03/2021 12:59', 0],
  ['10/03/2021 13:01', 1],
  ['10/03/2021 10:30', -1],
])('the hours until %s are %d', (then, hours) => {
  at('2021-03-10T12:00');
  expect(hoursUntil(then)).toBeCloseTo(hours);
});
