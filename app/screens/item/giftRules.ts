import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import type { Product, RequestStatus, UserProfile } from '../../core/records';
import { hoursUntil } from '../../core/relativeTime';
import { PRODUCT } from '../../core/statuses';
import type { TextKey } from '../../core/texts/trans';
import { isMine } from './itemRules';

type Gift = Pick<
  Product,
  | 'user'
  | 'status'
  | 'wish'
  | 'requestCount'
  | 'openForRequests'
  | 'overRequested'
  | 'available_at'
  | 'myRequest'
  | 'primaryRequest'
>;
type Member = Pick<UserProfile, 'id' | 'anonymous' | 'canRequest'>;

/** The member may ask again after these. */
const ended: RequestStatus[] = ['cancelled', 'rejected'];
const isEnded = ({ status }: { status: RequestStatus }) => ended.includes(status);

export const isOffered = (gift: Gift, mine: boolean) =>
  mine && gift.status === PRODUCT.OFFERED && Boolean(gift.wish);

/** Given away or withdrawn without anybody having asked for it. */
export const isArchivedUnasked = ({ status, myRequest, primaryRequest }: Gift) =>
  status === PRODUCT.ARCHIVED && !myRequest && !primaryRequest;

/** What the foot of a gift's page holds; nothing at all where the member can do nothing. */
export function footerOf(gift: Gift, me: Pick<Member, 'id'> | null) {
  const mine = isMine(gift, me);
  const { myRequest, primaryRequest } = gift;
  const request = myRequest ?? primaryRequest;
  const offered = isOffered(gift, mine);
  const parts = {
    /** The request whose progress shows. */
    tracked: request && !isEnded(request) ? request : undefined,
    offered,
    interested: mine && !offered && gift.requestCount > 0,
    mayRequest: !mine && (!myRequest || isEnded(myRequest)) && gift.openForRequests,
  };
  return Object.values(parts).some(Boolean) ? parts : undefined;
}

const { giftProcess } = analytics.events;

export interface Warning {
  title?: TextKey;
  text: TextKey;
  goOn: TextKey;
  stop?: TextKey;
}
interface Obstacle {
  name: 'anonymous' | 'tooManyGifts' | 'overRequested' | 'inactiveOwner' | 'newGift';
  event?: AnalyticsEvent;
  isMet: (gift: Gift, me: Member) => boolean;
  /** Only asks to think again: the member may go on. */
  warning?: Warning;
}

/** What may stand between a member and the request for a gift, in the order in which it's told. */
const obstacles: Obstacle[] = [
  { name: 'anonymous', isMet: (_, me) => Boolean(me.anonymous) },
  {
    name: 'tooManyGifts',
    event: giftProcess.clickRequestCantRequest,
    isMet: (_, me) => !me.canRequest,
  },
  {
    name: 'overRequested',
    event: giftProcess.clickRequestOverRequested,
    isMet: ({ overRequested }) => overRequested,
    warning: {
      title: 'product.showTooManyRequestsModal.title',
      text: 'product.showTooManyRequestsModal.text',
      goOn: 'product.showTooManyRequestsModal.continue',
      stop: 'product.showTooManyRequestsModal.stop',
    },
  },
  {
    name: 'inactiveOwner',
    event: giftProcess.clickRequestInactiveUser,
    isMet: ({ user }) => !user.activeRecently,
    warning: {
      text: 'product.showInactiveRecentlyModal.text',
      goOn: 'product.showInactiveRecentlyModal.continue',
    },
  },
  {
    name: 'newGift',
    event: giftProcess.clickRequestNewProduct,
    isMet: ({ available_at }) => hoursUntil(available_at) > 0,
    warning: {
      title: 'product.showNewProductModal.title',
      text: 'product.showNewProductModal.text',
      goOn: 'product.showNewProductModal.continue',
    },
  },
];

/** The first of them. */
export const obstacleOf = (gift: Gift, me: Member) =>
  obstacles.find(({ isMet }) => isMet(gift, me));
