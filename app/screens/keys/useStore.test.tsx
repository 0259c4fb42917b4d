/*
 * Plays a slow store against the hook that loads products: the wait runs out, a second request
 * starts, and then both answers arrive, the older first.
 */
import { act, renderHook } from '@testing-library/react-native';
import { analytics } from '../../core/analytics/analytics';
import { itemConsumables } from '../../core/storeItems';
import { purchases, type StoreProduct } from '../../platform/purchases';
import { useProducts } from './useStore';

jest.useFakeTimers();

test('a store that says nothing is asked again, and may still answer late', async () => {
  // Each request leaves its resolver here, so the test decides when and in what order the store
  // answers.
  const answers: ((products: StoreProduct[]) => void)[] = [];
  jest
    .spyOn(purchases, 'products')
    .mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const { result } = renderHook(() => useProducts(itemConsumables, analytics.events.premium.keys));
  await act(() => jest.advanceTimersByTimeAsync(14_000));
  expect(result.current.isLoading).toBe(true);
  // Together 16 seconds have passed, one more than the hook's patience of 15.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(result.current).toMatchObject({ isLoading: false, products: [] });

  await act(async () => void result.current.load());
  expect(result.current.isLoading).toBe(true);
  const sold = { productId: 'com.yorbel.3keys', price: '2.99', displayPrice: '2,99 €' };
  const others = [
    { ...sold, productId: 'com.yorbel.10keys', price: 'null' },
    { ...sold, productId: 'com.yorbel.donation.s' },
  ];
  // The late answer to the first request still fills the list. The empty second one ends the
  // loading without wiping it.
  await act(async () => answers[0]?.([...others, sold]));
  await act(async () => answers[1]?.([]));
  expect(result.current).toMatchObject({ isLoading: false, products: [sold] });
});
