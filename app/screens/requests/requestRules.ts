import { type Id, type ProductRequest, type ProductSummary, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';

/** The requests before and after one. */
export function neighboursOf(requests: ProductRequest[], id: Id) {
  const at = requests.findIndex((request) => sameId(request.id, id));
  return { left: requests[at - 1], right: at < 0 ? undefined : requests[at + 1] };
}

/**
 * The request that the list leads to by itself: the one asked for, or the only one, unless the member
 * is on the way back and has seen that.
 */
export function toOpen(
  requests: ProductRequest[],
  wanted: { id: Id } | null | undefined,
  isWayBack: boolean,
) {
  const isOnlyOne = requests.length === 1;
  const asked = requests.find(({ id }) => sameId(id, wanted?.id));
  const request = asked ?? (isOnlyOne && !isWayBack ? requests[0] : undefined);
  return request && { request, isOnlyOne };
}

/** Whether the gift is promised to another member, so that this request can't be accepted. */
export const isTaken = (
  { status }: Pick<ProductRequest, 'status'>,
  { reserved, multiple }: Pick<ProductSummary, 'reserved' | 'multiple'>,
) => status === 'requested' && Boolean(reserved) && !multiple;

type Waiting = Pick<ProductRequest, 'status' | 'accepted' | 'remainingDays'>;

export const daysLeft = (texts: 'requestList.requester' | 'offerList.offerer', days: number) =>
  days > 1 ? trans(`${texts}.days`, { days }) : trans(`${texts}.hours`);

/** How long the giver has to decide. */
export function deadlineOf({ status, accepted, remainingDays: days }: Waiting) {
  const isOpen = !accepted && (status === 'requested' || status === 'confirmed_by_receiver');
  return isOpen ? daysLeft('requestList.requester', days) : undefined;
}
