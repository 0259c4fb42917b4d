import type { RequestStatus } from '../../app/core/records';
import { refuse } from '../http';
import { day, type Exchange, find, type Item, type Member, type Side, type State } from '../state';
import { exchangesOf, isOpen, primaryOf } from './items';
import { availableKeys, isDelivered, isLive, moveKeys } from './keys';
import { dropCards, tell } from './news';
import { areFriends, isBlockBetween } from './relations';

export const sideOf = ({ giverId }: Exchange, member: number): Side =>
  giverId === member ? 'giver' : 'receiver';
export const otherOf = (exchange: Exchange, member: number) =>
  exchange.giverId === member ? exchange.receiverId : exchange.giverId;

export const lastMessageAt = ({ messages, stageAt }: Exchange) => messages.at(-1)?.at ?? stageAt;

const hasRated = ({ ratings, thanks, noThanks }: Exchange, side: Side) =>
  Boolean(ratings[side] && (side === 'giver' || thanks || noThanks));

/** Each side sees the status that tells what it has to do next. */
export function statusFor(exchange: Exchange, member: number): RequestStatus {
  const { stage, completedAt, confirmed } = exchange;
  if (stage !== 'accepted') return stage;
  if (completedAt) return 'completed';
  if (hasRated(exchange, sideOf(exchange, member))) return 'rated';
  if (isDelivered(exchange)) return 'delivered';
  if (confirmed.giver) return 'confirmed_by_giver';
  return confirmed.receiver ? 'confirmed_by_receiver' : 'accepted';
}

export const mostRequests = 12;
const daysToAnswer = 7;

export const daysLeft = (state: State, { stageAt }: Exchange) =>
  Math.max(0, Math.ceil(daysToAnswer - (state.now() - stageAt) / day));

const giftOf = ({ items }: State, { giftId }: Exchange) => find(items, giftId);

export function say(state: State, exchange: Exchange, from: number, text: string) {
  if (!text) return;
  const id = state.newId();
  exchange.messages.push({ id, from, text, at: state.now() });
  if (from) exchange.read[sideOf(exchange, from)] = id;
}

function tellAbout(
  state: State,
  exchange: Exchange,
  from: number,
  news: { name: string; body: string; label: string; link?: string },
) {
  const author = find(state.members, from);
  tell(state, find(state.members, otherOf(exchange, from)), author, {
    link: `chat/${exchange.chatId}`,
    ...news,
  });
}

function start(state: State, gift: Item, receiverId: number, given: Partial<Exchange>): Exchange {
  const exchange: Exchange = {
    id: state.newId(),
    chatId: state.newId(),
    giftId: gift.id,
    giverId: gift.ownerId,
    receiverId,
    message: '',
    bid: 0,
    stage: 'requested',
    stageAt: state.now(),
    confirmed: { giver: false, receiver: false },
    ratings: {},
    reward: 0,
    isSeen: false,
    isApproved: true,
    isPaid: false,
    messages: [],
    read: { giver: 0, receiver: 0 },
    ...given,
  };
  state.exchanges.push(exchange);
  return exchange;
}

/** More open requests than this, and a member has to give before asking for more. */
const mostOpenRequests = 10;
/** The gifts that the member has asked for and not got yet. */
export const requestsBy = ({ exchanges }: State, { id }: Member) =>
  exchanges.filter((one) => one.receiverId === id && isLive(one) && !one.wishId);
export const mayRequest = (state: State, member: Member) =>
  requestsBy(state, member).length < mostOpenRequests;

/** What a gift costs a member: friends give theirs without keys. */
export const keysNeeded = (state: State, { urgent, ownerId }: Item, member: Member) =>
  urgent || areFriends(state, ownerId, member.id) ? 0 : 1;

/** Asks for a gift; whoever was offered it for a wish takes the offer by this, without keys. */
export function request(state: State, member: Member, gift: Item, message: string, bid: number) {
  const forMember = state.exchanges.filter(
    ({ giftId, receiverId }) => giftId === gift.id && receiverId === member.id,
  );
  const present = forMember.find(isLive);
  if (present?.stage === 'offering') {
    Object.assign(present, { stage: 'requested', stageAt: state.now(), message, isSeen: false });
    say(state, present, member.id, message);
    tellAbout(state, present, member.id, {
      name: 'offer-taken',
      body: `quiere el regalo que le ofreciste: ${gift.title}.`,
      label: 'Ver chat',
    });
    return present;
  }
  if (present) refuse(409, { error: 'requested', message: 'Ya has pedido este regalo.' });
  if (
    gift.ownerId === member.id ||
    gift.visibleOnlyForOffers ||
    !isOpen(state, gift) ||
    isBlockBetween(state, gift.ownerId, member.id)
  ) {
    refuse(403, { error: 'closed', message: 'Este regalo no admite solicitudes.' });
  }
  const needed = keysNeeded(state, gift, member);
  if (bid < needed && forMember.some(({ wishId }) => wishId)) {
    refuse(409, { error: 'offer', message: 'Esta oferta ya no está disponible.' });
  }
  if (!mayRequest(state, member)) {
    refuse(403, { error: 'requests', message: 'Tienes demasiadas solicitudes abiertas.' });
  }
  if (!Number.isInteger(bid) || bid < needed) {
    refuse(422, { error: 'bid', message: 'Este regalo requiere una llave.' });
  }
  if (bid > availableKeys(state, member)) {
    refuse(422, { error: 'keys', message: 'No tienes llaves suficientes.' });
  }
  const isApproved = exchangesOf(state, gift).filter(isLive).length < mostRequests;
  const exchange = start(state, gift, member.id, { message, bid, isApproved });
  say(state, exchange, member.id, message);
  tellAbout(state, exchange, member.id, {
    name: 'request',
    body: `quiere tu regalo: ${gift.title}.`,
    label: 'Ver',
    link: `product-requests/${gift.id}`,
  });
  return exchange;
}

