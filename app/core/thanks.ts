/** What members thank each other with, in the order in which they are shown. */
export const thanksBadges = [
  { id: 1, name: 'target' },
  { id: 2, name: 'diamond' },
  { id: 3, name: 'glasses' },
  { id: 4, name: 'fire' },
  { id: 5, name: 'lightning' },
  { id: 6, name: 'lifeguard' },
] as const;

/** The badges of some ids; a newer back-end may send one that this version doesn't know. */
export const badgesOf = (ids: readonly number[] = []) =>
  thanksBadges.filter(({ id }) => ids.includes(id));
