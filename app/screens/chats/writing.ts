/** A message that the back-end doesn't have yet. */
export interface Outgoing {
  key: number;
  text: string;
  /** It stays in sight until it is sent again. */
  hasFailed?: boolean;
}
export interface Writing {
  typed: string;
  /** The newest first. */
  outbox: Outgoing[];
}
type Change = (now: Writing) => Writing;

export const nothing: Writing = { typed: '', outbox: [] };

const without = (outbox: Outgoing[], { key }: Outgoing) =>
  outbox.filter((other) => other.key !== key);

/** Takes a message out of the box, or one that failed, and sends it on its way. */
export const leaves =
  (message: Outgoing): Change =>
  ({ typed, outbox }) => ({
    typed: message.hasFailed ? typed : '',
    outbox: [{ ...message, hasFailed: false }, ...without(outbox, message)],
  });

export const arrives =
  (message: Outgoing): Change =>
  ({ typed, outbox }) => ({ typed, outbox: without(outbox, message) });

/** Back into the box with it, unless something else has been typed there. */
export const fails =
  (message: Outgoing): Change =>
  ({ typed, outbox }) =>
    typed
      ? {
          typed,
          outbox: outbox.map((one) =>
            one.key === message.key ? { ...one, hasFailed: true } : one,
          ),
        }
      : { typed: message.text, outbox: without(outbox, message) };
