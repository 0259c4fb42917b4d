/*
 * Checks how `vocabulary` merges looks, skips words that the table lacks and remembers its
 * results.
 */
import { vocabulary } from './names';

const box = vocabulary<object>({
  _base: { color: 'black' },
  spaced: { padding: 16 },
  flat: { paddingTop: 0 },
  white: { color: 'white' },
  red: { color: 'red' },
});

// Two blanks split into three empty names, which match nothing. `constructor` exists on every
// plain object but is not the table's own key, so it must be skipped too.
test.each([
  [undefined, { color: 'black' }],
  ['  ', { color: 'black' }],
  ['spaced flat', { color: 'black', padding: 16, paddingTop: 0 }],
  ['white  red', { color: 'red' }],
  ['red white', { color: 'white' }],
  ['red constructor unheard false', { color: 'red' }],
])('"%s" lays its looks over each other', (names, look) => {
  expect(box(names)).toEqual(look);
});

test('the parts of a component are covered property by property', () => {
  const button = vocabulary<{ button?: object; text?: object }>({
    _base: { button: { height: 50, width: 1 }, text: { color: 'white' } },
    small: { button: { height: 40 } },
  });
  // The width survives because the merge goes into `button`; replacing the part whole would lose
  // it.
  expect(button('small')).toEqual({ button: { height: 40, width: 1 }, text: { color: 'white' } });
  // Read after `small`, this also shows that merging left `_base` unchanged.
  expect(button()).toEqual({ button: { height: 50, width: 1 }, text: { color: 'white' } });
});

test('a string is worked out and registered once', () => {
  const register = jest.fn((look: object) => look);
  const read = vocabulary<object>({ _base: {}, red: { color: 'red' } }, register);
  expect(read('red')).toBe(read('red'));
  expect(register).toHaveBeenCalledTimes(1);
});
