import { rankOf } from '../karma';
import type {
  ActivityItem,
  Group,
  Handshake,
  PaymentMethod,
  Product,
  ProductRequest,
  ProductSummary,
  UserProfile,
  UserSummary,
  Wish,
  WishSummary,
} from '../records';
import { answering } from './endpoint';

// A back-end may leave out what a record has none of, send null for it, or write a decimal as text.
// Each kind of record is read through one of these, so that nothing else has to ask.

type AsText<Value> = Value extends number ? string : never;
/** A record of which the fields named may be missing, and their numbers texts. */
type Gappy<Whole, Gaps extends keyof Whole> = Omit<Whole, Gaps> & {
  [Gap in Gaps]?: Whole[Gap] | AsText<Whole[Gap]> | null;
};

const numberOf = (given?: number | string | null) => Number(given) || 0;

const noExchanges = { total: 0, byProduct: 0, byWish: 0 };
/** A member of whom nothing is counted has none of it. */
function profileOf(member: Partial<UserProfile> & UserSummary): UserProfile {
  const keys = member.availableBalance ?? member.balance?.availableBalance ?? 0;
  return {
    ...member,
    fullname: member.fullname || member.name,
    karmaLevelNumber: member.karmaLevelNumber ?? rankOf(member.karmaLevel),
    rating: member.rating ?? 0,
    ratingCount: member.ratingCount ?? 0,
    thanksCount: member.thanksCount ?? 0,
    gratefulCount: member.gratefulCount ?? 0,
    thanksBadges: member.thanksBadges ?? [],
    activity: { giving: 0, wishing: 0, requesting: 0, ...member.activity },
    handshakes: { ...noExchanges, ...member.handshakes },
    groupshakes: { ...noExchanges, ...member.groupshakes },
    friendCount: member.friendCount ?? 0,
    availableBalance: keys,
    balance: { balance: keys, availableBalance: keys, availableKarmaBalance: 0, ...member.balance },
    metadata: member.metadata ?? [],
  };
}

type GiftCard = Gappy<ProductSummary, 'price' | 'requestCount'>;
const giftCardOf = (gift: GiftCard): ProductSummary => ({
  ...gift,
  price: numberOf(gift.price),
  requestCount: numberOf(gift.requestCount),
});
type WishCard = Gappy<WishSummary, 'price' | 'photo'>;
const wishCardOf = (wish: WishCard): WishSummary => ({
  ...wish,
  price: numberOf(wish.price),
  photo: wish.photo ?? [],
});

const giftOf = (
  gift: Gappy<Product, 'price' | 'requestCount' | 'photos' | 'visibleForGroups'>,
): Product => ({
  ...gift,
  price: numberOf(gift.price),
  requestCount: numberOf(gift.requestCount),
  photos: gift.photos ?? [],
  visibleForGroups: gift.visibleForGroups ?? [],
});
const wishOf = (wish: Gappy<Wish, 'price' | 'numOffers' | 'photo' | 'visibleForGroups'>): Wish => ({
  ...wish,
  price: numberOf(wish.price),
  numOffers: numberOf(wish.numOffers),
  photo: wish.photo ?? [],
  visibleForGroups: wish.visibleForGroups ?? [],
});

type Counted = Partial<Record<'price' | 'numRequests' | 'numOffers', number | string | null>>;
const activityOf = <Item extends Counted>(item: Item) => ({
  ...item,
  price: numberOf(item.price),
  numRequests: numberOf(item.numRequests),
  numOffers: numberOf(item.numOffers),
});

/** With what it is about. An answer to a step may tell only what has changed, and is laid over the rest. */
function requestOf(request: ProductRequest): ProductRequest {
  const { price, product, wish, chat } = request;
  const gift = chat?.subject?.product;
  return {
    ...request,
    ...(price !== undefined && { price: numberOf(price) }),
    ...(product && { product: giftCardOf(product) }),
    ...(wish && { wish: wishCardOf(wish) }),
    ...(gift && { chat: { ...chat, subject: { ...chat.subject, product: giftCardOf(gift) } } }),
  };
}

/** Who has said it may have left since. */
const handshakeOf = (handshake: Gappy<Handshake, 'judge' | 'badges'>): Handshake => ({
  ...handshake,
  judge: handshake.judge ?? { id: 0, name: '' },
  badges: handshake.badges ?? [],
});

export const groupOf = (group: Gappy<Group, 'private' | 'members'>): Group => ({
  ...group,
  private: group.private ?? true,
  members: (group.members ?? []).map((member) => ({
    ...member,
    status: member.status ?? 'accepted',
  })),
});

export interface CardsToPay {
  key: string;
  paymentMethods: PaymentMethod[];
}
export const cardsOf = (answer: Gappy<CardsToPay, 'paymentMethods'>): CardsToPay => ({
  ...answer,
  paymentMethods: answer.paymentMethods ?? [],
});

export const member = answering(profileOf);
export const gift = answering(giftOf);
export const wish = answering(wishOf);
/** As the searches bring them. */
export const giftCard = answering(giftCardOf);
export const wishCard = answering(wishCardOf);
/** Gifts and wishes in a member's own lists. */
export const activity = answering<ActivityItem>(activityOf);
/** Those with running exchanges also tell what the searches do. */
export const giftInProcess = answering<ActivityItem & ProductSummary>(activityOf);
export const request = answering(requestOf);
export const handshake = answering(handshakeOf);
export const group = answering(groupOf);
