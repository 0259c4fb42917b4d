import { plain, refuse, textOf } from '../http';
import type { Member, State } from '../state';
import { invitedBy } from './karma';
import { moveKeys } from './keys';
import { cardOf, firstCards } from './news';

const firstKeys = 2;

/** What the others call a member. */
export const givenName = (fullname: string) => fullname.trim().split(' ')[0] ?? '';

export function newMember(state: State, known: Partial<Member> & { fullname: string }): Member {
  const name = givenName(known.fullname);
  const id = state.newId();
  const member: Member = {
    id,
    name,
    username: `${plain(name).replace(/\W/g, '')}${id}`,
    email: '',
    password: '',
    emailConfirmed: false,
    bio: '',
    networks: [],
    inviteCode: `Y${(id * 7919 + 46656).toString(36).toUpperCase()}`,
    anonymous: false,
    termsAccepted: true,
    keys: 0,
    karmaKeys: 0,
    toppedUpAt: state.now(),
    seenAt: state.now(),
    meta: {},
    onboarding: {},
    hasRatedApp: false,
    cards: firstCards.map((news) => cardOf(state, news)),
    notices: [],
    flags: [],
    hasDialog: false,
    notificationSettings: {},
    cardsToPay: [],
    ...known,
  };
  state.members.push(member);
  moveKeys(state, member, {
    type: 'init-activity',
    amount: firstKeys,
    reason: 'Bienvenida a Yorbel',
    image: `points-${firstKeys}`,
  });
  return member;
}

const keysForInvitation = 1;
const keysForThreeInvitations = 3;

/** The code's owner gets keys for the new member, and more with the third one. */
export function acceptInvitation(state: State, member: Member, code: unknown) {
  const host = ownerOf(state, code);
  if (!host || host === member || member.invitedBy) refuse(422);
  member.invitedBy = host.id;
  const reward = (amount: number, reason: string) =>
    moveKeys(state, host, {
      type: 'extra-points-invited',
      amount,
      reason,
      image: `points-${amount}`,
    });
  reward(keysForInvitation, `${member.name} se ha unido con tu código`);
  if (invitedBy(state, host.id) === 3) {
    reward(keysForThreeInvitations, 'Tus 3 primeros amigos invitados');
  }
}
export const ownerOf = ({ members }: State, code: unknown) =>
  members.find(({ inviteCode }) => inviteCode === textOf(code).trim().toUpperCase());
