/*
 * Serves member profiles, reports, blocks, key transfers, histories and the ranking among friends.
 * memberOf finds the member named in the path, and otherMember builds on it for actions that
 * nobody may take on themselves. Histories come from the stored handshakes, turned into views for
 * the caller, whereas the monthly counts are worked out from completed exchanges. The ranking and
 * its summary take the caller together with the caller's friends.
 */
import dayjs from 'dayjs';
import type { Handshake, MonthlyExchangeCount } from '../../app/core/records';
import { type Call, isOn, pageOf, type Routes, refuse, textOf } from '../http';
import { giveKeys } from '../rules/exchange';
import { karmaLevels, karmaStatusOf } from '../rules/karma';
import { availableKeys } from '../rules/keys';
import { friendsOf } from '../rules/relations';
import { type Exchange, find, type Member, type State, type StoredHandshake } from '../state';
import { handshakeView } from '../views/exchanges';
import { handshakesOf, memberProfile, memberSummary } from '../views/members';

/** The member whom a path names. */
export const memberOf = ({ state, params }: Call) => find(state.members, params.id);
/**
 * Naming oneself gives 422. Callers use it inside the expression that needs the member, so the
 * refusal comes before anything is stored or transferred.
 */
function otherMember(call: Call): Member {
  const member = memberOf(call);
  return member === call.me ? refuse(422) : member;
}

/**
 * Takes undefined as well, so an unknown username and a member who is away both answer 404.
 */
const profileOf = (call: Call, member?: Member) =>
  member && !member.away ? memberProfile(call, member) : refuse(404);

function report(call: Call, type: string) {
  const { state, me, body } = call;
  state.reports.push({ by: me.id, who: otherMember(call).id, type, message: textOf(body.message) });
}

function giveSomeKeys(call: Call) {
  const { state, me, body } = call;
  // Only one to six plain digits count: "250" gives 250, while "-5", "2.5" and "1e3" become 0 and
  // are refused below. A negative amount would otherwise pass the comparison with the available
  // keys.
  const amount = /^\d{1,6}$/.test(textOf(body.points)) ? Number(body.points) : 0;
  if (!amount || amount > availableKeys(state, me)) refuse(422);
  giveKeys(state, me, otherMember(call), amount);
}

// Histories

const historyOf =
  (fits: (handshake: Handshake) => unknown) =>
  (call: Call): Handshake[] =>
    pageOf(
      call.state.handshakes
        .filter(({ memberId }) => memberId === memberOf(call).id)
        .reverse()
        .map((handshake) => handshakeView(call, handshake))
        .filter(fits),
      call.query,
      10,
    );

/** The last twelve months, the oldest first. */
function monthsOf(state: State, members: Member[]): MonthlyExchangeCount[] {
  // A set of ids lets the same count serve one member or a whole circle of friends.
  const ids = new Set(members.map(({ id }) => id));
  const done = state.exchanges.filter(({ completedAt }) => completedAt);
  return Array.from({ length: 12 }, (_, index) => {
    // Index 0 is eleven months back and index 11 the current month: in March the list runs from
    // last April to March. Going to the start of the month first makes each date the first day.
    const month = dayjs(state.now())
      .startOf('month')
      .subtract(11 - index, 'month');
    // The comparison takes the year into account, so the same month of an earlier year isn't
    // counted.
    const inMonth = done.filter(({ completedAt }) => month.isSame(completedAt, 'month'));
    const count = (side: 'giverId' | 'receiverId') =>
      inMonth.filter((exchange: Exchange) => ids.has(exchange[side])).length;
    // An exchange between two of these members counts once as given and once as received, and so
    // adds 2 to the total.
    const [byProduct, byWish] = [count('giverId'), count('receiverId')];
    return { date: month.format('YYYY-MM-DD'), byProduct, byWish, total: byProduct + byWish };
  });
}

/**
 * Serves both forms of path: a bare id, or a slug whose part before the first dash is the id.
 */
