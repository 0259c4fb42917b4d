import { useEffect, useState } from 'react';
import type { Address } from '../../core/records';
import { formatAddress } from '../../core/utilities';
import { type GeocodedPlace, location } from '../../platform/location';

/** A pause in typing this long starts a search. */
const pause = 500;

/**
 * The places that a text may mean. Those of the text before stay until the next ones are there, and
 * when nobody searches any more.
 */
export function usePlacesNamed(text?: string) {
  const name = text?.trim();
  const [found, setFound] = useState({ name: '', places: [] as Partial<Address>[] });
  useEffect(() => {
    if (!name) return;
    let isNewest = true;
    const take = (places: GeocodedPlace[]) => {
      const placed = places.filter(({ position }) => position);
      if (isNewest) setFound({ name, places: placed.map(formatAddress) });
    };
    const timer = setTimeout(() => {
      location.find(name).then(take, () => take([]));
    }, pause);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [name]);
  if (name === '') return { places: [], isSearching: false };
  return { places: found.places, isSearching: name !== undefined && found.name !== name };
}
