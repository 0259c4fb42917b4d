import { Platform } from 'react-native';

export interface Point {
  latitude: number;
  longitude: number;
}
/** A place as geocoders describe it. */
export interface GeocodedPlace {
  formattedAddress?: string;
  /** The province. */
  subAdminArea?: string;
  locality?: string;
  postalCode?: string;
  country?: string;
  countryCode?: string;
  position?: { lat: number; lng: number };
}

/** Android's geocoder answers only who may know the position; others find towns in our own table. */
async function withGeocoder(
  ask: (service: typeof import('expo-location')) => Promise<GeocodedPlace[]>,
  askTable: (table: typeof import('./spanishPlaces')) => GeocodedPlace[],
) {
  const service = await import('expo-location');
  const { granted } = await service.getForegroundPermissionsAsync();
  if (granted || Platform.OS === 'ios') return ask(service);
  return askTable(await import('./spanishPlaces'));
}

async function addressesAt(service: typeof import('expo-location'), point: Point) {
  const addresses = await service.reverseGeocodeAsync(point);
  return addresses.map((address): GeocodedPlace => {
    const street = [address.street ?? address.name, address.streetNumber].filter(Boolean).join(' ');
    const town = [address.postalCode, address.city].filter(Boolean).join(' ');
    const line = [street, town, address.country].filter(Boolean).join(', ');
    return {
      formattedAddress: address.formattedAddress ?? line,
      subAdminArea: address.subregion ?? address.region ?? undefined,
      locality: address.city ?? undefined,
      postalCode: address.postalCode ?? undefined,
      country: address.country ?? undefined,
      countryCode: address.isoCountryCode ?? undefined,
      position: { lat: point.latitude, lng: point.longitude },
    };
  });
}

export const location = {
  /** Where the device is; fails without the member's leave. */
  async current(): Promise<Point> {
    const service = await import('expo-location');
    const { coords } = await service.getCurrentPositionAsync();
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
  /** The places of a text, best first. */
  find: (text: string): Promise<GeocodedPlace[]> =>
    withGeocoder(
      async (service) => {
        const points = await service.geocodeAsync(text);
        return (await Promise.all(points.map((point) => addressesAt(service, point)))).flat();
      },
      ({ findPlaces }) => findPlaces(text),
    ),
  /** The places at a point, best first. */
  at: (point: Point): Promise<GeocodedPlace[]> =>
    withGeocoder(
      (service) => addressesAt(service, point),
      ({ placesNear }) => placesNear(point),
    ),
};
