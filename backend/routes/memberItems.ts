/*
 * Lists a member's gifts, wishes and requests for the tabs of a profile, counts them for its
 * summary and groups running chats by item. Item lists start from itemsOf, which drops what the
 * caller may not see, and then pass the filter that the tab names. Gifts that a member asked for
 * stand among the wishes, so askedBy reads them from the exchanges and they are turned into rows
 * of the same shape. Requests that still run are kept from other callers, by a refusal or by
 * leaving them out. Nothing here changes the state.
 */
import type { ActivityItem } from '../../app/core/records';
import { type Call, pageOf, type Routes, refuse, textOf } from '../http';
import { lastMessageAt, otherOf, statusFor } from '../rules/exchange';
import { canSee, exchangesOf, hasEnded, isExpired, isOpen } from '../rules/items';
import { isLive } from '../rules/keys';
import { day, type Exchange, find, type Item, type Kind, type Member, type State } from '../state';
import { requestView, unreadOf } from '../views/exchanges';
import { activityItem, giftSummary } from '../views/itemCards';
import { memberOf } from './members';

/** Which items the tabs of a profile show. */
const filters: Record<string, (state: State, item: Item) => boolean> = {
  // A name that isn't in this table, such as "all", lets everything through in the lists, which
  // fall back to true.
  giving: (state, item) => !hasEnded(state, item) && !isExpired(state, item),
  wishing: (state, item) => !hasEnded(state, item) && !isExpired(state, item),
  // This tab and the next go by the exchanges, not by the item's age, so the tabs don't exclude
  // each other.
  process: (state, item) => exchangesOf(state, item).some(isLive),
  handshakes: (state, item) => exchangesOf(state, item).some(({ completedAt }) => completedAt),
  // Ended items are left out, so what has been given away doesn't turn up as expired later.
  expired: (state, item) => !hasEnded(state, item) && isExpired(state, item),
};

/**
 * Rejected items are hidden from their owner too. The sort works on the array that filter made, so
 * the order of state.items stays untouched.
 */
const itemsOf = ({ state, me }: Call, kind: Kind, owner: Member) =>
  state.items
    .filter((item) => item.kind === kind && item.ownerId === owner.id && !item.isDeleted)
    .filter((item) => !item.rejected && canSee(state, me, item))
    .filter((item) => !item.reportedBy.has(me.id))
    .sort((one, other) => other.publishedAt - one.publishedAt);

/** The member's requests for gifts; what was offered for a wish goes with the wish. */
const askedBy = ({ state }: Call, { id }: Member) =>
  state.exchanges.filter(({ receiverId, wishId }) => receiverId === id && !wishId).reverse();

/** Who asks for what is nobody else's business. */
const askedList = (fits: (exchange: Exchange) => boolean) => (call: Call) => {
  // Compares objects, not ids, so call.me must be the very object that state.members holds.
  if (memberOf(call) !== call.me) refuse(403);
  const asked = askedBy(call, call.me).filter(fits);
  return asked.map(({ giftId }) => giftSummary(call, find(call.state.items, giftId)));
};

/**
 * The row stands for a single request, so both status fields carry the same value, seen from the
 * receiver's side.
 */
function askedItem(call: Call, exchange: Exchange): ActivityItem {
  const status = statusFor(exchange, exchange.receiverId);
  const gift = activityItem(call, find(call.state.items, exchange.giftId));
  return { ...gift, requestStatus: status, primaryRequestStatus: status };
}

const giftsList = (filter: string) => (call: Call) =>
  pageOf(
    itemsOf(call, 'product', memberOf(call)).filter(
      (item) => filters[filter]?.(call.state, item) ?? true,
    ),
    call.query,
    10000,
  ).map((item) => activityItem(call, item));

/** Wishes stand among the gifts that the member asked for; what still runs only the member sees. */
function wishesList(filter: string) {
  // Tabs without an entry, such as "process" and "all", show live requests. A request has no place
  // under "wishing" or "expired", hence the two that refuse everything.
  const isAsked: Record<string, (exchange: Exchange) => boolean> = {
    handshakes: ({ completedAt }) => Boolean(completedAt),
    wishing: () => false,
    expired: () => false,
  };
  return (call: Call) => {
    const member = memberOf(call);
    const wishes = itemsOf(call, 'wish', member)
      .filter((item) => filters[filter]?.(call.state, item) ?? true)
      .map((item) => activityItem(call, item));
    // The first filter goes by tab, the second by who is looking. On somebody else's profile
    // "process" therefore keeps no requests, while "handshakes" can still show completed ones.
    const asked = askedBy(call, member)
      .filter(isAsked[filter] ?? isLive)
      .filter((exchange) => member === call.me || !isLive(exchange));
    // Paged only after joining, so that requests and wishes share one count, with the requests in
    // front.
    const all = [...asked.map((exchange) => askedItem(call, exchange)), ...wishes];
    return pageOf(all, call.query, 10000);
  };
}

