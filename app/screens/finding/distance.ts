export const nearest = 2;
/** In kilometres; the top end of the slider stands for no limit. */
export const farthest = 200;
/** What searches read as no limit. */
const noLimit = 3000;

export const radiusOf = (distance: number) => (distance >= farthest ? noLimit : distance);
export const distanceText = (radius: number) =>
  radius >= farthest ? 'Sin límite' : `${radius} km`;
/** How far along the track a radius lies, from 0 to 1. */
export const shareOf = (radius: number) =>
  (Math.min(radius, farthest) - nearest) / (farthest - nearest);
