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
  const find = (id: string) => products.find(({ productId }) => productId === id);
  const single = Number(find(three)?.price) / 3;
  return contents.flatMap(({ productId, keys, sign }) => {
    const product = find(productId);
    if (!product) return [];
    const percent = 100 - Math.round((100 * Number(product.price)) / (keys * single));
    return [{ ...product, keys, saving: percent > 0 ? `${sign}${percent} %` : undefined }];
  });
}

/** From the cheapest to the dearest. */
export const byPrice = (products: StoreProduct[]) =>
  [...products].sort((one, other) => Number(one.price) - Number(other.price));