/** Offers one of the member's gifts for somebody's wish. */
export function offer(state: State, member: Member, wish: Item, gift: Item, message: string) {
  if (gift.ownerId !== member.id || wish.ownerId === member.id) refuse(403);
  if (isBlockBetween(state, wish.ownerId, member.id)) refuse(403);
  const isOffered = state.exchanges.some(
    (exchange) => exchange.giftId === gift.id && exchange.wishId === wish.id && isLive(exchange),
  );
  if (isOffered) {
    refuse(400, { error: 'offered', message: 'Ya has ofrecido este regalo para este deseo.' });
  }
  if (!isOpen(state, wish) || !isOpen(state, gift)) {
    refuse(400, { error: 'closed', message: 'El regalo o el deseo ya no están disponibles.' });
  }
  const exchange = start(state, gift, wish.ownerId, {
    wishId: wish.id,
    stage: 'offering',
    message,
  });
  say(state, exchange, member.id, message);
  tellAbout(state, exchange, member.id, {
    name: 'offer',
    body: `te ofrece ${gift.title} para tu deseo: ${wish.title}.`,
    label: 'Ver',
    link: `wish-offers/${wish.id}`,
  });
  return exchange;
}

export function accept(state: State, member: Member, exchange: Exchange) {
  if (exchange.giverId !== member.id) refuse(403);
  const gift = giftOf(state, exchange);
  if (exchange.stage !== 'requested') refuse(409);
  if (primaryOf(state, gift) && !gift.multiple) {
    refuse(409, { error: 'reserved', message: 'Ya has reservado este regalo.' });
  }
  Object.assign(exchange, { stage: 'accepted', stageAt: state.now(), isSeen: true });
  const { name } = find(state.members, exchange.receiverId);
  say(state, exchange, 0, `Regalo reservado para ${name}. Acordad aquí la entrega.`);
  tellAbout(state, exchange, member.id, {
    name: 'accepted',
    body: `te ha reservado su regalo: ${gift.title}.`,
    label: 'Ver chat',
  });
}

/** Keys are spent with the request, whether or not the gift is obtained. */
function spendKeys(state: State, exchange: Exchange) {
  const gift = giftOf(state, exchange);
  moveKeys(state, find(state.members, exchange.receiverId), {
    type: 'request-points',
    amount: -exchange.bid,
    reason: gift.title,
    image: gift.photos[0]?.url,
    sourceId: exchange.receiverId,
    destId: exchange.giverId,
  });
}

function end(state: State, exchange: Exchange, stage: 'rejected' | 'cancelled' | 'closed') {
  spendKeys(state, exchange);
  Object.assign(exchange, { stage, stageAt: state.now() });
  // Where many want a gift, its owner sees the next one in the place of one who has gone.
  if (!exchange.isApproved) return;
  const waiting = state.exchanges.find(
    (other) => other.giftId === exchange.giftId && isLive(other) && !other.isApproved,
  );
  if (waiting) waiting.isApproved = true;
}

/** Who asks for the gift, or offers it for a wish. */
export const makerOf = ({ stage, giverId, receiverId }: Exchange) =>
  stage === 'offering' ? giverId : receiverId;

/** The maker cancels the request or offer; the other side rejects it. */
export function withdraw(state: State, member: Member, exchange: Exchange, reason: string) {
  if (!isLive(exchange) || isDelivered(exchange)) refuse(409);
  end(state, exchange, makerOf(exchange) === member.id ? 'cancelled' : 'rejected');
  say(state, exchange, member.id, reason);
  tellAbout(state, exchange, member.id, {
    name: 'withdrawn',
    body: `no sigue adelante con ${giftOf(state, exchange).title}.`,
    label: 'Ver chat',
  });
}

