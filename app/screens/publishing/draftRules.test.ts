import type { Photo, Product, Wish } from '../../core/records';
import { initialState, type PublishDraft } from '../../state/publish';
import { draftOf, faultsOf, ofCategory, placeIn, priceIn } from './draftRules';

const photo = {} as Photo;
const whole = { title: 'Silla', description: 'Cojea', category: 3 };

test.each<[string, Partial<PublishDraft>, boolean, string[]]>([
  ['an empty gift', {}, false, ['una imagen', 'nombre', 'descripción', 'categoría', 'estado']],
  ['an empty wish', {}, true, ['nombre', 'descripción', 'categoría']],
  ['a wish whose name is blank', { ...whole, title: ' ' }, true, ['nombre']],
  ['a deed without a photo', { ...whole, ...ofCategory(9, false) }, false, []],
  ['a gift without a condition', { ...whole, images: [photo] }, false, ['estado']],
  ['a whole wish', whole, true, []],
])('%s lacks what it needs', (_, draft, isWish, missing) => {
  const faults = faultsOf({ ...initialState, ...draft }, isWish);
  expect(faults).toEqual(missing.map((word) => expect.stringContaining(word)));
});

test('only the gift of a deed is always new', () => {
  expect([ofCategory(9, true), ofCategory(3, false)]).toEqual([{ category: 9 }, { category: 3 }]);
});

test.each<[Partial<PublishDraft>, string]>([
  [{ price: '0' }, ''],
  [{ price: '' }, ''],
  [{ price: '5' }, '5€'],
  [{ price: '2,5', priceReason: 'Barniz' }, 'Barniz 2,50€'],
])('a draft with %j shows "%s"', (draft, text) => {
  expect(priceIn({ ...initialState, ...draft })).toBe(text);
});

test('an item is written on as it stands', () => {
  const location = { latitude: 1, longitude: 2, address: 'Calle del Pez', exact: true };
  const item = { id: 7, category: { id: 3, name: 'Hogar' }, location };
  const gift = draftOf({ ...item, name: 'Silla', photos: [photo], price: 18.5 } as Product);
  expect(gift).toMatchObject({ title: 'Silla', images: [photo], price: '18,50', category: 3 });
  expect(placeIn({ ...initialState, ...gift })).toBe('Calle del Pez');
  const wish = draftOf({ ...item, title: 'Silla', photo: [photo] } as Wish);
  expect(wish).toMatchObject({ id: 7, title: 'Silla', images: [photo], price: '0' });
});
