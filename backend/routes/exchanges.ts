import type { ChatSummary, RequestListEntry } from '../../app/core/records';
import { type Call, listOf, numberOf, pageOf, type Routes, refuse, textOf } from '../http';
import {
  accept,
  confirm,
  lastMessageAt,
  makerOf,
  offer,
  otherOf,
  rate,
  refuseThanks,
  request,
  say,
  sideOf,
  statusFor,
  thank,
  withdraw,
} from '../rules/exchange';
import { canSee, exchangesOf } from '../rules/items';
import { isDelivered, isLive } from '../rules/keys';
import { friendshipStatus } from '../rules/relations';
import { type Exchange, find, type Member } from '../state';
import { chatView, requestView, unreadOf } from '../views/exchanges';
import { giftSummary } from '../views/itemCards';
import { memberSummary, timeOf } from '../views/members';
import { itemOf, myItemOf } from './items';

const isPart = ({ giverId, receiverId }: Exchange, { id }: Member) =>
  giverId === id || receiverId === id;

function exchangeOf({ state, me, params }: Call): Exchange {
  const exchange = find(state.exchanges, params.id);
  return isPart(exchange, me) ? exchange : refuse(403);
}
function exchangeOfChat({ state, me, params }: Call): Exchange {
  const exchange = state.exchanges.find(({ chatId }) => String(chatId) === params.id);
  return exchange && isPart(exchange, me) ? exchange : refuse(exchange ? 403 : 404);
}

/** A step of an exchange, answered with the exchange after it. */
const step = (act: (call: Call, exchange: Exchange) => void) => (call: Call) => {
  const exchange = exchangeOf(call);
  act(call, exchange);
  return requestView(call, exchange);
};

const end = step(({ state, me, query }, exchange) =>
  withdraw(state, me, exchange, textOf(query.message).trim()),
);

const mine = ({ state, me }: Call) => state.exchanges.filter((exchange) => isPart(exchange, me));
const isGift = ({ me }: Call, { giverId }: Exchange) => giverId === me.id;

// Lists of chats

const latestFirst = (exchanges: Exchange[]) =>
  exchanges.sort((one, other) => lastMessageAt(other) - lastMessageAt(one));

function closeChat(call: Call) {
  const exchange = exchangeOfChat(call);
  withdraw(call.state, call.me, exchange, '');
}

function listEntry(call: Call, exchange: Exchange): RequestListEntry {
  const { state, me } = call;
  const unread = unreadOf(exchange, me.id);
  const ended = exchange.completedAt ? 'completed' : 'cancelled';
  const { name, photos = [] } = giftSummary(call, find(state.items, exchange.giftId));
  return {
    id: exchange.id,
    chatId: exchange.chatId,
    statusGroup: unread ? 'unread' : isLive(exchange) ? 'active' : ended,
    user: memberSummary(call, find(state.members, otherOf(exchange, me.id))),
    lastMessageAt: timeOf(lastMessageAt(exchange)),
    chat: { unread },
    product: { name, photos },
  };
}

/** The two summaries name the sides crosswise: the second has the gifts under `starter_unread`. */
const chatSummary =
  (isCrossed: boolean) =>
  (call: Call): ChatSummary => {
    const unreadIn = (exchanges: Exchange[]) =>
      exchanges.reduce((sum, exchange) => sum + unreadOf(exchange, call.me.id), 0);
    const gifts = mine(call).filter((exchange) => isGift(call, exchange));
    const wishes = mine(call).filter((exchange) => !isGift(call, exchange));
    const [ofGifts, ofWishes] = [unreadIn(gifts), unreadIn(wishes)];
    return {
      unread: ofGifts + ofWishes,
      starter_unread: isCrossed ? ofGifts : ofWishes,
      recipient_unread: isCrossed ? ofWishes : ofGifts,
      products: gifts.filter(isLive).length,
      wishes: wishes.filter(isLive).length,
    };
  };

const awaitingRating = (call: Call) =>
  mine(call).filter((exchange) => statusFor(exchange, call.me.id) === 'delivered');

