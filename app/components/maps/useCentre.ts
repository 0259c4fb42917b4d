import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Address } from '../../core/records';
import { formatAddress, placeWith } from '../../core/utilities';
import { type GeocodedPlace, location, type Point } from '../../platform/location';

/** Each look-up costs, so the map must have come to rest. */
const rest = 800;
/** About a metre, by which maps miss the point that they are told to show. */
const isSamePoint = (one: Point, other: Point) =>
  Math.abs(one.latitude - other.latitude) < 1e-5 &&
  Math.abs(one.longitude - other.longitude) < 1e-5;

interface Found {
  /** Where the look-up was; what the member has only chosen has none yet. */
  at?: Point;
  /** Null where there is none; after a failure still the one before. */
  address: Partial<Address> | null;
  hasFailed?: boolean;
}

/**
 * Finds the address in the middle of a map, wherever the member or the application moves it. Where
 * there is none it is that of `typed`, the place whose postal code the member has given. `firstCode`
 * is the one of the address to begin with.
 */
export function useCentre(start?: Point, firstCode?: string, typed?: GeocodedPlace) {
  const [centre, setCentre] = useState(start);
  const [isMoving, setMoving] = useState(false);
  const [found, setFound] = useState<Found>({ address: null });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const moves = useRef(0);

  const choose = useEffectEvent((point: Point, places: GeocodedPlace[]) => {
    // Until the member moves away, the town that was known stays.
    const chosen = found.at ? undefined : found.address?.zip_code;
    const code = chosen ?? typed?.postalCode ?? (found.at ? undefined : firstCode);
    const place = placeWith(places, code) ?? typed;
    return place ? addressAt(point, place) : null;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  useEffect(() => {
    if (!centre) return;
    let isNewest = true;
    location.at(centre).then(
      (places) => {
        if (isNewest) setFound({ at: centre, address: choose(centre, places) });
      },
      () => {
        if (isNewest) setFound(({ address }) => ({ at: centre, address, hasFailed: true }));
      },
    );
    return () => {
      isNewest = false;
    };
  }, [centre]);

  /** Whether the look-up for where the map rests has ended. */
  const isKnown = !isMoving && centre !== undefined && found.at === centre;
  return {
    address: found.address,
    isKnown,
    hasFailed: isKnown && found.hasFailed === true,
    lookAgain: () => setCentre((point) => point && { ...point }),
    /** Gives what tells whether the map still rests where it does now. */
    watch() {
      const before = moves.current;
      return () => moves.current === before;
    },
    /** The application shows another place; `address` names it until it has been looked up. */
    moveTo(point: Point, address?: Partial<Address>) {
      moves.current += 1;
      clearTimeout(timer.current);
      setMoving(false);
      setCentre({ ...point });
      if (address) setFound({ address });
    },
    /** The map has moved a little, whoever moves it. */
    follow(point: Point) {
      clearTimeout(timer.current);
      const isBack = centre !== undefined && isSamePoint(point, centre);
      setMoving(!isBack);
      if (isBack) return;
      moves.current += 1;
      timer.current = setTimeout(() => {
        setMoving(false);
        setCentre(point);
      }, rest);
    },
  };
}

const addressAt = ({ latitude, longitude }: Point, place: GeocodedPlace) => ({
  ...formatAddress(place),
  lat: latitude,
  lng: longitude,
});
