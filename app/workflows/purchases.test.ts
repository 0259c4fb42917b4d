import system from '../core/system';
import { purchases } from '../platform/purchases';
import loading from '../state/loading';
import myProfile from '../state/myProfile';
import { myProfileWorkers } from './myProfile';
import { purchasesWorkers, reportOf } from './purchases';
import { systemWorkers } from './system';
import { type Phone, withWorkers } from './testing';

const { next, signIn, startPhone } = withWorkers(myProfileWorkers, purchasesWorkers, systemWorkers);
const path = '/api/user/*/store/purchase';
let count = 0;

/** Somebody has paid; the store keeps that until it is finished. */
async function pay({ state }: Phone, productId: string) {
  globalThis.confirm = () => true;
  jest.spyOn(Date, 'now').mockReturnValueOnce(++count);
  await purchases.buy(productId, state().auth.user?.id ?? 0);
  const unfinished = await purchases.unfinished();
  return reportOf(unfinished[unfinished.length - 1] as (typeof unfinished)[0]);
}
const waiting = async () => (await purchases.unfinished()).map(({ productId }) => productId);
const keysOf = ({ state }: Phone) => state().myProfile.profile?.availableBalance ?? 0;

test('purchases that come together are all reported, then finished, each once', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const keys = keysOf(lucia);
  const [three, ten] = [
    await pay(lucia, 'com.yorbel.3keys'),
    await pay(lucia, 'com.yorbel.10keys'),
  ];
  await next({ path, delay: 40 });
  const ends = [three, ten, { ...three }].map((one) => lucia.run(myProfile.purchase(one)));
  expect(await waiting()).toHaveLength(2);
  expect(await Promise.all(ends)).toEqual([true, true, true]);
  expect(await waiting()).toEqual([]);
  expect(keysOf(lucia)).toBe(keys + 14);
  expect(lucia.sent(myProfile.setPurchaseSuccessModal)).toHaveLength(2);
  expect(lucia.state().loading.show).toBe(false);
});

test.each([500, 0])('a report that fails (%j) is made again at the next start', async (status) => {
  const lucia = await signIn('lucia@yorbel.test');
  const keys = keysOf(lucia);
  const lost = await pay(lucia, 'com.yorbel.3keys');
  await next({ path, status });
  expect(await lucia.run(myProfile.purchase(lost))).toBe(false);
  expect(lucia.state().myProfile).toMatchObject({
    processingPurchase: lost,
    processingPurchaseToast: true,
    purchaseSuccessModal: false,
  });
  // Another one that succeeds doesn't hide that this one is still to come.
  expect(await lucia.run(myProfile.purchase(await pay(lucia, 'com.yorbel.donation.s')))).toBe(true);
  expect(lucia.state().myProfile.processingPurchaseToast).toBe(true);
  expect(await waiting()).toEqual(['com.yorbel.3keys']);

  const { auth, myProfile: kept } = lucia.state();
  const restarted = await startPhone({ auth, myProfile: kept }, lucia.tokenKey);
  // The store answers long after the start has ended.
  const unfinished = await purchases.unfinished();
  const late = new Promise<typeof unfinished>((resolve) => setTimeout(resolve, 300, unfinished));
  jest.spyOn(purchases, 'unfinished').mockReturnValueOnce(late);
  await restarted.run(system.startup());
  await restarted.run(myProfile.get());
  expect(await waiting()).toEqual([]);
  expect(keysOf(restarted)).toBe(keys + 3);
  expect(restarted.state().myProfile).toMatchObject({
    processingPurchase: null,
    processingPurchaseToast: false,
    purchaseSuccessModal: 'com.yorbel.3keys',
  });
});

test('what an earlier run has left is asked for until the store answers', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const left = await pay(lucia, 'com.yorbel.3keys');
  lucia.dispatch(myProfile.setProcessingPurchase(left));
  jest.spyOn(purchases, 'unfinished').mockRejectedValueOnce(new Error('No store'));
  await lucia.run(myProfile.reportUnfinished());
  expect(lucia.state().myProfile.processingPurchase).toEqual(left);
  await lucia.run(myProfile.reportUnfinished());
  expect(lucia.state().myProfile.processingPurchase).toBeNull();
  expect(await waiting()).toEqual([]);
});

test('a refused purchase is reported again and again without disturbing the member', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const keys = keysOf(lucia);
  await next({ path, status: 500, times: 2 });
  await lucia.run(myProfile.purchase(await pay(lucia, 'com.yorbel.3keys')));
  lucia.dispatch(myProfile.setProcessingPurchaseToast(false));
  const covered = lucia.sent(loading.show).length;
  const again = async () => {
    await lucia.run(myProfile.reportUnfinished());
    return lucia.state().myProfile;
  };
  expect(await again()).toMatchObject({
    processingPurchase: { store: { productId: 'com.yorbel.3keys' } },
    processingPurchaseToast: false,
  });
  expect(await again()).toMatchObject({
    processingPurchase: null,
    purchaseSuccessModal: 'com.yorbel.3keys',
  });
  expect(keysOf(lucia)).toBe(keys + 3);
  expect(lucia.sent(loading.show)).toHaveLength(covered);
});

test('a refused purchase is known until it is taken, whatever happens meanwhile', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const known = () => lucia.state().myProfile.processingPurchase?.store.productId;
  await next({ path, status: 500, times: 3 });
  await lucia.run(myProfile.purchase(await pay(lucia, 'com.yorbel.3keys')));
  // A new sign-in has forgotten it.
  lucia.dispatch(myProfile.setProcessingPurchase(null));
  await lucia.run(myProfile.reportUnfinished());
  expect(known()).toBe('com.yorbel.3keys');
  const second = await pay(lucia, 'com.yorbel.10keys');
  await lucia.run(myProfile.purchase(second));
  expect(known()).toBe('com.yorbel.10keys');
  await lucia.run(myProfile.purchase(second));
  expect(known()).toBe('com.yorbel.3keys');
  await lucia.run(myProfile.reportUnfinished());
  expect(await waiting()).toEqual([]);
});

test('what a member has paid waits in the store until that member signs in', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const bought = await pay(lucia, 'com.yorbel.3keys');
  const others = [await startPhone(), await signIn('marcos@yorbel.test')];
  for (const phone of others) {
    const keys = keysOf(phone);
    expect(await phone.run(myProfile.purchase(bought))).toBe(false);
    await phone.run(system.startup());
    await phone.run(myProfile.get());
    expect(keysOf(phone)).toBe(keys);
    expect(phone.state().myProfile.processingPurchase).toBeNull();
    expect(await waiting()).toHaveLength(1);
  }
  expect(await lucia.run(myProfile.purchase(bought))).toBe(true);
  expect(await waiting()).toEqual([]);
});