export const exchangeRoutes: Routes = {
  'POST /api/product/:id/request': (call) => {
    const gift = itemOf(call, 'product');
    if (!canSee(call.state, call.me, gift)) refuse(403);
    const message = textOf(call.body.message).trim();
    const bid = numberOf(call.body.bid, Number.NaN);
    return requestView(call, request(call.state, call.me, gift, message, bid));
  },
  'GET /api/product/:id/request/pending': (call) =>
    exchangesOf(call.state, myItemOf(call, 'product'))
      .filter((exchange) => isLive(exchange) && exchange.isApproved)
      .map((exchange) => requestView(call, exchange)),
  'POST /api/product/:id/request/approve': (call) => {
    for (const exchange of exchangesOf(call.state, myItemOf(call, 'product'))) {
      exchange.isApproved = true;
    }
  },
  'POST /api/wish/:id/offer': (call) => {
    const { state, me, body } = call;
    const gift = find(state.items, body.product_id);
    const exchange = offer(state, me, itemOf(call, 'wish'), gift, textOf(body.message).trim());
    return requestView(call, exchange);
  },
  'GET /api/wish/:id/offers': (call) =>
    exchangesOf(call.state, myItemOf(call, 'wish'))
      .filter(isLive)
      .map((exchange) => requestView(call, exchange)),

  'GET /api/product-request/list/v2': (call) =>
    pageOf(
      latestFirst(mine(call).filter((one) => isGift(call, one) === (call.query.type !== 'WISHES'))),
      call.query,
      12,
    ).map((exchange) => listEntry(call, exchange)),
  'GET /api/product-request/pending-rating': (call) =>
    awaitingRating(call).map((exchange) => requestView(call, exchange)),
  'GET /api/product-request/pending-rating/first': (call) => {
    const [first] = awaitingRating(call);
    return first ? requestView(call, first) : null;
  },
  'GET /api/product-request/:id/v2': step(() => {}),
  'PUT /api/product-request/:id/accept': step(({ state, me }, one) => accept(state, me, one)),
  'PUT /api/product-request/:id/seen': step(({ me }, exchange) => {
    if (makerOf(exchange) !== me.id) exchange.isSeen = true;
  }),
  'DELETE /api/product-request/:id': end,
  'DELETE /api/product-request/:id/cancel': end,
  'POST /api/product-request/:id/enable-award': step(() => {}),
  'PUT /api/product-request/:id/confirm-delivery': step(({ state, me }, exchange) =>
    confirm(state, me, exchange),
  ),
  'POST /api/product-request/:id/rate': step(({ state, me, body }, exchange) =>
    rate(state, me, exchange, { stars: numberOf(body.stars), text: textOf(body.text) }),
  ),
  'POST /api/product-request/:id/thank': step(({ state, me, body }, exchange) => {
    const badges = [...new Set(listOf(body.badges).map((badge) => numberOf(badge)))];
    const isKnown = badges.every((badge) => Number.isInteger(badge) && badge >= 1 && badge <= 6);
    const extraPoints = numberOf(body.extraPoints);
    if (!isKnown || badges.length > 3 || !Number.isInteger(extraPoints) || extraPoints < 0) {
      refuse(422);
    }
    thank(state, me, exchange, { text: textOf(body.text), badges, extraPoints });
  }),
  'POST /api/product-request/:id/no-thank': step(({ state, me, body }, exchange) =>
    refuseThanks(state, me, exchange, textOf(body.reason)),
  ),
  'POST /api/product-request/:id/report': (call) => {
    const { state, me, body } = call;
    const exchange = exchangeOf(call);
    const who = otherOf(exchange, me.id);
    const message = textOf(body.message);
    state.reports.push({ by: me.id, who, type: textOf(body.type), message });
    if (isLive(exchange) && !isDelivered(exchange)) withdraw(state, me, exchange, '');
  },

  'GET /api/chat/list': (call) => latestFirst(mine(call)).map((one) => listEntry(call, one)),
  'POST /api/chat/:id/close': closeChat,
  'POST /api/chat/:id/delete': closeChat,
  'GET /api/chat/summary': chatSummary(false),
  'GET /api/chat/summary-v2': chatSummary(true),
  'GET /api/chat/:id/request': (call) => {
    const exchange = exchangeOfChat(call);
    exchange.read[sideOf(exchange, call.me.id)] = exchange.messages.at(-1)?.id ?? 0;
    return requestView(call, exchange);
  },
  'POST /api/chat/:id/message': (call) => {
    const { state, me, body } = call;
    const exchange = exchangeOfChat(call);
    const text = textOf(body.text).trim();
    if (!text) refuse(422);
    const isBlocked = friendshipStatus(state, me.id, otherOf(exchange, me.id))?.match(/block/i);
    if (isBlocked || ['offering', 'rejected', 'cancelled'].includes(exchange.stage)) refuse(403);
    say(state, exchange, me.id, text);
    return chatView(call, exchange);
  },
};
