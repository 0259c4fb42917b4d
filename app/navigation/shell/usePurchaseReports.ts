import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { analytics } from '../../core/analytics/analytics';
import { isDonation, isKeyPackage } from '../../core/storeItems';
import { purchases, type StorePurchase } from '../../platform/purchases';
import { useSelector, useStore } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import payments from '../../state/payments';
import { reportOf } from '../../workflows/purchases';

const { keysBuySuccess, donationsBuySuccess, buyCancel } = analytics.events.premium;
const minute = 60_000;

/** The store tells of a purchase whenever it has been paid, perhaps long after it was made. */
export function usePurchaseReports() {
  const { dispatch, getState } = useStore();
  useEffect(() => {
    function report(purchase: StorePurchase) {
      if (isKeyPackage(purchase.productId)) analytics.trackEvent(keysBuySuccess);
      else if (isDonation(purchase.productId)) analytics.trackEvent(donationsBuySuccess);
      dispatch(myProfile.purchase(reportOf(purchase)));
    }
    return purchases.listen(report, () => analytics.trackEvent(buyCancel));
  }, [dispatch]);

  // Who has paid, by card too, doesn't wait for the next start if it can be settled before.
  const isConnected = useSelector(({ global }) => global.connected);
  const tryAgain = useEffectEvent(() => {
    const { system, myProfile: own } = getState();
    if (!system.isRehydrated) return;
    // The store is asked only while something waits there.
    dispatch(own.processingPurchase ? myProfile.reportUnfinished() : payments.settleCharges());
  });
  useEffect(() => {
    if (!isConnected) return;
    tryAgain();
    const timer = setInterval(tryAgain, minute);
    return () => clearInterval(timer);
  }, [isConnected]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (now) => {
      if (now === 'active') tryAgain();
    });
    return () => subscription.remove();
  }, []);
}
