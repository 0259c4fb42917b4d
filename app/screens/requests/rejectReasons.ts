import { type TextKey, trans } from '../../core/texts/trans';

export type RejectKind = 'request' | 'offer';
export type RejectStep = 'first' | 'others' | 'unconvinced' | 'message';

/** A row of the flow: a reason, or the way to further ones or to a message of the member's own. */
export interface Choice {
  label: TextKey;
  /** What the other member reads in place of the label. */
  message?: TextKey;
  /** The gift or the wish is gone. */
  alreadyGiven?: boolean;
  opens?: RejectStep;
}

const nothingToAdd: Choice = {
  label: 'chat.modals.rejectRequest.request.options.eleven.label',
  message: 'chat.modals.rejectRequest.request.options.eleven.message',
};

/** What each step offers; to write a message there is nothing to choose. */
export const rejectSteps: Record<RejectKind, { [step in RejectStep]?: Choice[] }> = {
  request: {
    first: [
      { label: 'chat.modals.rejectRequest.request.options.nine', opens: 'message' },
      { label: 'chat.modals.rejectRequest.request.options.two.label', alreadyGiven: true },
      { label: 'chat.modals.rejectRequest.request.options.twelve', opens: 'unconvinced' },
      { label: 'chat.modals.rejectRequest.request.options.three', opens: 'others' },
    ],
    others: [
      {
        label: 'chat.modals.rejectRequest.request.options.five.label',
        message: 'chat.modals.rejectRequest.request.options.five.message',
      },
      {
        label: 'chat.modals.rejectRequest.request.options.ten.label',
        message: 'chat.modals.rejectRequest.request.options.ten.message',
      },
      nothingToAdd,
    ],
    unconvinced: [
      {
        label: 'chat.modals.rejectRequest.request.options.one.label',
        message: 'chat.modals.rejectRequest.request.options.one.message',
      },
      {
        label: 'chat.modals.rejectRequest.request.options.six.label',
        message: 'chat.modals.rejectRequest.request.options.six.message',
      },
      {
        label: 'chat.modals.rejectRequest.request.options.seven.label',
        message: 'chat.modals.rejectRequest.request.options.seven.message',
      },
      {
        label: 'chat.modals.rejectRequest.request.options.eight.label',
        message: 'chat.modals.rejectRequest.request.options.eight.message',
      },
    ],
  },
  offer: {
    first: [
      { label: 'chat.modals.rejectRequest.offer.options.one.label', alreadyGiven: true },
      { label: 'chat.modals.rejectRequest.offer.options.two.label' },
      { label: 'chat.modals.rejectRequest.offer.options.three.label' },
      { label: 'chat.modals.rejectRequest.offer.options.four', opens: 'message' },
    ],
  },
};

/** What the member has answered so far: a reason or a text, never both. */
export interface Answer {
  reason?: Choice;
  text: string;
}

/** For who has been reported: why is for the team alone. */
export const withoutReason = ({ reason }: Answer): Answer => ({
  reason: { ...nothingToAdd, alreadyGiven: reason?.alreadyGiven },
  text: '',
});

/** A row that leads on is ticked for what was chosen behind it. */
export function isTicked(choice: Choice, { reason, text }: Answer, kind: RejectKind) {
  if (choice.opens === 'message') return text !== '';
  if (!choice.opens || !reason) return choice === reason;
  return Boolean(rejectSteps[kind][choice.opens]?.includes(reason));
}

/** What the other member is told; nothing while there is no reason. */
export function rejectionOf({ reason, text }: Answer, name: string) {
  const preset = reason?.message && trans(reason.message, { name });
  const message = text || preset || (reason && trans(reason.label));
  if (!message) return undefined;
  return {
    message,
    alreadyGiven: Boolean(reason?.alreadyGiven),
    system: Boolean(preset),
  };
}
