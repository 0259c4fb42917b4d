import { defineSlice } from '../core/kit/slice';

const initialState = {
  /** The code that a new member brings, once the back-end has confirmed it. */
  code: null as string | null,
  /** The same once the member has used it: coming back to its page, they may send it again. */
  taken: null as string | null,
  /** Checks since the last success or the last lifted ban. */
  tries: 0,
  /** In milliseconds since 1970. */
  bannedUntil: null as number | null,
};

const slice = defineSlice('INVITATION_', initialState, ({ on, put, patch, command }) => ({
  ...patch({
    clean: { code: null, taken: null },
    cleanTries: { tries: 0 },
    cleanBanned: { bannedUntil: null },
  }),
  save: on(
    (code: string) => ({ code }),
    (_, { code }) => ({ ...initialState, code }),
  ),
  increment: on((state) => ({ ...state, tries: state.tries + 1 })),
  setBanned: put('bannedUntil', 'date'),
  setTaken: put('taken'),

  check: command((code: string, attach = false) => ({ code, attach })),
  apply: command((code: string) => ({ code })),
  // Nothing sends this one yet, nor is there a worker for it.
  request: command((email: string) => ({ email })),
}));
export const { types: InvitationCodeTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
