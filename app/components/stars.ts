/** How much of a row of five stars a mark fills: a gap only once the star before it is full. */
export const filledWidth = (value: number, star: number, gap: number) =>
  value * star + Math.min(Math.floor(value), 4) * gap;
