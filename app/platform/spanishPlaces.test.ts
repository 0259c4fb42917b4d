import { findPlaces, isPostalCode, placesNear } from './spanishPlaces';

const named = (places: ReturnType<typeof findPlaces>) =>
  places.map(({ formattedAddress }) => formattedAddress);

it.each([
  ['45600 Spain', '45600 Talavera de la Reina, Toledo, España'],
  ['08201', '08201 Sabadell, Barcelona, España'],
  ['Calle Mayor, 11401 Jerez', '11401 Jerez de la Frontera, Cádiz, España'],
  // They have no place of their own.
  ['28080', '28080 Madrid, España'],
  ['01121', '01121 Arraia-Maeztu, Álava, España'],
  ['99999', undefined],
  ['merida', '06800 Mérida, Badajoz, España'],
  ['Eivissa', '07800 Eivissa, Baleares, España'],
  ['Ibiza', '07800 Eivissa, Baleares, España'],
  ['San Sebastián', '20001 Donostia, Guipúzcoa, España'],
  ['Alcalá', '28801 Alcalá de Henares, Madrid, España'],
  ['alcala, cadiz', '11180 Alcalá de los Gazules, Cádiz, España'],
  ['Sevilla', '41001 Sevilla, España'],
  ['Gran Vía, 3', undefined],
  ['  ', undefined],
])('finds %p', (text, address) => {
  expect(named(findPlaces(text))[0]).toBe(address);
});

it.each([
  ['Jerez', 36.69, -6.13, '11401 Jerez de la Frontera, Cádiz, España'],
  ['the middle of Madrid', 40.4168, -3.7038, '28013 Madrid, España'],
  ['the sea', 46.429, -10.692, undefined],
])('names the place next to a point in %s', (_, latitude, longitude, address) => {
  const [place] = placesNear({ latitude, longitude });
  expect(place?.formattedAddress).toBe(address);
  if (place) expect(place.position).toEqual({ lat: latitude, lng: longitude });
});

it('gives all postal codes that share a place', () => {
  const codes = placesNear({ latitude: 38.266, longitude: -0.698 }).map(
    (place) => place.postalCode,
  );
  expect(codes).toEqual(expect.arrayContaining(['03201', '03205']));
});

it('knows which postal codes there are', () => {
  const codes = ['01010', '01011', '01012', '0101', '28102'];
  expect(codes.filter(isPostalCode)).toEqual(['01010', '01012']);
});
