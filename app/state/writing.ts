import { defineSlice } from '../core/kit/slice';
import type { Id } from '../core/records';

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

/** What the member writes, by chat: it stays while the member looks at something else. */
const initialState: Record<Id, Writing> = {};

const slice = defineSlice('WRITING_', initialState, ({ on }) => {
  const inChat = <What>(change: (now: Writing, what: What) => Writing) =>
    on(
      (chatId: Id, what: What) => ({ chatId, what }),
      (state, { chatId, what }) => ({
        ...state,
        [chatId]: change(state[chatId] ?? nothing, what),
      }),
    );
  const without = (outbox: Outgoing[], { key }: Outgoing) =>
    outbox.filter((other) => other.key !== key);

  return {
    clean: on(() => initialState),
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
    fail: inChat(({ typed, outbox }, message: Outgoing) =>
      typed
        ? {
            typed,
            outbox: outbox.map((one) =>
              one.key === message.key ? { ...one, hasFailed: true } : one,
            ),
          }
        : { typed: message.text, outbox: without(outbox, message) },
    ),
  };
});
export const { types: WritingTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
