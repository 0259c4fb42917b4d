import { itemConsumables } from '../../core/storeItems';
import type { StoreProduct } from '../../platform/purchases';

const [three = '', ten = '', twenty = ''] = itemConsumables;
/** How many keys a member gets, and the sign before what they save. */
const contents = [
  { productId: three, keys: 3, sign: '' },
  { productId: ten, keys: 11, sign: '- ' },
  { productId: twenty, keys: 20, sign: '-' },
];

export interface Pack extends StoreProduct {
  keys: number;
  /** "-25 %", against as many packs of 3 keys. */
  saving?: string;
}

/** The packs that the store sells, from the smallest to the largest. */
export function packsOf(products: StoreProduct[]): Pack[] {
  const priceOf = (id: string) => products.find(({ productId }) => productId === id)?.price;
  const single = Number(priceOf(three)) / 3;
  return contents.flatMap(({ productId, keys, sign }) => {
    const price = priceOf(productId);
    if (!price) return [];
    const percent = 100 - Math.round((100 * Number(price)) / (keys * single));
    return [{ productId, keys, price, saving: percent > 0 ? `${sign}${percent} %` : undefined }];
  });
}

/** From the cheapest to the dearest. */
export const byPrice = (products: StoreProduct[]) =>
  [...products].sort((one, other) => Number(one.price) - Number(other.price));
