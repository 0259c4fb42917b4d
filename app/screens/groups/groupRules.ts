import { smallFaceOf } from '../../core/pictures';
import { type GroupMember, type Id, sameId, type UserSummary } from '../../core/records';
import type { OpenGroup } from '../../state/group';

/** In a private group only its administrator invites. */
export const mayInvite = ({ isMine, private: isPrivate, status }: OpenGroup) =>
  isMine || (!isPrivate && status === 'accepted');

type Me = Pick<UserSummary, 'id' | 'name' | 'picture' | 'avatar'>;

/**
 * The members as the page lists them. Who has just joined stands among them before the back-end
 * says so, and whoever was picked on this visit is told from who was invited before.
 */
export function participantsOf(
  { members, status }: Pick<OpenGroup, 'members' | 'status'>,
  me: Me | null,
  picked: Id[],
) {
  const isIn = members.some(({ id }) => sameId(id, me?.id));
  const joined: GroupMember[] =
    me && status === 'accepted' && !isIn
      ? [{ id: me.id, name: me.name, avatar: smallFaceOf(me), status }]
      : [];
  return [...members, ...joined]
    .map((member): GroupMember => {
      const isNew = member.status === 'invited' && picked.some((id) => sameId(id, member.id));
      return isNew ? { ...member, status: 'added' } : member;
    })
    .sort((one, other) => one.name.localeCompare(other.name, 'es'));
}
