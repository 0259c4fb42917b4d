import { type Handshake, type Id, sameId } from '../../core/records';

/** Says who gave to whom: on one's own profile to or by oneself, elsewhere seen from outside. */
export function thanksLabel(
  { type, judge }: Pick<Handshake, 'type' | 'judge'>,
  { isMyProfile, myId }: { isMyProfile?: boolean; myId?: Id },
) {
  const isWish = type === 'wish';
  if (!isMyProfile && !sameId(judge.id, myId)) return 'profile.thanks.thirdPerson';
  return isWish === Boolean(isMyProfile) ? 'profile.thanks.youReceived' : 'profile.thanks.youGave';
}
