import { type Call, pageOf, type Routes, refuse, textOf } from '../http';
import { tell } from '../rules/news';
import {
  friendshipOf,
  friendshipStatus,
  friendsOf,
  isBlockBetween,
  requestsTo,
} from '../rules/relations';
import { find, type Member } from '../state';
import { giftSummary, wishSummary } from '../views/itemCards';
import { memberSummary } from '../views/members';
import { memberOf } from './members';
import { search } from './search';

const page = (call: Call, members: Member[]) =>
  pageOf(members, call.query, 10).map((member) => memberSummary(call, member));

const isNamed = (call: Call) => {
  const text = textOf(call.query.search).toLowerCase();
  return ({ fullname, username }: Member) =>
    `${fullname} @${username}`.toLowerCase().includes(text);
};

/** Who the member may know: those with most friends in common first. */
function suggestions(call: Call): Member[] {
  const { state, me } = call;
  const friends = new Set(friendsOf(state, me.id));
  const common = ({ id }: Member) => friendsOf(state, id).filter((one) => friends.has(one)).length;
  return state.members
    .filter((member) => member !== me && !member.anonymous)
    .filter(({ emailConfirmed, away }) => emailConfirmed && !away)
    .filter(({ id }) => !friendshipStatus(state, me.id, id))
    .filter(isNamed(call))
    .map((member) => ({ member, common: common(member) }))
    .sort((one, other) => other.common - one.common)
    .map(({ member }) => member);
}

function ask(call: Call) {
  const { state, me, body } = call;
  const other = find(state.members, body.user_id);
  const present = friendshipOf(state, me.id, other.id);
  if (other === me || isBlockBetween(state, me.id, other.id)) refuse(403);
  if (present && present.state !== 'rejected') return;
  const reason = textOf(body.reason, 160);
  state.friendships = state.friendships.filter((one) => one !== present);
  state.friendships.push({ from: me.id, to: other.id, state: 'pending', reason });
  tell(state, other, me, {
    name: 'friend-request',
    body: 'quiere ser tu amigo en Yorbel.',
    label: 'Ver',
    link: `profile/${me.id}`,
  });
}

function answer(call: Call) {
  const { state, me, body } = call;
  const other = memberOf(call);
  const request = requestsTo(state, me.id).find(({ from }) => from === other.id) ?? refuse(404);
  if (body.state === 'blocked') {
    state.friendships = state.friendships.filter((one) => one !== request);
    state.blocks.push({ by: me.id, who: other.id });
  } else if (body.state === 'accepted' || body.state === 'rejected') {
    request.state = body.state;
  }
  return { state: friendshipStatus(state, me.id, other.id) };
}

const friendsItems = (call: Call) => ({ ...call, query: { ...call.query, myFriends: 'true' } });

export const friendRoutes: Routes = {
  'POST /api/user/friend/add': ask,
  'DELETE /api/user/friend/remove': ({ state, me, query }) => {
    const friendship = friendshipOf(state, me.id, Number(query.user_id)) ?? refuse(404);
    state.friendships = state.friendships.filter((one) => one !== friendship);
  },
  'GET /api/user/friend/list': (call) => page(call, friendsOf(call.state, call.me.id)),
  'GET /api/user/:id/friend/list': (call) => page(call, friendsOf(call.state, memberOf(call).id)),
  'GET /api/user/friend/common/:id': (call) => {
    const mine = new Set(friendsOf(call.state, call.me.id));
    return page(
      call,
      friendsOf(call.state, memberOf(call).id).filter((one) => mine.has(one)),
    );
  },
  'GET /api/user/:id/friend-list': (call) => {
    const found = friendsOf(call.state, memberOf(call).id).filter(isNamed(call));
    return { data: page(call, found), total: found.length };
  },
  'GET /api/user/:id/suggested-users': (call) => ({ data: page(call, suggestions(call)) }),
  'GET /api/user/facebook/friends': (call) =>
    call.state.members
      .filter(
        (one) => one !== call.me && one.networks.some(({ network }) => network === 'facebook'),
      )
      .map((member) => {
        const { id, name, picture, friendshipStatus: status } = memberSummary(call, member);
        return { id, name, picture, friendshipStatus: status };
      }),
  'GET /api/friendships': (call) =>
    requestsTo(call.state, call.me.id).map(({ from, reason }) => ({
      user: memberSummary(call, find(call.state.members, from)),
      reason,
    })),
  'PUT /api/friendships/:id': answer,
  'GET /api/user/friend/products/search': (call) =>
    search(friendsItems(call), 'product', giftSummary),
  'GET /api/user/friend/wishes/search': (call) => search(friendsItems(call), 'wish', wishSummary),
};
