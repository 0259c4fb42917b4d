/*
 * Turns stored exchanges into the chats, requests and handshakes that the app receives, each
 * worded for the member who calls. A request contains its chat and reuses the people and the gift
 * already built for it. Records point at each other by id, and a lookup that finds nothing ends
 * the whole answer in a 404. Nothing here changes the state.
 */
import type { Chat, Handshake, ProductRequest, Rating } from '../../app/core/records';
import type { Call } from '../http';
import { daysLeft, sideOf, statusFor } from '../rules/exchange';
import { type Exchange, find, type Side, type StoredHandshake } from '../state';
import { giftSummary, slugOf, wishSummary } from './itemCards';
import { dateOf, memberResume, memberSummary, timeOf } from './members';

/**
 * Needs message ids that grow with time, as State.newId gives them. With 40 as the last one read,
 * messages 41 from the other side, 42 from the member and 43 from the service make 2. Notes of the
 * service count for both sides, as their sender 0 is no member's id.
 */
export const unreadOf = (exchange: Exchange, member: number) => {
  const read = exchange.read[sideOf(exchange, member)];
  return exchange.messages.filter(({ id, from }) => id > read && from !== member).length;
};

export function chatView(call: Call, exchange: Exchange): Chat & { seen: boolean } {
  const member = (id: number) => memberSummary(call, find(call.state.members, id));
  return {
    id: exchange.chatId,
    starter: member(exchange.receiverId),
    recipient: member(exchange.giverId),
    subject: { product: giftSummary(call, find(call.state.items, exchange.giftId)) },
    messages: exchange.messages.map(({ id, from, text, at }) => ({
      id,
      text,
      system: !from,
      from: { id: from },
      created_at: timeOf(at),
    })),
    unread: unreadOf(exchange, call.me.id),
    seen: exchange.isSeen,
  };
}

export function requestView(call: Call, exchange: Exchange): ProductRequest {
  const { state, me } = call;
  const chat = chatView(call, exchange);
  // Undefined until that side has rated. The judge comes from the chat, where the starter is
  // always the receiver and the recipient the giver, whoever wrote first.
  const ratingBy = (side: Side): Rating | undefined =>
    exchange.ratings[side] && {
      ...exchange.ratings[side],
      judge: side === 'giver' ? chat.recipient : chat.starter,
    };
  const { thanks, noThanks, wishId } = exchange;
  // The owner of a wish looks at who offers, all others at who asks.
  const isForWishOwner = wishId && exchange.receiverId === me.id;
  const shown = isForWishOwner ? exchange.giverId : exchange.receiverId;
  return {
    id: exchange.id,
    status: statusFor(exchange, me.id),
    user: memberResume(call, find(state.members, shown)),
    message: exchange.message,
    bid: exchange.bid,
    ...(wishId && { wishId, wish: wishSummary(call, find(state.items, wishId)) }),
    product: chat.subject.product,
    chat,
    seen: exchange.isSeen,
    accepted: exchange.stage === 'accepted',
    approved: exchange.isApproved,
    remainingDays: daysLeft(state, exchange),
    ...(exchange.isPaid && { payment: { status: 'succeeded' } }),
    giverRating: ratingBy('giver'),
    receiverRating: ratingBy('receiver'),
    receiverThankYou: thanks && { ...thanks, judge: chat.starter },
    receiverNoThankYou: noThanks ? { text: noThanks, judge: chat.starter } : undefined,
  };
}

/** A completed exchange as one side received it: what the other one said about it. */
export function handshakeView(call: Call, handshake: StoredHandshake): Handshake {
  const { state, me, address } = call;
  const exchange = find(state.exchanges, handshake.exchangeId);
  const hasGiven = handshake.side === 'giver';
  const judge = find(state.members, hasGiven ? exchange.receiverId : exchange.giverId);
  // Each side is shown the other's verdict, so a giver's handshake takes the rating written by the
  // receiver.
  const rating = exchange.ratings[hasGiven ? 'receiver' : 'giver'];
  // Only the giver is thanked; on the receiver's handshake this stays empty even if the exchange
  // has a thank-you.
  const thankText = (hasGiven && exchange.thanks?.text) || '';
  const gift = giftSummary(call, find(state.items, exchange.giftId));
  const { id, name, picture } = memberSummary(call, judge);
  // Keys count from this side's view: a giver with a reward of 3 gets 3, a receiver who bid 5 gets
  // -5. The text prefers the thank-you and falls back to the rating when that is empty.
  return {
    id: handshake.id,
    type: hasGiven ? 'product' : 'wish',
    judge: { id, name, picture },
    product: { ...gift, photo: String(gift.photo ?? '') },
    text: thankText || rating?.text || '',
    ratingText: rating?.text ?? '',
    thankText,
    stars: rating?.stars ?? 0,
    badges: (hasGiven && exchange.thanks?.badges) || [],
    amount: hasGiven ? exchange.reward : -exchange.bid,
    date: dateOf(exchange.completedAt ?? 0),
    url: address(`/yb/h/${slugOf({ id: handshake.id, title: gift.name })}`),
    likes: handshake.likedBy.size,
    liked: handshake.likedBy.has(me.id),
  };
}
