import type { Purchase } from 'expo-iap';
import { Platform } from 'react-native';
import { errand } from './errands';

export interface StoreProduct {
  productId: string;
  /** A decimal number. */
  price: string;
  /** As the store shows it, in the currency that it charges. */
  displayPrice: string;
}
/** What the store tells of a purchase; the back-end checks it. */
export interface StorePurchase {
  id: string;
  productId: string;
  /** The member who has bought it; another may be signed in when it is reported. */
  buyerId?: number;
  [field: string]: unknown;
}

type Store = typeof import('expo-iap');
let connection: Promise<Store> | undefined;

/** Connects with the first use; a failed try doesn't stand in the way of the next. */
function connect() {
  connection ??= import('expo-iap').then(async (store) => {
    await store.initConnection();
    return store;
  });
  connection.catch(() => {
    connection = undefined;
  });
  return connection;
}

/** A purchase may wait for its payment for days. */
const isPaid = ({ purchaseState }: Purchase) => purchaseState === 'purchased';

/** The stores keep a mark of the buyer with a purchase; Apple's takes nothing but a UUID. */
const markOf = (memberId: number) =>
  `00000000-0000-4000-8000-${String(memberId).padStart(12, '0')}`;
function read(purchase: Purchase): StorePurchase {
  const mark =
    ('appAccountToken' in purchase && purchase.appAccountToken) ||
    ('obfuscatedAccountIdAndroid' in purchase && purchase.obfuscatedAccountIdAndroid);
  return { ...purchase, buyerId: mark ? Number(mark.slice(-12)) : undefined };
}

/** The shop of the phone's system. */
export const purchases = {
  async products(productIds: string[]): Promise<StoreProduct[]> {
    const store = await connect();
    const products = await store.fetchProducts({ skus: productIds, type: 'in-app' });
    return (products ?? []).map(({ id, price, displayPrice }) => ({
      productId: id,
      price: String(price),
      displayPrice,
    }));
  },
  /** Opens the shop's own page; how it ends is told to `listen`, also when the member turns back. */
  buy: errand(async (productId: string, buyerId: number): Promise<void> => {
    const store = await connect();
    const mark = markOf(buyerId);
    const request = {
      apple: { sku: productId, appAccountToken: mark },
      google: { skus: [productId], obfuscatedAccountId: mark },
    };
    await store.requestPurchase({ request, type: 'in-app' }).catch((error) => {
      if (!store.isUserCancelledError(error)) throw error;
    });
  }),
  /** Tells each purchase and each that failed or was cancelled; gives the function that ends it. */
  listen(onPurchase: (purchase: StorePurchase) => void, onError: () => void): () => void {
    let isOver = false;
    let listeners: { remove: () => void }[] = [];
    import('expo-iap').then((store) => {
      if (isOver) return;
      listeners = [
        store.purchaseUpdatedListener((purchase) => {
          if (isPaid(purchase)) onPurchase(read(purchase));
        }),
        store.purchaseErrorListener(onError),
      ];
    });
    return () => {
      isOver = true;
      for (const listener of listeners) listener.remove();
    };
  },
  /** What was paid and not yet finished. */
  async unfinished(): Promise<StorePurchase[]> {
    const store = await connect();
    const owned: Purchase[] = await (Platform.OS === 'ios'
      ? store.getPendingTransactionsIOS()
      : store.getAvailablePurchases());
    return owned.filter(isPaid).map(read);
  },
  /** Ends a purchase, so that it can be made again. */
  async finish(purchase: StorePurchase, isConsumable: boolean): Promise<void> {
    const store = await connect();
    await store.finishTransaction({ purchase: purchase as unknown as Purchase, isConsumable });
  },
};
