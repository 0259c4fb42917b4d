import { useEffect, useState } from 'react';
import type { Address } from '../../core/records';
import { location } from '../../platform/location';

/** The name of the town there. While it isn't found, the last one stays. */
export function useTown({ lat, lng }: Partial<Pick<Address, 'lat' | 'lng'>> = {}) {
  const [town, setTown] = useState<string>();
  useEffect(() => {
    if (!lat || !lng) return;
    let isWanted = true;
    const take = ([place]: { locality?: string }[]) => {
      if (isWanted && place?.locality) setTown(place.locality);
    };
    location.at({ latitude: lat, longitude: lng }).then(take, () => undefined);
    return () => {
      isWanted = false;
    };
  }, [lat, lng]);
  return town;
}
