/*
 * Checks that coming back to the application acts once per return, and that iOS 10 alone, not
 * 15.10 or Android 10, counts as missing returns.
 */
import { atReturns, missesReturns } from './updateRules';

test.each([
  ['ios', '10.3', true],
  ['ios', '15.10', false],
  ['android', '10', false],
] as const)('%s %s asks again and again whether it may be used: %s', (os, version, expected) => {
  expect(missesReturns({ os, version })).toBe(expected);
});

test('a return that is told twice asks once', () => {
  const ask = jest.fn();
  const change = atReturns(ask);
  // The first and the fourth state ask: the second repeats an active one, and the third isn't
  // active.
  for (const now of ['active', 'active', 'inactive', 'active'] as const) change(now);
  expect(ask).toHaveBeenCalledTimes(2);
});
