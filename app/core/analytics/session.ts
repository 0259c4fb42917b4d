import type { EventProperties } from '../../platform/eventService';
import type { UserProfile } from '../records';

/** What analytics needs of the store, which is built on top of it. */
interface Session {
  getMember(): UserProfile | null | undefined;
  cleanStore(): void;
}

export let session: Session = { getMember: () => undefined, cleanStore() {} };

export const setSession = (given: Session) => {
  session = given;
};

/** What each event says of the member who caused it. */
export function getUserPropsEvent(): EventProperties {
  const member = session.getMember();
  if (!member) return {};
  const { id, username, name, karmaLevel, activity, loginDates } = member;
  return { id, username, name, karmaLevel, ...activity, ...loginDates };
}
