import { defineSlice } from '../core/kit/slice';
import type { GroupBody, Id } from '../core/records';
import type { PublishDraft } from './publish';

/** A message that the back-end doesn't have yet. */
export interface Outgoing {
  key: number;
  text: string;
  /** It stays in sight until it is sent again. */
  hasFailed?: boolean;
}
interface Writing {
  typed: string;
  /** The newest first. */
  outbox: Outgoing[];
}
export const nothing: Writing = { typed: '', outbox: [] };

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
    setTyped: inChat((now, typed: string) => ({ ...now, typed })),
    /** Takes a message out of the box, or one that failed, and sends it on its way. */
    leave: inChat(({ typed, outbox }, message: Outgoing) => ({
      typed: message.hasFailed ? typed : '',
      outbox: [{ ...message, hasFailed: false }, ...without(outbox, message)],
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
      if (!typed) return { typed: message.text, outbox: without(outbox, message) };
      return {
        typed,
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
