import type { RequestStatus } from '../../core/records';
import type { TextKey } from '../../core/texts/trans';

/** What the chat does for the buttons that move a request on. */
export interface RequestHandlers {
  onBid: () => void;
  onAcceptRequest: () => void;
  onRejectRequest: () => void;
  /** Ends what has been agreed, or an offer of one's own. */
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
const withdraw: Action = { text: 'chat.offerRejectedGiver', does: 'onRejectTrateRequest' };
const cancel: Action = { text: 'chat.rejectTreat', does: 'onRejectTrateRequest' };
const confirm: Action = { text: 'chat.confirmDelivery', does: 'onConfirmRequest' };
const rate: Action = { text: 'chat.rate', does: 'onRateRequest' };
const seeRating: Action = { text: 'chat.viewRate', does: 'onRateResult' };

interface Sides {
  giver: Action[];
  receiver: Action[];
}
const both = (...actions: Action[]): Sides => ({ giver: actions, receiver: actions });

/** What each side can do about a request; nothing in a status that doesn't stand here. */
const actions: Partial<Record<RequestStatus, Sides>> = {
  offering: { giver: [withdraw], receiver: [ask, reject] },
  requested: { giver: [accept, reject], receiver: [cancel] },
  accepted: both(confirm, cancel),
  confirmed_by_giver: { giver: [rate], receiver: [confirm, cancel] },
  confirmed_by_receiver: { giver: [confirm, cancel], receiver: [rate] },
  delivered: both(rate),
  completed: both(seeRating),
};

export const actionsOf = (status: RequestStatus, iAmGiver: boolean) =>
  actions[status]?.[iAmGiver ? 'giver' : 'receiver'] ?? [];
