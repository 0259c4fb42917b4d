import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';
import { type GeocodedPlace, location } from './location';

jest.mock('expo', () => ({ requireNativeModule: jest.fn() }));
const geocoder = { find: jest.fn(), at: jest.fn() };
beforeAll(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(requireNativeModule).mockReturnValue(geocoder);
});

const street = { formattedAddress: 'Calle Mayor, 1' };
const answer = (places: GeocodedPlace[]) => () => Promise.resolve(places);
const fail = () => Promise.reject(new Error('offline'));

it.each([
  ['the phone knows it', answer([street]), 'Calle Mayor, 1'],
  ['the phone knows nothing', answer([]), '45600 Talavera de la Reina, Toledo, España'],
  ['the phone has no geocoder', fail, '45600 Talavera de la Reina, Toledo, España'],
])('names a place where %s', async (_, ask, address) => {
  geocoder.find.mockImplementation(ask);
  geocoder.at.mockImplementation(ask);
  const places = [
    ...(await location.find('45600 Spain')),
    ...(await location.at({ latitude: 39.96, longitude: -4.83 })),
  ];
  expect(places.map(({ formattedAddress }) => formattedAddress)).toEqual([address, address]);
});

it('fails where nobody could answer', async () => {
  geocoder.at.mockImplementation(fail);
  await expect(location.at({ latitude: 48.85, longitude: 2.35 })).rejects.toThrow('offline');
});