const handshakeOf = ({ state, params }: Call) =>
  find(state.handshakes, params.id ?? params.slug?.split('-')[0]);

export const memberRoutes: Routes = {
  'GET /api/user/:id': (call) => profileOf(call, memberOf(call)),
  'GET /api/user/:username/show': (call) => {
    const { state, params } = call;
    return profileOf(
      call,
      state.members.find(({ username }) => username === params.username),
    );
  },
  'POST /api/user/:id/report': (call) => report(call, 'BADEXPERIENCE'),
  'POST /api/user/:id/report-complaint': (call) => report(call, textOf(call.body.type)),
  'POST /api/user/:id/block': (call) => {
    const { state, me } = call;
    const who = otherMember(call).id;
    // Blocking somebody twice leaves a single entry.
    if (!state.blocks.some((one) => one.by === me.id && one.who === who)) {
      state.blocks.push({ by: me.id, who });
    }
  },
  'PUT /api/user/:id/unblock': (call) => {
    const { state, me } = call;
    const { id } = memberOf(call);
    // An entry goes only when both sides match, so the caller's other blocks and those made by
    // other members stay.
    state.blocks = state.blocks.filter(({ by, who }) => by !== me.id || who !== id);
  },
  'POST /api/user/:id/point-transfer': giveSomeKeys,
  'GET /api/user/:id/karma-status': (call) => ({
    status: karmaStatusOf(call.state, memberOf(call)),
    levels: karmaLevels.map((requirements) => ({ requirements })),
  }),

  'GET /api/user/:id/handshakes': historyOf(() => true),
  'GET /api/user/:id/handshakes/ratings': historyOf(({ stars }) => stars),
  'GET /api/user/:id/handshakes/thanks': historyOf(({ badges }) => badges.length),
  'GET /api/user/:id/ratings': historyOf(({ stars }) => stars),
  'GET /api/user/:id/thanks': historyOf(({ badges }) => badges.length),
  'GET /api/user/:id/handshakes/monthly': (call) => monthsOf(call.state, [memberOf(call)]),
  'GET /api/user/:id/groupshakes/monthly': (call) =>
    monthsOf(call.state, friendsOf(call.state, memberOf(call).id)),
  'GET /api/handshake/:slug': (call) => handshakeView(call, handshakeOf(call)),
  'GET /api/handshake/:id/show': (call) => handshakeView(call, handshakeOf(call)),
  'GET /api/product/:id/given-handshakes': (call) => {
    const { state, params } = call;
    // The id in the path is text, so the gift's id is turned into text before the strict
    // comparison.
    const isAbout = ({ side, exchangeId }: StoredHandshake) =>
      side === 'giver' && String(find(state.exchanges, exchangeId).giftId) === params.id;
    return state.handshakes.filter(isAbout).map((one) => handshakeView(call, one));
  },
  'POST /api/handshake/:id/like': (call) => {
    const { likedBy } = handshakeOf(call);
    if (isOn(call.body.liked)) likedBy.add(call.me.id);
    else likedBy.delete(call.me.id);
  },

  'GET /api/user/friend/handshake/ranking': (call) => {
    const { state, me } = call;
    const rows = [me, ...friendsOf(state, me.id)].map((member) => ({
      member,
      total: handshakesOf(state, member.id).total,
    }));
    // The sort is stable and the caller comes first in the rows, so on a tie the caller stands
    // before the friends.
    const best = rows.sort((one, other) => other.total - one.total);
    return pageOf(best, call.query, 10).map(({ member }) => memberSummary(call, member));
  },
  'GET /api/user/friend/handshake/summary': ({ state, me }) => {
    // A caller without friends gets just their own counts.
    const counts = [me, ...friendsOf(state, me.id)].map(({ id }) => handshakesOf(state, id));
    const sum = (key: 'total' | 'byProduct' | 'byWish') =>
      counts.reduce((all, one) => all + one[key], 0);
    return { total: sum('total'), products: sum('byProduct'), wishes: sum('byWish') };
  },
};
