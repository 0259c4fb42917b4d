import { type PurchaseReport, sameId } from '../core/records';
import { device } from '../platform/device';
import { purchases, type StorePurchase } from '../platform/purchases';
import myProfile from '../state/myProfile';
import payments from '../state/payments';
import points from '../state/points';
import { bind, overlaid, type Steps } from './shared/steps';

/** Whatever is sold can be bought again. */
export const reportOf = (store: StorePurchase): PurchaseReport => ({
  platform: device.os,
  isConsumable: true,
  store,
});

/** Keeps a report that failed and says that the purchase is being processed, or no longer does. */
function keep({ dispatch }: Steps, failed: PurchaseReport | null) {
  dispatch(myProfile.setProcessingPurchase(failed));
  dispatch(myProfile.setProcessingPurchaseToast(failed !== null));
}

/** What the back-end has taken: the store may tell of a purchase more than once. */
const accepted = new Set<string>();
/** What it hasn't taken yet: from then on it is reported without covering the page. */
const refused = new Map<string, PurchaseReport>();

async function report(steps: Steps, params: PurchaseReport) {
  const { api, dispatch, getState, wait } = steps;
  const { user } = getState().auth;
  const { id, productId } = params.store;
  const isOwn = ({ store: { buyerId = user?.id } }: PurchaseReport) => sameId(buyerId, user?.id);
  // It waits in the store until who has paid signs in.
  if (!user || user.anonymous || !isOwn(params)) return false;
  const send = () => wait(api.profile.purchase({ profileId: user.id, params }));
  const { ok } = await (refused.has(id) ? send() : overlaid(steps, send));
  if (!ok) {
    if (getState().auth.user) {
      if (refused.has(id)) dispatch(myProfile.setProcessingPurchase(params));
      else keep(steps, params);
    }
    refused.set(id, params);
    return false;
  }
  accepted.add(id);
  refused.delete(id);
  if (getState().myProfile.processingPurchase?.store.id === id) {
    // The shell asks for another one only while it knows of it.
    const left = [...refused.values()].find(isOwn);
    if (left) dispatch(myProfile.setProcessingPurchase(left));
    else keep(steps, null);
  }
  dispatch(myProfile.setPurchaseSuccessModal(productId));
  dispatch(myProfile.get());
  dispatch(points.fetch());
  return true;
}

export const purchasesWorkers = bind(
  myProfile,
  {
    async purchase(steps, { params }) {
      const { store, isConsumable } = params;
      if (!accepted.has(store.id) && !(await report(steps, params))) return false;
      // If that fails, the store tells of the purchase again.
      purchases.finish(store, isConsumable).catch(() => undefined);
      return true;
    },
    async reportUnfinished(steps) {
      const { dispatch, getState, wait } = steps;
      if (!getState().auth.user) return;
      dispatch(payments.settleCharges());
      const unfinished = await wait(purchases.unfinished().catch(() => undefined));
      // The shell asks again as long as something is known to wait there.
      if (!unfinished) return;
      // What an earlier run has left is told anew, should it fail again.
      const left = getState().myProfile.processingPurchase;
      if (left && !refused.has(left.store.id)) keep(steps, null);
      for (const purchase of unfinished) dispatch(myProfile.purchase(reportOf(purchase)));
    },
  },
  { queued: ['purchase'] },
);
