import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { analytics } from '../../core/analytics/analytics';
import { isDonation, isKeyPackage } from '../../core/storeItems';
import { purchases, type StorePurchase } from '../../platform/purchases';
import { useSelector, useStore } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { reportOf, reportUnfinished } from '../../workflows/purchases';

const { keysBuySuccess, donationsBuySuccess, buyCancel } = analytics.events.premium;

/** The store tells of a purchase whenever it has been paid, perhaps long after it was made. */
export function usePurchaseReports() {
  const store = useStore();
  const { dispatch } = store;
  useEffect(() => {
    function report(purchase: StorePurchase) {
      if (isKeyPackage(purchase.productId)) analytics.trackEvent(keysBuySuccess);
      else if (isDonation(purchase.productId)) analytics.trackEvent(donationsBuySuccess);
      dispatch(myProfile.purchase(reportOf(purchase)));
    }
    return purchases.listen(report, () => analytics.trackEvent(buyCancel));
  }, [dispatch]);

  // Who has paid doesn't wait for the next start if the back-end can be reached again before.
  const isConnected = useSelector(({ global }) => global.connected);
  const tryAgain = useEffectEvent(() => {
    const { system, myProfile } = store.getState();
    if (system.isRehydrated && myProfile.processingPurchase) reportUnfinished(store);
  });
  useEffect(() => {
    if (isConnected) tryAgain();
  }, [isConnected]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (now) => {
      if (now === 'active') tryAgain();
    });
    return () => subscription.remove();
  }, []);
}
