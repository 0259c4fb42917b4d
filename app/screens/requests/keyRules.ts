import type { ProductSummary, UserProfile } from '../../core/records';

type Gift = Pick<ProductSummary, 'requiredPoints'>;
type Member = Pick<UserProfile, 'availableBalance'> | null;

/** Whether the member can ask for the gift; what answers a wish costs nothing. */
export const canPay = ({ requiredPoints }: Gift, me: Member, isWish = false) =>
  isWish || (me?.availableBalance ?? 0) >= requiredPoints;

/** Which note tells what the request costs. */
export function keyNoteOf(gift: Gift, me: Member, isWish = false) {
  if (isWish) return 'isWish';
  if (!canPay(gift, me)) return 'zeroPoints';
  return gift.requiredPoints > 0 ? 'onePointRequired' : 'zeroPointRequired';
}
