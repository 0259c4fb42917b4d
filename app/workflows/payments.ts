import { charges } from '../core/charges';
import { errorModals } from '../state/dialogs/errors';
import payments from '../state/payments';
import { insist } from './shared/lostAnswers';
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

/** The list that comes afterwards tells whether the card is kept. Until then nobody pays with it. */
const changeCards =
  (call: 'attachPaymentMethod' | 'detachPaymentMethod') =>
  (steps: Steps, { paymentMethodId }: { paymentMethodId: string }) =>
    busy(steps, payments, 'Fetching', async () => {
      const { ok } = await steps.wait(steps.api.payments[call]({ id: paymentMethodId }));
      if (!(await loadCards(steps))) return ok;
      const { paymentMethods } = steps.getState().payments;
      const isKept = paymentMethods.some(({ id }) => id === paymentMethodId);
      return isKept === (call === 'attachPaymentMethod');
    });

export const paymentsWorkers = bind(
  payments,
  {
    fetchPublishableKey: loadCards,

    async createPayment(steps, { subjectId }) {
      const { api, dispatch, getState, wait } = steps;
      dispatch(payments.setFetching());
      // The screen confirms each token that it sees arrive, even one that it has seen before.
      dispatch(payments.setPayment(subjectId, null, null));
      const { ok, data } = await wait(api.payments.createPayment({ subjectId }));
      // Its screen was closed meanwhile.
      if (getState().payments.subjectId !== subjectId) return false;
      if (!ok || !data) {
        dispatch(payments.unsetFetching());
        return fail(steps, errorModals.PAYMENT_ERROR());
      }
      // It stays busy: the payment has still to be confirmed.
      dispatch(payments.setPayment(subjectId, data.token, data.id));
      return data;
    },
    syncPayment: (steps, { paymentId }) =>
      busy(steps, payments, 'Fetching', async () => {
        // The card has been charged by now. Told twice, the back-end counts it once.
        const { ok } = await insist(steps, () => steps.api.payments.syncPayment({ paymentId }));
        if (ok) await steps.wait(charges.forget(paymentId));
        return ok;
      }),

    attachPaymentMethod: changeCards('attachPaymentMethod'),
    detachPaymentMethod: changeCards('detachPaymentMethod'),
  },
  { once: ['syncPayment'] },
);