// Chats by item

const isRecent = (state: State, exchange: Exchange) =>
  isLive(exchange) || (exchange.completedAt && state.now() - lastMessageAt(exchange) < 30 * day);

/** One row for each item about which the member is in touch with somebody, the latest first. */
function inProcess(call: Call, isMineToList: (exchange: Exchange) => number | false | undefined) {
  const { state, me, query } = call;
  // A Map keeps the order in which keys were first set, and exchanges arrive latest first. With
  // messages about item 7, then 3, then 7 again, the rows are 7 and 3, and 7 holds both of its
  // exchanges.
  const byItem = new Map<number, Exchange[]>();
  const recent = state.exchanges.filter((exchange) => isRecent(state, exchange));
  for (const exchange of recent.sort((one, other) => lastMessageAt(other) - lastMessageAt(one))) {
    // False or undefined means that the exchange doesn't belong in the caller's list.
    const id = isMineToList(exchange);
    if (id) byItem.set(id, [...(byItem.get(id) ?? []), exchange]);
  }
  return pageOf([...byItem], query, 12).map(([id, [latest, ...others]]) => {
    // An entry is made together with its first exchange, so the empty case is there for the types.
    const exchanges = latest ? [latest, ...others] : [];
    const item = find(state.items, id);
    // With several people asking, the row names the one from the latest chat.
    const other = latest && find(state.members, otherOf(latest, me.id));
    return {
      ...activityItem(call, item),
      name: other?.name,
      notifications: exchanges.reduce((sum, exchange) => sum + unreadOf(exchange, me.id), 0),
      lastChatId: latest?.chatId,
      activeRequests: exchanges.filter(isLive).length,
    };
  });
}

export const memberItemRoutes: Routes = {
  'GET /api/user/:id/summary': (call) => {
    const { state } = call;
    const count = (kind: Kind, asked = 0) => {
      const items = itemsOf(call, kind, memberOf(call));
      const countOf = (filter: string) =>
        items.filter((item) => filters[filter]?.(state, item)).length;
      // Requests are added here because the wishes tab lists them too: 2 wishes in process and 3
      // live requests give 5.
      return { inProcess: countOf('process') + asked, expired: countOf('expired') };
    };
    // What a member asks for concerns nobody else.
    const isMine = memberOf(call).id === call.me.id;
    const asked = isMine ? askedBy(call, call.me).filter(isLive).length : 0;
    return { summary: { gifts: count('product'), wishes: count('wish', asked) } };
  },
  'GET /api/user/:id/gifts': (call) => giftsList(textOf(call.query.state))(call),
  'GET /api/user/:id/give-list': giftsList('all'),
  'GET /api/user/:id/wishes': (call) => wishesList(textOf(call.query.state))(call),
  'GET /api/user/:id/wishes/list': wishesList('all'),
  'GET /api/user/:id/give-available-list': (call) => {
    if (memberOf(call) !== call.me) refuse(403);
    return itemsOf(call, 'product', call.me)
      .filter((item) => isOpen(call.state, item))
      .map((item) => (call.state.service.isSparse ? activityItem : giftSummary)(call, item));
  },
  'GET /api/user/:id/wish-list': askedList(isLive),
  'GET /api/user/:id/wish-list/archive': askedList((exchange) => !isLive(exchange)),
  'GET /api/product/inprocess': (call) =>
    inProcess(call, ({ giverId, giftId }) => giverId === call.me.id && giftId).map((row) => {
      const gift = find(call.state.items, row.id);
      // A row may rest on an exchange completed within the last 30 days, so this list can be
      // empty.
      const requests = exchangesOf(call.state, gift).filter(isLive);
      // The order of the spreads matters: the row's fields go over the summary's, and the gift's
      // title then replaces the other member's name that the row brought.
      return {
        ...giftSummary(call, gift),
        ...row,
        name: gift.title,
        requests: requests.map((one) => requestView(call, one)),
      };
    }),
  'GET /api/wish/inprocess': (call) =>
    inProcess(
      call,
      ({ receiverId, giftId, wishId }) => receiverId === call.me.id && (wishId ?? giftId),
    ),
};
