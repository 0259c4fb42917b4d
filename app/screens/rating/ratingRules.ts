import type { Role } from '../../core/exchange';
import type { ProductRequest } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { badgesOf } from '../../core/thanks';

/** Of every text that members write about each other. */
export const longest = 350;
const mostBadges = 3;

/** Marks a badge or takes its mark away; one too many changes nothing. */
export function toggleBadge(badges: number[], id: number) {
  if (badges.includes(id)) return badges.filter((marked) => marked !== id);
  return badges.length < mostBadges ? [...badges, id] : badges;
}

/** Why a member doesn't thank; other reasons are written. */
export const noThanksReasons = [
  trans('rating.rateWhyNotThanks.option1'),
  trans('rating.rateWhyNotThanks.option2'),
  trans('rating.rateWhyNotThanks.option3'),
];

type Rated = Pick<
  ProductRequest,
  'giverRating' | 'receiverRating' | 'receiverThankYou' | 'receiverNoThankYou'
>;
const other = { giver: 'receiver', receiver: 'giver' } as const;

/** Whether the other side has rated too: then there is something to read. */
export const outcomeOf = (request: Rated, role: Role) =>
  request[`${other[role]}Rating`] ? 'done' : 'pending';

/** What the other side has left for the member. Only who gives is thanked. */
export function receivedBy(role: Role, request: Rated) {
  const rating = request[`${other[role]}Rating`];
  const { receiverThankYou, receiverNoThankYou } = role === 'giver' ? request : {};
  const thanks = receiverNoThankYou ? undefined : receiverThankYou;
  const written = receiverNoThankYou ?? receiverThankYou;
  return {
    stars: rating?.stars,
    text: rating?.text,
    thanks: written?.text,
    badges: badgesOf(thanks?.badges),
    extraPoints: thanks?.extraPoints ?? 0,
  };
}
