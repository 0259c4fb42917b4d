import { charges } from '../core/charges';
import type { ApiResponse } from '../core/rest/client';
import { charge } from '../platform/cardService.web';
import payments from '../state/payments';
import { paymentsWorkers } from './payments';
import { type Phone, withWorkers } from './testing';

const { next, signIn } = withWorkers(paymentsWorkers);
const creation = { path: '/api/payment/create', body: { id: 'pi_1', token: 'secret' } };

test('every payment that is created shows as a new one, even with the same token', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const held = () => lucia.state().payments;
  for (const attempt of [1, 2]) {
    await next({ ...creation, delay: 20 });
    const end = lucia.run(payments.createPayment(attempt));
    expect(held()).toMatchObject({ paymentToken: null, isFetching: true });
    expect(await end).toEqual(creation.body);
    expect(held()).toMatchObject({ paymentToken: 'secret', paymentId: 'pi_1', isFetching: true });
  }
  await next({ path: '/api/payment/*/sync', status: 500 });
  expect(await lucia.run(payments.syncPayment('pi_1'))).toBe(false);
  expect(held().isFetching).toBe(false);
});

test.each([422, 500, 0])(
  'a payment that is not created (%j) leaves nothing to confirm',
  async (status) => {
    const lucia = await signIn('lucia@yorbel.test');
    await next(creation);
    await lucia.run(payments.createPayment(1));
    await next({ path: creation.path, status });
    expect(await lucia.run(payments.createPayment(1))).toBe(false);
    expect(lucia.state().payments).toMatchObject({ paymentToken: null, isFetching: false });
    expect(lucia.state().global.error?.title).toBe('Algo ha ido mal');
  },
);

test('a token that comes after its page was closed is for no other payment', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await next({ ...creation, delay: 20 });
  const late = lucia.run(payments.createPayment(1));
  lucia.dispatch(payments.clean());
  expect(await late).toBe(false);
  expect(lucia.state().payments).toMatchObject({ paymentToken: null, isFetching: false });
  expect(lucia.state().global.error).toBeNull();
});

test('that nothing was paid is told to the payer, and not to who signs in next', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const left = { key: 'left', routeName: 'Payment' };
  const banners = () => lucia.state().notification.localNotifications.length;
  const me = Number(lucia.state().auth.user?.id);
  await lucia.run(payments.tellUnpaid(me + 1, left));
  expect(banners()).toBe(0);
  await lucia.run(payments.tellUnpaid(me, left));
  expect(banners()).toBe(1);
});

test('a card is kept and forgotten, and the list shows what the back-end has', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const cards = () => lucia.state().payments.paymentMethods.map(({ id }) => id);
  await next({ path: '/api/payment/attach', status: 500 });
  expect(await lucia.run(payments.attachPaymentMethod('card'))).toBe(false);
  expect(cards()).toEqual([]);
  expect(await lucia.run(payments.attachPaymentMethod('card'))).toBe(true);
  expect(cards()).toEqual(['card']);
  expect(lucia.state().payments.publishableKey).toBe('pk_test_yorbel');
  expect(await lucia.run(payments.detachPaymentMethod('card'))).toBe(true);
  expect(cards()).toEqual([]);
});

async function read<Data>(call: Promise<ApiResponse<Data>>) {
  const { data, status } = await call;
  if (!data) throw new Error(`Answered with ${status}`);
  return data as Data;
}
/** Marcos has tried to pay for the bookcase that Abel keeps for him, and the line has broken. */
async function tryToPay() {
  const marcos = await signIn('marcos@yorbel.test');
  const { payments: calls, productsRequests } = marcos.api;
  const requests = await read(
    productsRequests.list({ simple: true, type: 'WISHES', page: 1, perPage: 20 }),
  );
  const subjectId = requests.find(({ product }) => /Librería/.test(product.name))?.id ?? 0;
  const payment = await read(calls.createPayment({ subjectId }));
  const payerId = marcos.state().auth.user?.id ?? 0;
  const held = { ...payment, subjectId, payerId, publishableKey: 'pk', triedAt: Date.now() };
  await charges.keep(held);
  const isPaid = async () =>
    (await read(productsRequests.get(subjectId))).payment?.status === 'succeeded';
  return { marcos, held, isPaid };
}
const told = ({ state }: Phone) => state().global.success?.title;

test('a charge that nobody has heard of is found, and reported for who has paid', async () => {
  const { marcos, held, isPaid } = await tryToPay();
  await marcos.run(payments.settleCharges());
  expect(await isPaid()).toBe(false);

  charge(held.token);
  const abel = await signIn('abel@yorbel.test');
  await abel.run(payments.settleCharges());
  expect(await isPaid()).toBe(false);

  await next({ path: '/api/payment/*/sync', status: 500 });
  await marcos.run(payments.settleCharges());
  expect([await isPaid(), told(marcos)]).toEqual([false, undefined]);
  await marcos.run(payments.settleCharges());
  expect([await isPaid(), told(marcos)]).toEqual([true, 'Pago realizado']);
  expect(await charges.all()).toEqual([]);
});

test('what the page of the payment tells itself is not told again', async () => {
  const { marcos, held, isPaid } = await tryToPay();
  let end = () => {};
  const charging = charges.inTurn(async () => {
    charge(held.token);
    await new Promise<void>((resolve) => {
      end = resolve;
    });
    await charges.keep({ ...held, isCharged: true });
  });
  const settling = marcos.run(payments.settleCharges());
  await isPaid();
  expect(marcos.sent(payments.syncPayment)).toEqual([]);
  end();
  await Promise.all([charging, settling]);
  expect([await isPaid(), told(marcos)]).toEqual([true, undefined]);
});

test('a bank may agree late, but not for ever', async () => {
  const { marcos, held } = await tryToPay();
  const hour = 60 * 60 * 1000;
  for (const [age, left] of [
    [0.9 * hour, 1],
    [1.1 * hour, 0],
  ] as const) {
    await charges.keep({ ...held, triedAt: Date.now() - age });
    await marcos.run(payments.settleCharges());
    expect(await charges.all()).toHaveLength(left);
  }
});

test('two phones get the same payment for a hand-over, and none once it is paid', async () => {
  const { marcos, held } = await tryToPay();
  const second = await signIn('marcos@yorbel.test');
  const { id, token } = held;
  expect(await second.run(payments.createPayment(held.subjectId))).toEqual({ id, token });
  await marcos.run(payments.syncPayment(id));
  expect(await second.run(payments.createPayment(held.subjectId))).toBe(false);
});
