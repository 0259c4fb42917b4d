import { defineSlice } from '../core/kit/slice';
import type { Id, Presence, Promotion } from '../core/records';

const initialState = { data: null as Promotion | null, isFetching: false };

/** The promotion opened last. */
const slice = defineSlice('PROMOTION_', initialState, ({ on, put, asking }) => ({
  setPromotion: put('data'),
  setFetching: put('isFetching'),
  clean: on(() => initialState),
  fetch: asking<Presence>()((id: Id) => ({ id })),
}));
export const { types: PromotionTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
