import { purchases } from '../platform/purchases';
import { deviceHelpers } from './device';

/** What is sold in the shops of the systems, from the smallest to the largest. */
export const itemConsumables = ['com.yorbel.3keys', 'com.yorbel.10keys', 'com.yorbel.20keys'];
export const itemDonations = [
  'com.yorbel.donation.s',
  'com.yorbel.donation.m',
  'com.yorbel.donation.l',
  deviceHelpers.isIOS ? 'com.yorbel.donation.XL' : 'com.yorbel.donation.xl',
];

export const isKeyPackage = (productId: string) => itemConsumables.includes(productId);
export const isDonation = (productId: string) => itemDonations.includes(productId);

/** Leaves out whatever else the shop offers. */
export async function getConsumables(productIds: string[]) {
  const products = await purchases.products(productIds);
  return products.filter(({ productId }) => productIds.includes(productId));
}
