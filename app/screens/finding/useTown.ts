/*
 * Turns a pair of coordinates into a town name by reverse geocoding, with the postal code passed
 * along to choose among the places found.
 */
import { useEffect, useState } from 'react';
import type { Address } from '../../core/records';
import { placeWith } from '../../core/utilities';
import { type GeocodedPlace, location } from '../../platform/location';

/** The name of the town there. While it isn't found, the last one stays. */
export function useTown({ lat, lng, zip_code }: Partial<Address> = {}) {
  const [town, setTown] = useState<string>();
  useEffect(() => {
    if (!lat || !lng) return;
    let isWanted = true;
    const take = (places: GeocodedPlace[]) => {
      const place = placeWith(places, zip_code);
      // An answer to earlier coordinates, or one after unmounting, is dropped, so a slow lookup
      // can't overwrite a later one.
      if (isWanted && place?.locality) setTown(place.locality);
    };
    location.at({ latitude: lat, longitude: lng }).then(take, () => undefined);
    return () => {
      isWanted = false;
    };
  }, [lat, lng, zip_code]);
  return town;
}
