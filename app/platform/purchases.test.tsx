import { requestPurchase } from 'expo-iap';
import { isOnErrand } from './errands';
import { purchases } from './purchases';

jest.mock('expo-iap', () => ({
  ...jest.requireActual('expo-iap/build/utils/errorMapping'),
  initConnection: async () => true,
  requestPurchase: jest.fn(),
}));

test('who turns back in the shop has made no mistake', async () => {
  jest.mocked(requestPurchase).mockRejectedValueOnce({ code: 'user-cancelled' });
  const purchase = purchases.buy('com.yorbel.3keys', 1);
  expect(isOnErrand()).toBe(true);
  await purchase;
  expect(isOnErrand()).toBe(false);
  jest.mocked(requestPurchase).mockRejectedValueOnce({ code: 'network-error' });
  await expect(purchases.buy('com.yorbel.3keys', 1)).rejects.toMatchObject({
    code: 'network-error',
  });
});
