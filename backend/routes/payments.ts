import { randomUUID } from 'node:crypto';
import { type Call, type Routes, refuse, textOf } from '../http';
import { type Exchange, find } from '../state';

/** The receiver pays for a priced gift, who gives pays for a priced wish. */
function priceFor({ state, me }: Call, { stage, giftId, wishId, giverId }: Exchange) {
  if (stage !== 'accepted' && stage !== 'requested') return 0;
  const item = giverId === me.id ? wishId : giftId;
  return item ? find(state.items, item).price : 0;
}

export const paymentRoutes: Routes = {
  'GET /api/payment/config': ({ me }) => ({
    key: 'pk_test_yorbel',
    paymentMethods: me.cardsToPay,
  }),
  'POST /api/payment/create': (call) => {
    const { state, me, body } = call;
    const exchange = find(state.exchanges, body.subjectId);
    const isMine = exchange.giverId === me.id || exchange.receiverId === me.id;
    if (!isMine || exchange.isPaid || !priceFor(call, exchange)) refuse(422);
    // One that was made before, so that nobody pays twice, not even on two phones.
    let payment = state.payments.find(({ exchangeId }) => exchangeId === exchange.id);
    if (!payment) {
      payment = { id: `pi_${randomUUID().replaceAll('-', '')}`, exchangeId: exchange.id };
      state.payments.push(payment);
    }
    return { id: payment.id, token: `${payment.id}_secret_test` };
  },
  'POST /api/payment/:id/sync': ({ state, me, params }) => {
    const { exchangeId } = find(state.payments, params.id);
    const exchange = find(state.exchanges, exchangeId);
    if (exchange.giverId !== me.id && exchange.receiverId !== me.id) refuse(403);
    exchange.isPaid = true;
  },
  'PUT /api/payment/attach': ({ me, body }) => {
    const id = textOf(body.id, 100);
    if (!id) refuse(422);
    if (me.cardsToPay.some((card) => card.id === id)) return;
    // The test cards' ids end in their last four digits, month and year.
    const [, last4 = '4242', month = '12', year = '40'] = /(\d{4})(\d\d)(\d\d)$/.exec(id) ?? [];
    const expiry = { expMonth: Number(month), expYear: 2000 + Number(year) };
    me.cardsToPay = [...me.cardsToPay, { id, brand: 'Visa', last4, ...expiry }];
  },
  'DELETE /api/payment/detach': ({ me, query }) => {
    me.cardsToPay = me.cardsToPay.filter(({ id }) => id !== query.id);
  },
};
