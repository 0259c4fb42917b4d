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

interface Button {
  text: TextKey;
  does: 'take' | 'accept' | 'discard' | 'cancel' | 'confirm' | 'rate' | 'seeRating';
}
export type RequestStep = Button['does'];

const take: Button = { does: 'take', text: 'chat.request' };
const accept: Button = { does: 'accept', text: 'chat.awardButton' };
// Who decides about a request gives a reason from a list; who made it takes it back with a message.
const discard: Button = { does: 'discard', text: 'chat.requestRejectedGiver' };
const callOff: Button = { does: 'discard', text: 'chat.rejectTreat' };
const withdraw: Button = { does: 'cancel', text: 'chat.offerRejectedGiver' };
const cancel: Button = { does: 'cancel', text: 'chat.rejectTreat' };
const confirm: Button = { does: 'confirm', text: 'chat.confirmDelivery' };
const rate: Button = { does: 'rate', text: 'chat.rate' };
const seeRating: Button = { does: 'seeRating', text: 'chat.viewRate' };

interface Stage {
  label: Record<Role, TextKey>;
  /** How much of the way to the handshake is done, in per cent. */
  progress: number;
  /** What each side may do now. */
  buttons: Record<Role, Button[]>;
  /** Nothing can be written in the chat. */
  isSilent?: boolean;
  /** What comes to nothing if it isn't answered in time. */
  expires?: 'offer' | 'request';
  note?: Record<Role, TextKey>;
}
const both = <Value>(value: Value) => ({ giver: value, receiver: value });

/** All that depends on where a request stands, and on the side that looks at it. */
const stages: Record<RequestStatus, Stage> = {
  offering: {
    label: { giver: 'chat.status.offeringGiver', receiver: 'chat.status.offering' },
    progress: 25,
    buttons: { giver: [withdraw], receiver: [take, discard] },
    isSilent: true,
    expires: 'offer',
    note: { giver: 'chat.notes.offering.giver', receiver: 'chat.notes.offering.receiver' },
  },
  requested: {
    label: both('chat.status.requested'),
    progress: 25,
    buttons: { giver: [accept, discard], receiver: [cancel] },
    expires: 'request',
  },
  accepted: {
    label: both('chat.status.accepted'),
    progress: 50,
    buttons: { giver: [confirm, callOff], receiver: [confirm, cancel] },
  },
  confirmed_by_giver: {
    label: { giver: 'chat.status.delivered', receiver: 'chat.status.pendingDelivering' },
    progress: 65,
    buttons: { giver: [rate], receiver: [confirm, cancel] },
  },
  confirmed_by_receiver: {
    label: { giver: 'chat.status.pendingDelivering', receiver: 'chat.status.delivered' },
    progress: 65,
    buttons: { giver: [confirm, callOff], receiver: [rate] },
    expires: 'request',
  },
  delivered: { label: both('chat.status.delivered'), progress: 75, buttons: both([rate]) },
  rated: { label: both('chat.status.rated'), progress: 90, buttons: both([]) },
  completed: {
    label: { giver: 'chat.status.completedGiver', receiver: 'chat.status.completedReceiver' },
    progress: 100,
    buttons: both([seeRating]),
  },
  rejected: {
    label: both('chat.status.rejected'),
    progress: 2,
    buttons: both([]),
    isSilent: true,
  },
  cancelled: {
    label: both('chat.status.cancelled'),
    progress: 2,
    buttons: both([]),
    isSilent: true,
  },
  closed: { label: both('chat.status.closed'), progress: 2, buttons: both([]) },
  questioning: { label: both('chat.status.questioning'), progress: 25, buttons: both([]) },
};
/** What the back-end sends no status for has ended. */
const unknown: Stage = { ...stages.rejected, isSilent: false };

export const stageOf = (status?: RequestStatus): Stage =>
  status ? (stages[status] ?? stages.questioning) : unknown;

/** How far a bar reaches that shows the progress of a request: "25%". */
export const getPercentageBar = (status?: RequestStatus) =>
  `${(status && stages[status]?.progress) ?? 25}%` as const;
