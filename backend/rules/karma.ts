import type { Member, State } from '../state';

type Requirements = Record<string, number | string | boolean>;

const green = { generosityColor: 'green', respectColor: 'green' };
const complete = { validProfile: true, ...green };
/** What each level asks for, from 0 to 10. */
export const karmaLevels: Requirements[] = [
  { welcome: true, generosityColor: 'green' },
  { givingProducts: 1, ...green },
  { givenHandshakes: 1, ...green },
  { givenHandshakes: 2, involvedUsers: 2, validName: true, ...green },
  { givenHandshakes: 4, involvedUsers: 3, hasProfilePicture: true, ...green },
  { givenHandshakes: 6, involvedUsers: 5, invitedUsers: 1, ...complete },
  { givenHandshakes: 8, involvedUsers: 6, invitedUsers: 1, receivedHandshakes: 1, ...complete },
  { givenHandshakes: 10, involvedUsers: 8, invitedUsers: 2, receivedHandshakes: 2, ...complete },
  { givenHandshakes: 13, involvedUsers: 9, invitedUsers: 2, receivedHandshakes: 3, ...complete },
  { givenHandshakes: 16, involvedUsers: 10, invitedUsers: 3, receivedHandshakes: 4, ...complete },
  { givenHandshakes: 20, involvedUsers: 12, invitedUsers: 3, receivedHandshakes: 5, ...complete },
];

export const completedBy = ({ exchanges }: State, side: 'giverId' | 'receiverId', id: number) =>
  exchanges.filter((exchange) => exchange.completedAt && exchange[side] === id);

export const invitedBy = ({ members }: State, id: number) =>
  members.filter((member) => member.invitedBy === id).length;

/** Who asks for much more than they give gets a warmer colour. */
function generosity(given: number, received: number) {
  const excess = received - 2 * given;
  if (excess <= 2) return 'green';
  return excess <= 4 ? 'yellow' : excess <= 6 ? 'orange' : 'red';
}

export function karmaStatusOf(state: State, member: Member): Requirements {
  const given = completedBy(state, 'giverId', member.id);
  const received = completedBy(state, 'receiverId', member.id);
  const reports = state.reports.filter(({ who }) => who === member.id).length;
  return {
    welcome: true,
    givingProducts: state.items.filter(
      ({ kind, ownerId, isDeleted }) => kind === 'product' && ownerId === member.id && !isDeleted,
    ).length,
    givenHandshakes: given.length,
    receivedHandshakes: received.length,
    involvedUsers: new Set(given.map(({ receiverId }) => receiverId)).size,
    invitedUsers: invitedBy(state, member.id),
    validName: Boolean(member.name),
    hasProfilePicture: Boolean(member.picture),
    validProfile: Boolean(member.name && member.picture && member.bio && member.address),
    generosityColor: generosity(given.length, received.length),
    respectColor: ['green', 'yellow', 'orange'][reports] ?? 'red',
  };
}

/** The highest level whose demands, and those of all below it, are met; warm colours cost levels. */
export function karmaLevelOf(state: State, member: Member): number {
  const status = karmaStatusOf(state, member);
  const isMet = ([name, target]: [string, string | number | boolean]) =>
    typeof target === 'string' || (status[name] ?? 0) >= target;
  const failed = karmaLevels.findIndex((demands) => !Object.entries(demands).every(isMet));
  const reached = (failed < 0 ? karmaLevels.length : failed) - 1;
  const lost = { orange: 1, red: 2 }[String(status.generosityColor)] ?? 0;
  const highest = { orange: 3, red: 0 }[String(status.respectColor)] ?? 10;
  return Math.max(0, Math.min(reached - lost, highest));
}
