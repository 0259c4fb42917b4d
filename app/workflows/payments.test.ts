import payments from '../state/payments';
import { paymentsWorkers } from './payments';
import { withWorkers } from './testing';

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
