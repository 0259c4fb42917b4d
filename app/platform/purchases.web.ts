import { listen, tell } from './browser';
import { confirm } from './confirm';
import type { purchases as phone, StorePurchase } from './purchases';

const prices: Record<string, string> = {
  'com.yorbel.3keys': '2.99',
  'com.yorbel.10keys': '8.99',
  'com.yorbel.20keys': '14.99',
  'com.yorbel.donation.s': '1.99',
  'com.yorbel.donation.m': '4.99',
  'com.yorbel.donation.l': '9.99',
  'com.yorbel.donation.xl': '19.99',
};

const display = (price: string) => `${price.replace('.', ',')} €`;

const key = 'testShop';
const unfinished = (): StorePurchase[] => JSON.parse(localStorage.getItem(key) ?? '[]');
const keep = (list: StorePurchase[]) => localStorage.setItem(key, JSON.stringify(list));

/** A shop that takes no money. What isn't finished is still there after a reload, as on a phone. */
export const purchases: typeof phone = {
  products: async (productIds) =>
    productIds.flatMap((productId) => {
      const price = prices[productId];
      return price ? { productId, price, displayPrice: display(price) } : [];
    }),
  async buy(productId, buyerId) {
    const text = `${productId}: ${prices[productId]} €, sin pagar nada`;
    if (!(await confirm('Tienda de prueba', text, 'Comprar'))) return tell('shop-error', null);
    const purchase = { productId, buyerId, id: `test-${Date.now()}` };
    keep([...unfinished(), purchase]);
    tell('shop', purchase);
  },
  listen(onPurchase, onError) {
    const ends = [listen('shop', onPurchase), listen('shop-error', onError)];
    return () => {
      for (const end of ends) end();
    };
  },
  unfinished: async () => unfinished(),
  finish: async ({ id }) => keep(unfinished().filter((purchase) => purchase.id !== id)),
};
