import dayjs from 'dayjs';
import type {
  Address,
  ExchangeCounts,
  UserProfile,
  UserSummary,
  Zone,
} from '../../app/core/records';
import type { Call } from '../http';
import { mayRequest, requestsBy } from '../rules/exchange';
import { isOnOffer } from '../rules/items';
import { completedBy, invitedBy, karmaLevelOf } from '../rules/karma';
import { availableKeys, isLive } from '../rules/keys';
import { friendshipStatus, friendsOf, requestsTo } from '../rules/relations';
import { day, type Kind, type Member, type State } from '../state';
import { faceView } from './pictures';

export const dateOf = (time: number) => dayjs(time).format('DD/MM/YYYY');
export const timeOf = (time: number) => dayjs(time).format('DD/MM/YYYY HH:mm');

/** Metres between two places; not a number, which goes out as null, where one is unknown. */
export function distanceBetween(
  one?: { lat: number; lng: number },
  other?: { lat: number; lng: number },
): number {
  if (!one || !other) return Number.NaN;
  const [from, to] = [(one.lat * Math.PI) / 180, (other.lat * Math.PI) / 180];
  const across = ((other.lng - one.lng) * Math.PI) / 180;
  const cosine = Math.sin(from) * Math.sin(to) + Math.cos(from) * Math.cos(to) * Math.cos(across);
  return Math.round(6_371_000 * Math.acos(Math.min(1, cosine)));
}

/** The zones are the provinces, numbered as the post does. */
const zones: Record<number, Omit<Zone, 'id'>> = {
  8: { name: 'Barcelona', status: 'enabled' },
  28: { name: 'Madrid', status: 'enabled' },
  35: { name: 'Las Palmas', status: 'blocked' },
  41: { name: 'Sevilla', status: 'disabled' },
  46: { name: 'Valencia', status: 'enabled' },
};
export function zoneOf(id: number, name = 'tu zona'): Zone {
  return { id, name, status: 'disabled', ...zones[id] };
}
export const zoneOfAddress = (address?: Address) =>
  address?.zip_code ? zoneOf(Number(address.zip_code.slice(0, 2)), address.province) : undefined;

const total = (byProduct: number, byWish: number): ExchangeCounts => ({
  total: byProduct + byWish,
  byProduct,
  byWish,
});
export const handshakesOf = (state: State, id: number) =>
  total(completedBy(state, 'giverId', id).length, completedBy(state, 'receiverId', id).length);

const itemsOf = ({ items }: State, kind: Kind, id: number) =>
  items.filter((item) => item.kind === kind && item.ownerId === id);
const countOnOffer = (state: State, kind: Kind, id: number) =>
  itemsOf(state, kind, id).filter((item) => isOnOffer(state, item)).length;

export function memberSummary(call: Call, member: Member) {
  const { state, me } = call;
  const status = member === me ? null : friendshipStatus(state, me.id, member.id);
  const mine = new Set(friendsOf(state, me.id));
  const friendship = status === 'received' && requestsTo(state, me.id);
  return {
    id: member.id,
    name: member.name,
    ...faceView(call, member.picture),
    karmaLevel: `Karma ${karmaLevelOf(state, member)}`,
    handshakes: handshakesOf(state, member.id),
    activity: {
      giving: countOnOffer(state, 'product', member.id),
      wishing: countOnOffer(state, 'wish', member.id),
      requesting: requestsBy(state, member).length,
    },
    distance: distanceBetween(me.address, member.address),
    commonFriendsCount:
      member === me ? 0 : friendsOf(state, member.id).filter((friend) => mine.has(friend)).length,
    isFriend: status === 'accepted' || status === 'pending',
    friendshipStatus: status,
    reason: friendship ? friendship.find(({ from }) => from === member.id)?.reason : undefined,
    activeRecently: state.now() - member.seenAt < 14 * day,
  } satisfies UserSummary;
}

function ratingsOf(state: State, id: number) {
  const given = completedBy(state, 'giverId', id);
  const received = completedBy(state, 'receiverId', id);
  const stars = [
    ...given.map(({ ratings }) => ratings.receiver?.stars ?? 0),
    ...received.map(({ ratings }) => ratings.giver?.stars ?? 0),
  ];
  const thanks = given.flatMap((exchange) => exchange.thanks ?? []);
  const badges = thanks.flatMap((one) => one.badges);
  return {
    rating: stars.length
      ? Math.round((10 * stars.reduce((sum, one) => sum + one, 0)) / stars.length) / 10
      : 0,
    ratingCount: stars.length,
    thanksCount: thanks.length,
    gratefulCount: new Set(given.map(({ receiverId }) => receiverId)).size,
    thanksBadges: [1, 2, 3, 4, 5, 6]
      .map((badge) => ({ badge, count: badges.filter((one) => one === badge).length }))
      .filter(({ count }) => count),
  };
}

