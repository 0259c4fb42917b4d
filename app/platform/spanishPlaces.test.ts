import { findPlaces, placesNear } from './spanishPlaces';

it.each([
  ['28013 Spain', ['Sol, 28013 Madrid, España']],
  ['50017', ['50017 Zaragoza, España']],
  ['99999', []],
  ['malasana, madrid', ['Malasaña, 28004 Madrid, España']],
  ['ávila', ['05001 Ávila, España']],
  ['  ', []],
])('finds %p', (text, addresses) => {
  expect(findPlaces(text).map(({ formattedAddress }) => formattedAddress)).toEqual(addresses);
});

it('names the place next to a point, and none at sea', () => {
  const point = { latitude: 37.39, longitude: -5.99 };
  expect(placesNear(point)).toMatchObject([{ locality: 'Sevilla', position: { lat: 37.39 } }]);
  expect(placesNear({ latitude: 46.429, longitude: -10.692 })).toEqual([]);
});
