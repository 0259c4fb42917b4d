import type { inert as phone } from './inert';

export const inert: typeof phone = (isCovered) => (view) => {
  if (view) (view as unknown as HTMLElement).inert = isCovered;
};
