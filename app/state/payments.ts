import { defineSlice } from '../core/kit/slice';
import type { Id, PaymentMethod } from '../core/records';
import type { Route } from '../core/route';
import { switches } from './shared/tableLines';

/** A payment by card, while its screen is open. */
const initialState = {
  isFetching: false,
  /** With which the card service knows the application. */
  publishableKey: null as string | null,
  /** The request that is being paid: the token is for nothing else. */
  subjectId: null as Id | null,
  /** With which the phone confirms the payment. */
  paymentToken: null as string | null,
  paymentId: null as Id | null,
  paymentMethods: [] as PaymentMethod[],
};

const slice = defineSlice('PAYMENTS_', initialState, (kit) => {
  const { on, put, command, asking } = kit;
  const ofMethod = (paymentMethodId: string) => ({ paymentMethodId });
  return {
    clean: on(() => initialState),
    ...switches(kit, 'Fetching'),
    setPublishableKey: put('publishableKey', 'key'),
    setPaymentMethods: put('paymentMethods'),
    setPayment: on(
      (subjectId: Id, token: string | null, id: Id | null) => ({ subjectId, token, id }),
      (state, { subjectId, token, id }) => ({
        ...state,
        subjectId,
        paymentToken: token,
        paymentId: id,
      }),
    ),

    fetchPublishableKey: command(),
    /** Gives what the phone confirms the payment with, and the id to sync it by. */
    createPayment: asking<{ token: string; id: Id }>()((subjectId: Id) => ({ subjectId })),
    /** Tells who has left the page of a payment that it has come to nothing. */
    tellUnpaid: command((payerId: Id, left: Route, reason?: string) => ({ payerId, left, reason })),
    syncPayment: command((paymentId: Id) => ({ paymentId })),
    /** Syncs what the member has paid and the back-end hasn't heard of. */
    settleCharges: command(),
    attachPaymentMethod: command(ofMethod),
    detachPaymentMethod: command(ofMethod),
  };
});
export const { types: PaymentsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
