import { defineSlice } from '../core/kit/slice';
import {
  type ChatMessage,
  type GroupBody,
  type Id,
  type ProblemReport,
  sameId,
} from '../core/records';
import type { PublishDraft } from './publish';

/** A message that the back-end doesn't have yet. */
export interface Outgoing {
  key: number;
  text: string;
  /** The newest message of the chat when this one was first sent. */
  after?: Id;
  /** Which one of that text it is since then: 2 for the second of two "Ok" in a row. */
  nth?: number;
  /** It stays in sight until it is sent again. */
  hasFailed?: boolean;
}
interface Writing {
  typed: string;
  /** The message that is back in the box, as long as it stands there unchanged. */
  returned?: Outgoing;
  /** The newest first. */
  outbox: Outgoing[];
}
export const nothing: Writing = { typed: '', outbox: [] };

/** Whether a message is in its chat, whatever has become of the answer; `messages`: the newest first. */
export function hasArrived(
  messages: ChatMessage[],
  { text, after, nth = 1 }: Pick<Outgoing, 'text' | 'after' | 'nth'>,
  me?: Id,
) {
  const known = messages.findIndex(({ id }) => sameId(id, after));
  const same = messages
    .slice(0, known < 0 ? undefined : known)
    .filter(({ system, from, text: said }) => !system && sameId(from.id, me) && said === text);
  return same.length >= nth;
}

/** What each kind of form holds. */
export interface Typed {
  gift: PublishDraft;
  wish: PublishDraft;
  group: Partial<GroupBody>;
  /** The message with a request for a gift, and with an offer for a wish. */
  request: string;
  offer: string;
  /** How many are given to a member. */
  keys: string;
  /** A text of the member's own profile. */
  profile: string;
  'product report': string;
  'wish report': string;
  'profile report': ProblemReport;
  'request report': ProblemReport;
}
/** Names a form by its kind and what it is about; without that it makes something new. */
export const formOf = (kind: keyof Typed, about?: Id | null) => `${kind} ${about ?? 'new'}`;

/** What the member writes: it stays while the member looks at something else. */
const initialState = {
  chats: {} as Record<Id, Writing>,
  /** What isn't delivered yet, by `formOf`. */
  forms: {} as Record<string, unknown>,
};

const slice = defineSlice('WRITING_', initialState, ({ on }) => {
  const inChat = <What>(change: (now: Writing, what: What) => Writing) =>
    on(
      (chatId: Id, what: What) => ({ chatId, what }),
      (state, { chatId, what }) => ({
        ...state,
        chats: { ...state.chats, [chatId]: change(state.chats[chatId] ?? nothing, what) },
      }),
    );
  const without = (outbox: Outgoing[], { key }: Outgoing) =>
    outbox.filter((other) => other.key !== key);

  return {
    setTyped: inChat(({ outbox }, typed: string) => ({ typed, outbox })),
    /** Takes a message out of the box, or one that failed, and sends it on its way. */
    leave: inChat((now, message: Outgoing) => ({
      ...(message.hasFailed ? now : nothing),
      outbox: [{ ...message, hasFailed: false }, ...without(now.outbox, message)],
    })),
    arrive: inChat((now, message: Outgoing) => ({
      ...now,
      outbox: without(now.outbox, message),
    })),
    /** Back into the box with it, unless something else has been typed there. */
    fail: inChat((now, message: Outgoing) => {
      const { typed, outbox } = now;
      // Who has written it may have signed out since.
      if (!outbox.some(({ key }) => key === message.key)) return now;
      if (!typed) {
        return { typed: message.text, returned: message, outbox: without(outbox, message) };
      }
      return {
        ...now,
        outbox: outbox.map((one) => (one.key === message.key ? { ...one, hasFailed: true } : one)),
      };
    }),

    keep: on(
      (form: string, typed: unknown) => ({ form, typed }),
      (state, { form, typed }) => ({ ...state, forms: { ...state.forms, [form]: typed } }),
    ),
    /** What has been typed there since stays. */
    forget: on(
      (form: string, typed: unknown) => ({ form, typed }),
      (state, { form, typed }) => {
        const { [form]: held, ...forms } = state.forms;
        return held === typed ? { ...state, forms } : state;
      },
    ),
  };
});
export const { types: WritingTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
