import { keepEqual } from './keepEqual';

const held = { id: 1, rows: [{ id: 5, tags: ['a'] }, { id: 6 }, { id: 7 }], note: undefined };
const [first, second, third] = held.rows;
const copy = <Value>(value: Value): Value => structuredClone(value);

test('what has come again unchanged is what was held', () => {
  expect(keepEqual(held, copy(held))).toBe(held);
  expect(keepEqual(held.rows, copy(held.rows))).toBe(held.rows);
});

test('around a change, everything else is kept, wherever it stands now', () => {
  const next = { ...copy(held), rows: copy([{ id: 8 }, first, { id: 6, tags: [] }, third]) };
  const kept = keepEqual<unknown>(held, next) as typeof held;
  expect(kept).toEqual(next);
  expect(kept.rows[1]).toBe(first);
  expect(kept.rows[2]).not.toBe(second);
  expect(kept.rows[3]).toBe(third);
});

test.each<[unknown, unknown]>([
  [[1, 2], [1]],
  [
    [1, 2],
    [2, 1],
  ],
  [{ a: undefined }, {}],
  [{ a: undefined }, { b: undefined }],
  [[], {}],
  [null, {}],
  [{}, null],
])('%j is not taken for %j', (before, value) => {
  expect(keepEqual(before, value)).toStrictEqual(value);
});
