import { isLive, type Role, stageOf } from '../../core/exchange';
import type { ProductRequest, UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';

/** The member at the other end. */
export const otherIn = ({ chat }: Pick<ProductRequest, 'chat'>, role: Role) =>
  role === 'giver' ? chat.starter : chat.recipient;

/** One of the two wants nothing more from the other. */
export const isBlocked = ({ friendshipStatus }: Pick<UserSummary, 'friendshipStatus'>) =>
  friendshipStatus === 'blocked' || friendshipStatus === 'blocker';
/** Where each has blocked the other nothing is written either, but what was agreed can be called off. */
export const isSilenced = (other: Pick<UserSummary, 'friendshipStatus'>) =>
  isBlocked(other) || other.friendshipStatus === 'mutuallyBlocked';

type Waiting = Pick<ProductRequest, 'status' | 'remainingDays' | 'accepted' | 'approved'> & {
  product: Partial<ProductRequest['product']>;
};

/** What the member is told about a request, or an offer, that still waits for its answer. */
export function expiryNote(request: Waiting, role: Role, user: string) {
  const { remainingDays: count = 0, accepted, approved, product } = request;
  const { expires } = stageOf(request.status);
  if (!expires || (expires === 'request' && accepted)) return undefined;
  if (count <= 1) return trans(`chat.expiration.${expires}.${role}.hours`);
  if (expires === 'offer' || role === 'giver' || approved) {
    return trans(`chat.expiration.${expires}.${role}.days`, { count });
  }
  return product.overRequested
    ? trans('chat.tooManyRequests', { user })
    : trans('chat.approval.visibility', { user });
}

type Priced = Pick<ProductRequest, 'status' | 'accepted' | 'payment'> & {
  product?: { price: number };
  wish?: { price: number };
};

/** The euros that the member has to pay now. */
export function amountDue({ status, accepted, payment, product, wish }: Priced, role: Role) {
  const ofGift = product?.price ?? 0;
  const ofWish = wish?.price ?? 0;
  const isDue = role === 'giver' ? ofWish > 0 && status !== 'offering' : ofGift > 0 && accepted;
  return isDue && isLive(status) && payment?.status !== 'succeeded' ? Math.max(ofGift, ofWish) : 0;
}

const address = /((?:https?:\/\/|www\.)\S*[^\s.,;:!?¡¿'"()[\]«»…])/i;

/** Cuts a message at the web addresses in it: each second part is one. */
export const cutAtLinks = (text: string) => text.split(address);
export const linkTo = (link: string) => (/^www/i.test(link) ? `https://${link}` : link);
