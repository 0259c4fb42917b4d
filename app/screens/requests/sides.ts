import type { UnknownAction } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { type Id, type ProductRequest, sameId } from '../../core/records';
import type { TextKey } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import products from '../../state/products';
import type { RootState } from '../../state/root';
import wishes from '../../state/wishes';
import { type AnyItem, gift, type ItemKind, wish } from '../item/kinds';

/** Where the requests for a gift stand, and the offers for a wish. */
export interface Side {
  /** What they are about. */
  kind: Pick<ItemKind<AnyItem>, 'type' | 'load'>;
  /** The store may still have those of another item. */
  held: (state: RootState) => ProductRequest[];
  isAbout: (request: Pick<ProductRequest, 'chat' | 'wishId'>, itemId?: Id) => boolean;
  get: (itemId: Id) => UnknownAction;
  /** Tells that one is no more. */
  gone: TextKey;
}
export const giftRequests: Side = {
  kind: gift,
  held: (state) => state.products.requests,
  isAbout: ({ chat }, giftId) => sameId(chat.subject.product.id, giftId),
  get: products.getRequests,
  gone: 'requestList.gone',
};
export const wishOffers: Side = {
  kind: wish,
  held: (state) => state.wishes.offers,
  isAbout: ({ wishId }, id) => sameId(wishId, id),
  get: wishes.getOffers,
  gone: 'offerList.gone',
};

/** Those about one gift, or one wish. */
export function useRequestsFor({ held, isAbout }: Side, itemId?: Id) {
  const all = useSelector(held);
  // Effects wait for new ones.
  return useMemo(() => all.filter((request) => isAbout(request, itemId)), [all, isAbout, itemId]);
}
