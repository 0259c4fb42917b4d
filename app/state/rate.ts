import { defineSlice } from '../core/kit/slice';
import type { ConditionId, Id, ProductRequest } from '../core/records';
import { merge, switches } from './shared/tableLines';

/** What a member writes about an exchange before it is sent. */
interface RateState {
  request: ProductRequest | null;
  rate: {
    /** 0 while none is chosen. */
    stars: number;
    text: string;
    /** In which condition the gift arrived. */
    quality: ConditionId | null;
  };
  thankyou: {
    badges: number[];
    text: string;
    /** Why the member doesn't thank. */
    reason: string;
    /** Keys given on top, as typed. */
    extraPoints: string | null;
  };
  isSending: boolean;
  showSuccessModal: boolean;
}
const initialState: RateState = {
  request: null,
  rate: { stars: 0, text: '', quality: null },
  thankyou: { badges: [], text: '', reason: '', extraPoints: null },
  isSending: false,
  showSuccessModal: false,
};

const slice = defineSlice('RATE_', initialState, (kit) => ({
  clean: kit.on(() => initialState),
  set: kit.put('request'),
  updateRate: merge(kit, 'rate'),
  updateThankyou: merge(kit, 'thankyou'),
  ...switches(kit, 'Sending'),

  get: kit.command((requestId: Id) => ({ requestId })),
  /** The receiver's rating, with thanks or the reason for none. */
  send: kit.command((noThanks?: boolean) => ({ noThanks })),
  /** The giver's. */
  sendRate: kit.command(),

  // Nothing sends these yet.
  ...kit.patch({
    setSuccessModal: { showSuccessModal: true },
    unsetSuccessModal: { showSuccessModal: false },
  }),
}));
export const { types: RateTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
