import { plain, refuse, textOf } from '../http';
import type { Friendship, Member, State } from '../state';
import { withdraw } from './exchange';
import { invitedBy } from './karma';
import { isDelivered, isLive, moveKeys } from './keys';
import { cardOf, firstCards } from './news';
import { befriend, enterGroup, isBlockBetween } from './relations';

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

/** Whose code it is: a member's or a group's. */
export function invitationOf({ members, groups }: State, code: unknown) {
  const wanted = textOf(code).trim().toUpperCase();
  const hasIt = ({ inviteCode }: { inviteCode: string }) => inviteCode === wanted;
  return { host: members.find((one) => hasIt(one) && !one.away), group: groups.find(hasIt) };
}

const keysForInvitation = 1;
const keysForThreeInvitations = 3;

/**
 * A group's code leads into the group. A member's makes them friends, and gets its owner keys, with
 * more for the third one; it can be sent again, but no other one after it.
 */
export function acceptInvitation(state: State, member: Member, code: unknown) {
  const { host, group } = invitationOf(state, code);
  if (group) return enterGroup(group, member.id);
  if (!host || host === member) return refuse(422);
  if (member.invitedBy === host.id) return;
  if (member.invitedBy || isBlockBetween(state, host.id, member.id)) refuse(422);
  member.invitedBy = host.id;
  befriend(state, host.id, member.id);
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

/** Signs a member out for good. What they have goes out of sight until they sign in again. */
export function leave(state: State, member: Member) {
  for (const [token, id] of state.tokens) if (id === member.id) state.tokens.delete(token);
  state.devices = state.devices.filter(({ memberId }) => memberId !== member.id);
  for (const exchange of state.exchanges) {
    const isTheirs = [exchange.giverId, exchange.receiverId].includes(member.id);
    if (isTheirs && isLive(exchange) && !isDelivered(exchange)) {
      withdraw(state, member, exchange, 'Me doy de baja en Yorbel.');
    }
  }
  const items = state.items.filter((item) => item.ownerId === member.id && !item.isDeleted);
  for (const item of items) item.isDeleted = true;
  const isTheirs = ({ from, to }: Friendship) => from === member.id || to === member.id;
  member.away = { items, friendships: state.friendships.filter(isTheirs) };
  state.friendships = state.friendships.filter((one) => !isTheirs(one));
}

export function comeBack(state: State, member: Member) {
  if (!member.away) return;
  for (const item of member.away.items) item.isDeleted = false;
  state.friendships.push(...member.away.friendships);
  member.away = undefined;
}

/** Nothing is left by which the member could be known, or sign in again. */
export function erase(state: State, member: Member) {
  leave(state, member);
  const nobody = { email: '', password: '', networks: [], picture: undefined, bio: '' };
  Object.assign(member, nobody, {
    name: 'Baja',
    fullname: 'Cuenta dada de baja',
    address: undefined,
  });
}
