import { errorModals } from '../state/dialogs/errors';
import payments from '../state/payments';
import { bind, busy, fail, type Steps } from './shared/steps';

const loadCards = (steps: Steps) =>
  busy(steps, payments, 'Fetching', async () => {
    const { api, dispatch, wait } = steps;
    const { ok, data } = await wait(api.payments.getPublishableKey());
    if (!ok || !data) return false;
    dispatch(payments.setPublishableKey(data.key));
    dispatch(payments.setPaymentMethods(data.paymentMethods));
    return true;
  });

const changeCards =
  (call: 'attachPaymentMethod' | 'detachPaymentMethod') =>
  async (steps: Steps, { paymentMethodId }: { paymentMethodId: string }) => {
    const { ok } = await steps.wait(steps.api.payments[call]({ id: paymentMethodId }));
    await loadCards(steps);
    return ok;
  };

export const paymentsWorkers = bind(payments, {
  fetchPublishableKey: loadCards,

  async createPayment(steps, { subjectId }) {
    const { api, dispatch, wait } = steps;
    dispatch(payments.setFetching());
    // The screen confirms each token that it sees arrive, even one that it has seen before.
    dispatch(payments.setPayment(null, null));
    const { ok, data } = await wait(api.payments.createPayment({ subjectId }));
    if (!ok || !data) {
      dispatch(payments.unsetFetching());
      return fail(steps, errorModals.PAYMENT_ERROR());
    }
    // It stays busy: the payment has still to be confirmed.
    dispatch(payments.setPayment(data.token, data.id));
    return data;
  },
  syncPayment: (steps, { paymentId }) =>
    busy(steps, payments, 'Fetching', async () => {
      const { ok } = await steps.wait(steps.api.payments.syncPayment({ paymentId }));
      return ok;
    }),

  attachPaymentMethod: changeCards('attachPaymentMethod'),
  detachPaymentMethod: changeCards('detachPaymentMethod'),
});
