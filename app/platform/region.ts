import type { Point } from './location';

/** A part of a map: its centre and how many degrees it spans. */
export interface Region extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** A map that is told where it already stands must not move: each move is reported again. */
export const isSameRegion = (one: Region, other: Region) =>
  Math.abs(one.latitude - other.latitude) < 1e-6 &&
  Math.abs(one.longitude - other.longitude) < 1e-6 &&
  Math.abs(one.latitudeDelta - other.latitudeDelta) < 1e-3;