const reportKinds = ['NOTSHOWEDUP', 'FRAUD', 'BADEXPERIENCE'];
function reportsOn(state: State, id: number) {
  const reports = state.reports.filter(({ who }) => who === id);
  const countOf = (kind: string) => reports.filter(({ type }) => type === kind).length;
  return {
    count: reports.length,
    flags: Object.fromEntries(reportKinds.map((kind) => [kind, countOf(kind)])),
  };
}

/** What one member should know of another before they agree on something. */
export const memberResume = (call: Call, member: Member) => ({
  ...memberSummary(call, member),
  ...ratingsOf(call.state, member.id),
  friendCount: friendsOf(call.state, member.id).length,
  reports: reportsOn(call.state, member.id),
  professional: Boolean(member.professional),
  badge: member.badge,
});

export function memberProfile(call: Call, member: Member): UserProfile {
  const { state, me } = call;
  const summary = memberResume(call, member);
  const friends = friendsOf(state, member.id);
  const exchanged = friends.map(({ id }) => handshakesOf(state, id));
  // What runs is nobody else's business.
  const mine = member === me ? state.exchanges.filter(isLive) : [];
  const given = mine.filter(({ giverId }) => giverId === me.id);
  const received = mine.filter(({ receiverId }) => receiverId === me.id);
  const latest = (side: string) =>
    state.handshakes.findLast((one) => one.memberId === member.id && one.side === side)?.id;
  const availableBalance = availableKeys(state, member);
  const { professional } = member;
  const profile: UserProfile = {
    ...summary,
    fullname: member.fullname,
    username: member.username,
    email: '',
    emailConfirmed: member.emailConfirmed ? 1 : 0,
    bio: member.bio,
    url: call.address(`/yb/@${member.username}`),
    karmaLevelNumber: Number(summary.karmaLevel.slice(6)),
    thanks: [],
    handshakes: {
      ...summary.handshakes,
      givenId: latest('giver'),
      receivedId: latest('receiver'),
    },
    gamification: {
      giver: summary.handshakes.byProduct,
      receiver: summary.handshakes.byWish,
      friends: friends.length,
    },
    groupshakes: total(
      exchanged.reduce((sum, { byProduct }) => sum + byProduct, 0),
      exchanged.reduce((sum, { byWish }) => sum + byWish, 0),
    ),
    inProcess: {
      products: {
        presents: new Set(given.map(({ giftId }) => giftId)).size,
        wishes: new Set(received.map(({ giftId, wishId }) => wishId ?? giftId)).size,
      },
    },
    pendingFriendRequests: requestsTo(state, member.id).length,
    availableBalance,
    balance: {
      balance: member.keys,
      availableBalance,
      availableKarmaBalance: Math.min(member.karmaKeys, availableBalance),
    },
    hasBeenReportedByMe: state.reports.some(({ by, who }) => by === me.id && who === member.id),
    canRequest: mayRequest(state, member),
    canRateAppV2: !member.hasRatedApp,
    termsAccepted: member.termsAccepted,
    isSocial: member.networks.length > 0 && !member.password,
    isEmailRequired: !member.email && !member.anonymous,
    anonymous: member.anonymous,
    networks: member.networks.map(({ network }) => network),
    inviteCode: '',
    testType: 'A',
    metadata: [],
    ...professional,
    website: professional && call.address(professional.website),
    // A workshop wants to be found.
    address: professional && member.address,
    onboarding: {
      published_a_product: itemsOf(state, 'product', member.id).length > 0,
      published_a_wish: itemsOf(state, 'wish', member.id).length > 0,
      invited_friends: invitedBy(state, member.id),
      sent_friend_invited: false,
      request_a_wish: false,
      tutorial_step: 0,
      ...member.onboarding,
    },
  };
  if (member !== me) return profile;
  const { email, inviteCode, address } = member;
  return { ...profile, email, inviteCode, address, zone: zoneOfAddress(address) };
}
