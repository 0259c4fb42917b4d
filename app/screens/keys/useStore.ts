import { useEffect, useState } from 'react';
import { useStart } from '../../components/basics/useStart';
import { analytics } from '../../core/analytics/analytics';
import { crashlytics } from '../../core/analytics/crashlytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import { getConsumables } from '../../core/storeItems';
import { purchases, type StoreProduct } from '../../platform/purchases';
import { useSelector } from '../../state/hooks';

/** How long a page waits for the store before it offers to ask again. */
const patience = 15_000;
const none: StoreProduct[] = [];

/** What has no price can't be sold. */
const isPriced = ({ price }: StoreProduct) => Number(price) > 0;

/** The products that the store sells, of those asked for. */
export function useProducts(productIds: string[], opened: AnalyticsEvent) {
  const [products, setProducts] = useState(none);
  const [isLoading, setLoading] = useState(true);

  async function load() {
    setLoading(true);
    const answer = getConsumables(productIds).then((found) => {
      // It may come after all when nobody waits for it any more.
      if (found.length > 0) setProducts(found.filter(isPriced));
    }, crashlytics.logCrash);
    await Promise.race([answer, new Promise((end) => setTimeout(end, patience))]);
    setLoading(false);
  }
  useStart(load);
  useEffect(() => analytics.trackEvent(opened), [opened]);
  return { products, isLoading, load };
}

/** Opens the store's own page for a product. How that ends, the application's shell tells. */
export function usePurchase() {
  const myId = useSelector(({ auth }) => auth.user?.id);
  const [isBusy, setBusy] = useState(false);
  async function buy(productId: string) {
    if (myId === undefined) return;
    setBusy(true);
    try {
      await purchases.buy(productId, myId);
    } catch (error) {
      crashlytics.captureCrashMessage(String((error as Partial<Error>)?.message ?? error));
    }
    setBusy(false);
  }
  return [buy, isBusy] as const;
}
