export interface Share {
  /** From 0 to 1. */
  percentage: number;
  color: string;
}
/** Between two arcs, and what is too small to be drawn. */
const gap = 0.05;

/** The arcs of a ring, each with where it starts, in degrees, and its part of the ring. */
export function arcsOf(shares: Share[]) {
  let sum = 0;
  return shares.flatMap(({ percentage, color }) => {
    const start = sum * 360 - 82.5;
    sum += percentage;
    if (percentage <= gap) return [];
    return [{ color, start, length: percentage >= 1 - gap ? 1 : percentage - gap }];
  });
}
