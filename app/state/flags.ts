import { defineSlice } from '../core/kit/slice';
import type { Id } from '../core/records';

/** What the back-end wants the member to be told once. */
const slice = defineSlice('FLAGS_', {}, ({ command }) => ({
  get: command(),
  showed: command((flagId: Id) => ({ flagId })),
}));
export const { types: FlagsTypes, reducer, handlers, initialState } = slice;
export default slice.creators;
