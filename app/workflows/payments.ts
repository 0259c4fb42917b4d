import { type Charge, charges } from '../core/charges';
import global from '../core/global';
import { type Id, sameId } from '../core/records';
import { trans } from '../core/texts/trans';
import { errorModals } from '../state/dialogs/errors';
import { failureOn } from '../state/notification';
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

/** For who was told of a failure, and may be about to pay otherwise. */
const paid = {
  title: trans('payments.success.title'),
  text: trans('payments.success.message'),
};

const hour = 60 * 60 * 1000;

/** What the member's cards were charged, as far as the card service can tell. */
async function lookUp(payerId: Id) {
  const charged: Charge[] = [];
  for (const charge of await charges.all()) {
    if (!sameId(charge.payerId, payerId)) continue;
    const isCharged = await charges.isCharged(charge);
    if (isCharged) charged.push(charge);
    // Until then a bank may still agree.
    const hasFailed = isCharged === false && Date.now() - charge.triedAt > hour;
    if (hasFailed) await charges.forget(charge.id);
  }
  return charged;
}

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
    tellUnpaid({ dispatch, getState }, { payerId, left, reason }) {
      // Another member may have signed in since.
      if (!sameId(getState().auth.user?.id, payerId)) return;
      dispatch(failureOn(left, errorModals.PAYMENT_ERROR(reason)));
    },
    syncPayment: (steps, { paymentId }) =>
      busy(steps, payments, 'Fetching', async () => {
        const { api, dispatch, wait } = steps;
        // The card has been charged by now. Told twice, the back-end counts it once.
        const { ok } = await insist(steps, () => api.payments.syncPayment({ paymentId }));
        if (!ok) return false;
        const charge = (await wait(charges.all())).find(({ id }) => id === paymentId);
        await wait(charges.forget(paymentId));
        if (charge && !charge.isCharged) dispatch(global.success(paid));
        return true;
      }),
    async settleCharges({ dispatch, getState, wait }) {
      const { user } = getState().auth;
      if (!user) return;
      const charged = await wait(charges.inTurn(() => lookUp(user.id)));
      for (const { id } of charged) dispatch(payments.syncPayment(id));
    },

    attachPaymentMethod: changeCards('attachPaymentMethod'),
    detachPaymentMethod: changeCards('detachPaymentMethod'),
  },
  { once: ['syncPayment', 'settleCharges'] },
);