/** Ends what still runs about an item, but for the one exchange that has it, and offers it no more. */
export function closeAll(state: State, item: Item, except?: Exchange) {
  dropCards(state, `${item.kind}/${item.id}`);
  for (const exchange of exchangesOf(state, item)) {
    if (exchange === except || !isLive(exchange)) continue;
    end(state, exchange, 'closed');
    say(state, exchange, 0, 'Este regalo o deseo ya no está disponible.');
  }
}

const keysForGiving = 3;
/** More gifts to one person than this bring no further keys. */
const rewardedGifts = 3;

function deliver(state: State, exchange: Exchange) {
  const { giverId, receiverId } = exchange;
  const gift = giftOf(state, exchange);
  const earlier = state.exchanges.filter(
    (one) => one.giverId === giverId && one.receiverId === receiverId && one.reward,
  );
  spendKeys(state, exchange);
  exchange.reward = earlier.length < rewardedGifts ? keysForGiving : 0;
  moveKeys(state, find(state.members, giverId), {
    type: 'request-points',
    amount: exchange.reward,
    reason: gift.title,
    image: gift.photos[0]?.url,
    sourceId: giverId,
    destId: receiverId,
  });
  say(state, exchange, 0, 'Entrega confirmada. ¡Gracias por compartir!');
  if (!gift.multiple) closeAll(state, gift, exchange);
}

export function confirm(state: State, member: Member, exchange: Exchange) {
  if (exchange.stage !== 'accepted') refuse(409);
  if (isDelivered(exchange)) return;
  exchange.confirmed[sideOf(exchange, member.id)] = true;
  if (isDelivered(exchange)) deliver(state, exchange);
  tellAbout(state, exchange, member.id, {
    name: 'delivery',
    body: `ha confirmado la entrega de ${giftOf(state, exchange).title}.`,
    label: 'Ver chat',
  });
}

/** An exchange is complete, and becomes a handshake of both, once both have said how it was. */
function completeIfRated(state: State, exchange: Exchange) {
  const { id, giverId, receiverId, completedAt } = exchange;
  if (completedAt || !isDelivered(exchange)) return;
  if (!hasRated(exchange, 'giver') || !hasRated(exchange, 'receiver')) return;
  exchange.completedAt = state.now();
  const handshake = (side: Side, memberId: number) => ({
    id: state.newId(),
    exchangeId: id,
    side,
    memberId,
    likedBy: new Set<number>(),
  });
  state.handshakes.push(handshake('giver', giverId), handshake('receiver', receiverId));
}

/** May come twice: the rating is sent again when the thanks that follow it failed. */
export function rate(
  state: State,
  member: Member,
  exchange: Exchange,
  rating: { stars: number; text: string },
) {
  const side = sideOf(exchange, member.id);
  if (exchange.stage !== 'accepted' || !exchange.confirmed[side]) refuse(409);
  if (!Number.isInteger(rating.stars) || rating.stars < 1 || rating.stars > 5) refuse(422);
  if (!exchange.ratings[side]) {
    tellAbout(state, exchange, member.id, {
      name: 'rated',
      body: 'te ha valorado.',
      label: 'Ver',
      link: `rate/${exchange.id}`,
    });
  }
  exchange.ratings[side] = rating;
  completeIfRated(state, exchange);
}

export function thank(
  state: State,
  member: Member,
  exchange: Exchange,
  thanks: { text: string; badges: number[]; extraPoints: number },
) {
  if (exchange.receiverId !== member.id) refuse(403);
  if (!exchange.ratings.receiver) refuse(409);
  const extra = exchange.thanks ? 0 : thanks.extraPoints;
  if (extra > availableKeys(state, member)) refuse(422);
  giveKeys(state, member, find(state.members, exchange.giverId), extra, 'receiver-donation');
  exchange.thanks = { ...thanks, extraPoints: exchange.thanks?.extraPoints ?? extra };
  exchange.noThanks = undefined;
  completeIfRated(state, exchange);
}

export function refuseThanks(state: State, member: Member, exchange: Exchange, reason: string) {
  if (exchange.receiverId !== member.id) refuse(403);
  if (!exchange.ratings.receiver) refuse(409);
  if (!exchange.thanks) exchange.noThanks = reason || 'Sin motivo';
  completeIfRated(state, exchange);
}

export function giveKeys(
  state: State,
  from: Member,
  to: Member,
  amount: number,
  type = 'user-donation',
) {
  const movement = { type, reason: 'Llaves de regalo', sourceId: from.id, destId: to.id };
  const image = `points-${amount}`;
  moveKeys(state, from, { ...movement, image, amount: -amount });
  moveKeys(state, to, { ...movement, image, amount });
}

/** Requests and offers that nobody answered in a week are cancelled. */
export function cancelUnanswered(state: State) {
  for (const exchange of state.exchanges) {
    const isWaiting = exchange.stage === 'offering' || exchange.stage === 'requested';
    if (isWaiting && !daysLeft(state, exchange)) {
      end(state, exchange, 'cancelled');
      say(state, exchange, 0, 'La solicitud ha caducado sin respuesta.');
    }
  }
}
