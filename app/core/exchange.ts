import { type Id, type ProductRequest, type RequestStatus, sameId } from './records';
import type { TextKey } from './texts/trans';

/** Who gives the gift, or gets it: because they asked for it, or wished for such a thing. */
export type Role = 'giver' | 'receiver';

/** The giver is the owner of the gift. */
export const roleIn = ({ product }: Pick<ProductRequest, 'product'>, me?: Id): Role =>
  sameId(product?.user_id, me) ? 'giver' : 'receiver';

/** How each side looks. */
export const roleLooks = {
  giver: { color: 'orange', icon: 'gift' },
  receiver: { color: 'pink', icon: 'wish' },
} as const;

/** What moves a request on, as the buttons call it. */
export interface RequestHandlers {
  /** Asks for the gift that was offered. */
  onBid: () => void;
  onAcceptRequest: () => void;
  /** Turns down what the other side made, for a reason from a list. */
  onRejectRequest: () => void;
  /** Takes back what the member made, with a message. */
  onRejectTrateRequest: () => void;
  onConfirmRequest: () => void;
  onRateRequest: () => void;
  onRateResult: () => void;
}
interface Action {
  text: TextKey;
  does: keyof RequestHandlers;
}
const ask: Action = { text: 'chat.request', does: 'onBid' };
const accept: Action = { text: 'chat.awardButton', does: 'onAcceptRequest' };
const reject: Action = { text: 'chat.requestRejectedGiver', does: 'onRejectRequest' };
const callOff: Action = { text: 'chat.rejectTreat', does: 'onRejectRequest' };
const withdraw: Action = { text: 'chat.offerRejectedGiver', does: 'onRejectTrateRequest' };
const cancel: Action = { text: 'chat.rejectTreat', does: 'onRejectTrateRequest' };
const confirm: Action = { text: 'chat.confirmDelivery', does: 'onConfirmRequest' };
const rate: Action = { text: 'chat.rate', does: 'onRateRequest' };
const seeRating: Action = { text: 'chat.viewRate', does: 'onRateResult' };

interface Stage {
  label: Record<Role, TextKey>;
  /** How much of the way to the handshake is done, in per cent. */
  progress: number;
  /** What each side may do now. */
  actions: Record<Role, Action[]>;
  /** Nothing can be written in the chat. */
  isSilent?: boolean;
  /** What comes to nothing if it isn't answered in time. */
  expires?: 'offer' | 'request';
  note?: Record<Role, TextKey>;
  /** How the page of the gift tells it; an ended request doesn't show there. */
  onGift?: { text: Record<Role, TextKey>; light: 'orange' | 'darkgray' | 'warning' | 'success' };
}
const both = <Value>(value: Value) => ({ giver: value, receiver: value });

/** All that depends on where a request stands, and on the side that looks at it. */
const stages: Record<RequestStatus, Stage> = {
  offering: {
    label: { giver: 'chat.status.offeringGiver', receiver: 'chat.status.offering' },
    progress: 25,
    actions: { giver: [withdraw], receiver: [ask, reject] },
    isSilent: true,
    expires: 'offer',
    note: { giver: 'chat.notes.offering.giver', receiver: 'chat.notes.offering.receiver' },
    onGift: { text: both('product.status.offering'), light: 'orange' },
  },
  requested: {
    label: both('chat.status.requested'),
    progress: 25,
    actions: { giver: [accept, reject], receiver: [cancel] },
    expires: 'request',
    onGift: { text: both('product.status.requested'), light: 'orange' },
  },
  accepted: {
    label: both('chat.status.accepted'),
    progress: 50,
    actions: { giver: [confirm, callOff], receiver: [confirm, cancel] },
    onGift: { text: both('product.status.accepted'), light: 'darkgray' },
  },
  confirmed_by_giver: {
    label: { giver: 'chat.status.delivered', receiver: 'chat.status.pendingDelivering' },
    progress: 65,
    actions: { giver: [rate], receiver: [confirm, cancel] },
    onGift: {
      text: { giver: 'product.status.delivered', receiver: 'product.status.pendingDelivering' },
      light: 'warning',
    },
  },
  confirmed_by_receiver: {
    label: { giver: 'chat.status.pendingDelivering', receiver: 'chat.status.delivered' },
    progress: 65,
    actions: { giver: [confirm, callOff], receiver: [rate] },
    expires: 'request',
    onGift: {
      text: { giver: 'product.status.pendingDelivering', receiver: 'product.status.delivered' },
      light: 'warning',
    },
  },
  delivered: {
    label: both('chat.status.delivered'),
    progress: 75,
    actions: both([rate]),
    onGift: { text: both('product.status.delivered'), light: 'warning' },
  },
  rated: {
    label: both('chat.status.rated'),
    progress: 90,
    actions: both([]),
    onGift: { text: both('product.status.rated'), light: 'warning' },
  },
  completed: {
    label: { giver: 'chat.status.completedGiver', receiver: 'chat.status.completedReceiver' },
    progress: 100,
    actions: both([seeRating]),
    onGift: {
      text: {
        giver: 'product.status.completedGiver',
        receiver: 'product.status.completedReceiver',
      },
      light: 'success',
    },
  },
  rejected: {
    label: both('chat.status.rejected'),
    progress: 2,
    actions: both([]),
    isSilent: true,
  },
  cancelled: {
    label: both('chat.status.cancelled'),
    progress: 2,
    actions: both([]),
    isSilent: true,
  },
  closed: {
    label: both('chat.status.closed'),
    progress: 2,
    actions: both([]),
    onGift: { text: both('chat.status.closed'), light: 'darkgray' },
  },
  questioning: { label: both('chat.status.questioning'), progress: 25, actions: both([]) },
};
/** What the back-end sends no status for has ended. */
const unknown: Stage = { ...stages.rejected, isSilent: false };

export const stageOf = (status?: RequestStatus): Stage =>
  status ? (stages[status] ?? stages.questioning) : unknown;

/** Whether it still goes on. */
export function isLive(status?: RequestStatus) {
  const { progress } = stageOf(status);
  return progress > stages.closed.progress && progress < stages.completed.progress;
}

/** How far a bar reaches that shows the progress of a request: "25%". */
export const getPercentageBar = (status?: RequestStatus) =>
  `${status ? stageOf(status).progress : 25}%` as const;
