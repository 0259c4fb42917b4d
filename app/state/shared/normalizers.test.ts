/*
 * Checks how rows become ids and records, and that a name is cut at its first space.
 */
import { normalize, normalizeName } from './normalizers';

test('rows of one id become one record, and rows without an id are left out', () => {
  const rows = [{ id: 2 }, { id: 1, a: 1, b: 1 }, { id: 1, b: 2 }, { a: 3 }];
  // The later row adds to the earlier: `a` stays and `b` becomes 2. The ids keep the repeat.
  expect(normalize(rows as { id: number }[])).toEqual({
    ids: [2, 1, 1],
    byId: { 1: { id: 1, a: 1, b: 2 }, 2: { id: 2 } },
  });
});

test.each([
  ['Ana', 'Ana'],
  ['Ana María Ruiz', 'Ana'],
  [' Ana', ''],
])('the first name of "%s" is "%s"', (name, first) => expect(normalizeName(name)).toBe(first));
