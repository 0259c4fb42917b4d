import type { Address } from '../../core/records';
import { allCategories, categoryAll, foodCategory } from '../../state/categories';
import searchProducts, { initialState, reducer } from '../../state/searchProducts';
import { farAwayNote, giftChips, queryOf, tagsOf } from './feedRules';

const home = allCategories[1] as typeof foodCategory;
const {
  updateCategory,
  updateRadius,
  updateRecent,
  updateMyFriends,
  updateText,
  updateAddress,
  setNearbyResults,
  setNearbyDistance,
} = searchProducts;
type Change = Parameters<typeof reducer>[1];
const after = (...changes: Change[]) => changes.reduce(reducer, initialState);

/** The selected ones in brackets. */
const chipsAfter = (...changes: Change[]) =>
  giftChips(after(...changes), 'Madrid').map(({ label = 'Filtros', isSelected }) =>
    isSelected ? `[${label}]` : label,
  );

test.each<[string, Change[], string[]]>([
  ['nothing was chosen', [], ['Filtros', 'Categorias', 'Comida', '[Madrid]']],
  ['a category was chosen', [updateCategory(home)], ['Filtros', '[Hogar]', 'Comida', '[Madrid]']],
  ['it is food', [updateCategory(foodCategory)], ['Filtros', 'Categorias', '[Comida]', '[Madrid]']],
  [
    'a filter is on',
    [updateRecent(true), updateRadius(20)],
    ['[Filtros]', 'Categorias', 'Comida', '[Madrid (~20km)]'],
  ],
  [
    'it was turned off again',
    [updateRecent(true), updateRecent(false), updateRadius(0)],
    ['Filtros', 'Categorias', 'Comida', '[Madrid]'],
  ],
  ['friends are searched', [updateMyFriends(true)], ['[Filtros]', 'Categorias', 'Comida']],
])('the chips when %s', (_, changes, chips) => {
  expect(chipsAfter(...changes)).toEqual(chips);
});

test('gifts that lie far away are announced, unless words were searched for', () => {
  const far = [setNearbyResults(false), setNearbyDistance(2500)];
  const found = (...changes: Change[]) => farAwayNote({ ...after(...changes), ids: [1] });
  expect(found()).toBeUndefined();
  expect(found(...far)).toMatchObject({
    title: 'Parece que no hay regalos cerca de ti ahora.',
    note: 'Regalos a más de 3 km:',
  });
  expect(found(...far, setNearbyDistance(1499), updateCategory(home))).toMatchObject({
    title: 'Parece que no hay regalos de Hogar cerca de ti ahora.',
    note: 'Regalos a más de 1 km:',
  });
  expect(found(...far, updateText('mesa'))).toBeUndefined();
  expect(farAwayNote(after(...far))).toBeUndefined();
});

test('a search is the same while its answer is: from the home address, named or not', () => {
  const madrid = { lat: 40.4, lng: -3.7 } as Address;
  const query = (...changes: Change[]) => queryOf(after(...changes).search, madrid);
  expect(query(updateAddress(madrid))).toBe(query());
  expect(query(updateAddress({ ...madrid, lat: 41 }))).not.toBe(query());
  expect(query(updateCategory(home))).not.toBe(query());
  expect(query(updateCategory(home), updateCategory(categoryAll))).toBe(query());
});

test('results say what was searched for, and leave out what was not', () => {
  const search = { text: ' silla ', category: home, address: null, radius: 3000 };
  const own = { lat: 40.4, lng: -3.7, name: 'Calle Mayor, 1' } as Address;
  expect(tagsOf(search, own)).toEqual(['silla', 'Hogar', 'Calle Mayor, 1', '3000 km']);
  const elsewhere = { text: '', category: categoryAll, address: { lat: 41, lng: 2 }, radius: 0 };
  expect(tagsOf(elsewhere, own)).toEqual(['Categorias']);
});
