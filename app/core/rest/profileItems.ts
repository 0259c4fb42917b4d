import { products } from './products';
import { wishes } from './wishes';

export const profileItems = {
  getWishes: wishes.getWishes,
  getGifts: products.getGifts,
  getSummary: products.mySummary,
};
