import type { KarmaRequirement, KarmaValue } from './records';

type Kind = Exclude<keyof KarmaRequirement, 'type'>;

/** What each requirement of a karma level asks for; one that isn't here asks for an amount. */
export const karmaRequirements: Record<string, Kind | undefined> = {
  welcome: 'welcome',
  generosityColor: 'color',
  respectColor: 'color',
  givingProducts: 'amount',
  givenHandshakes: 'amount',
  receivedHandshakes: 'amount',
  involvedUsers: 'amount',
  invitedUsers: 'amount',
  validProfile: 'tick',
  validName: 'tick',
  hasProfilePicture: 'tick',
};

/** The back-end sends the target of each requirement by its name. */
export const karmaRequirementsOf = (targets: Record<string, KarmaValue>): KarmaRequirement[] =>
  Object.entries(targets).map(([type, target]) => ({
    type,
    [karmaRequirements[type] ?? 'amount']: target,
  }));

/** The number of a level that the back-end writes as "Karma 3": 1 where it names none. */
export function rankOf(karmaLevel?: string) {
  const level = Number.parseInt(karmaLevel?.split(' ')[1] ?? '', 10);
  return Number.isNaN(level) ? 1 : level;
}
