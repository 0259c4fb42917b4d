import type { GeocodedPlace } from '../platform/location';
import { config } from './config';
import type { Address, Id } from './records';

type Query = Record<string, string | number | boolean>;

/** An address with parameters, whose values cannot add to or end the query. */
export function urlWithParams(address: string, params: Query = {}) {
  const query = Object.entries(params).map(([key, value]) => {
    const text = encodeURI(String(value)).replace(/[&=#+]/g, encodeURIComponent);
    return `${encodeURI(key)}=${text}`;
  });
  return query.length ? `${address}?${query.join('&')}` : address;
}

/** The address of a page of the website. */
export const getFullUrl = (path: string, fromApp = false, params: Query = {}) =>
  urlWithParams(`${config.webUrl}/${path}`, fromApp ? { fromApp, ...params } : params);

export const formatAddress = (place: GeocodedPlace = {}): Partial<Address> => ({
  name: place.formattedAddress,
  province: place.subAdminArea,
  city: place.locality,
  zip_code: place.postalCode,
  country: place.country,
  countryCode: place.countryCode,
  lat: place.position?.lat,
  lng: place.position?.lng,
});

/** The best of the places at a point. Several towns may share it: then the one with the postal code. */
export const placeWith = (places: GeocodedPlace[], code?: string) =>
  (code && places.find(({ postalCode }) => postalCode === code)) || places[0];

/** Whether two lists hold different records, whatever their order. Nothing asks that yet. */
export function compareByIds(listA: { id: Id }[], listB: { id: Id }[]) {
  const idsOf = (list: { id: Id }[]) => [...new Set(list.map(({ id }) => String(id)))].sort();
  return idsOf(listA).join() !== idsOf(listB).join();
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** How many fields of the first record have another value in the second. */
export function countDifferences(recordA: unknown, recordB: unknown) {
  if (!isRecord(recordA) || !isRecord(recordB)) return 0;
  return Object.keys(recordA).filter(
    (key) => JSON.stringify(recordA[key]) !== JSON.stringify(recordB[key]),
  ).length;
}

/**
 * How a full-screen picture or film fills the screen: long screens crop it, others stretch it.
 * Nothing uses it yet.
 */
export const screenRatioMediaProps = (screen: { screenWidth: number; screenHeight: number }) =>
  ({
    resizeMode: screen.screenHeight / screen.screenWidth > 1.78 ? 'cover' : 'stretch',
    style: { height: '100%' },
  }) as const;
