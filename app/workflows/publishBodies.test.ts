import { config } from '../core/config';
import type { Photo } from '../core/records';
import { initialState, type PublishDraft } from '../state/publish';
import { publishBodies } from './publishBodies';

const photo = (url: string): Photo => {
  const variant = { url, width: 4, height: 3 };
  return { image: variant, thumbnail: variant };
};
const place = { name: 'Calle del Pez, 21', lat: 0, lng: -3.7 };
const stored = { address: 'Calle del Pez', latitude: 40.4, longitude: 0, exact: true };
const located = (name?: string, lat?: number, lng?: number) => ({
  location_name: name,
  location_lat: lat,
  location_lng: lng,
});
const free = { price: false, priceReason: false };

test.each<[string, keyof typeof publishBodies, Partial<PublishDraft>, object]>([
  ['no price', 'newGift', { price: '0', priceReason: 'Gastos' }, free],
  [
    'a price',
    'editedWish',
    { price: '5', priceReason: 'Gastos' },
    { price: '5', priceReason: 'Gastos' },
  ],
  ['an empty price', 'newWish', { price: '' }, { price: '', priceReason: null }],
  ['a chosen place', 'newGift', { address: place }, located(place.name, 0, -3.7)],
  [
    'the place of an edited item',
    'editedGift',
    { address: stored },
    located(stored.address, 40.4, 0),
  ],
  ['no place', 'newWish', {}, located()],
  [
    'groups by id',
    'newGift',
    { visibleForGroups: [{ id: 4, name: 'Barrio' }] },
    { visibleForGroups: [{ id: 4 }] },
  ],
  [
    'the picture of a deed',
    'newGift',
    { category: 9 },
    { photos: [{ image: { url: config.actionsCategoryPicture, width: 300, height: 150 } }] },
  ],
  [
    'its own pictures',
    'editedGift',
    { category: 9, images: [photo('a')] },
    { photos: [photo('a')] },
  ],
  ['one picture of a wish', 'newWish', { images: [photo('a'), photo('b')] }, { photo: photo('a') }],
  ['no picture of a wish', 'newWish', { category: 9 }, { photo: undefined }],
  [
    'that a wish is private now',
    'editedWish',
    { private: true },
    { private: true, notifyMatches: true },
  ],
])('a draft sends %s', (_, body, draft, fields) => {
  expect(publishBodies[body]({ ...initialState, ...draft })).toMatchObject(fields);
});
