import { requireNativeModule } from 'expo';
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

/** The phone's own one. */
interface Geocoder {
  find: (text: string) => Promise<GeocodedPlace[]>;
  at: (latitude: number, longitude: number) => Promise<GeocodedPlace[]>;
}

async function addressesAt(point: Point) {
  const { reverseGeocodeAsync } = await import('expo-location');
  const addresses = await reverseGeocodeAsync(point);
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

const iPhone: Geocoder = {
  async find(text) {
    const { geocodeAsync } = await import('expo-location');
    return (await Promise.all((await geocodeAsync(text)).map(addressesAt))).flat();
  },
  at: (latitude, longitude) => addressesAt({ latitude, longitude }),
};
/** That of `modules/geocoder`: on Android `expo-location` answers only who may know the position. */
const android = () => requireNativeModule<Geocoder>('YorbelGeocoder');

/** Where the phone's geocoder fails or knows nothing, our own table may know the town. */
async function ask(
  question: (geocoder: Geocoder) => Promise<GeocodedPlace[]>,
  askTable: (table: typeof import('./spanishPlaces')) => GeocodedPlace[],
) {
  let failure: unknown;
  try {
    const places = await question(Platform.OS === 'ios' ? iPhone : android());
    if (places.length) return places;
  } catch (error) {
    failure = error;
  }
  const places = askTable(await import('./spanishPlaces'));
  if (failure && !places.length) throw failure;
  return places;
}

export const location = {
  /** Where the device is; fails without the member's leave. */
  async current(): Promise<Point> {
    const service = await import('expo-location');
    const { coords } = await service.getCurrentPositionAsync();
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
  /** The places of a text, best first. */
  find: (text: string) =>
    ask(
      (geocoder) => geocoder.find(text),
      ({ findPlaces }) => findPlaces(text),
    ),
  /** The places at a point, best first. */
  at: (point: Point) =>
    ask(
      (geocoder) => geocoder.at(point.latitude, point.longitude),
      ({ placesNear }) => placesNear(point),
    ),
};
