import { defineSlice } from '../core/kit/slice';

/** Tells the back-end what has happened here. */
const slice = defineSlice('EVENTS_', {}, ({ command }) => ({
  sendEvent: command((event: string) => ({ event })),
}));
export const { types: EventsTypes, reducer, handlers, initialState } = slice;
export default slice.creators;
