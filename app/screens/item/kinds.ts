/*
 * Lets one item page serve both gifts and wishes by handing it a record of functions and texts
 * instead of branching on the kind. useItem reads the loaded item through held, fetches it through
 * load and dispatches what clean returns when the page goes or its id changes. The gift and wish
 * records fill the same shape from their own store slices, so whatever is added to ItemKind has to
 * be given in both.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { ModalContent, Question } from '../../core/dialogs/dialog';
import { push } from '../../core/navigator/navigator';
import type { Ref } from '../../core/navigator/params';
import type { Id, Product, Wish } from '../../core/records';
import { PRODUCT } from '../../core/statuses';
import { infoModals } from '../../state/dialogs/infos';
import { modalCatalogue } from '../../state/dialogs/questions';
import products from '../../state/products';
import type { RootState } from '../../state/root';
import wishes from '../../state/wishes';

export type AnyItem = Product | Wish;

/** How the page of a kind of items gets at them, and what it sends. */
export interface ItemKind<Of extends AnyItem = AnyItem> {
  /** What its texts stand under. */
  type: 'product' | 'wish';
  nameOf(item: Of): string;
  /** The one that was loaded last. */
  held(state: RootState): Of | null;
  load(ref: Ref): ReturnType<typeof products.getProduct | typeof wishes.getWish>;
  clean(id: Id): UnknownAction;
  toggleLike(id: Id): UnknownAction;
  report(id: Id, message: string): UnknownAction;
  reported: ModalContent;
  reactivate(id: Id): UnknownAction;
  edit(item: Of): UnknownAction;
  /** Asked before it is deleted. */
  deletion: Question;
  delete(id: Id): UnknownAction;
  /** Whether nothing can be done with it any more. */
  isClosed(item: Of): boolean;
}

export const gift: ItemKind<Product> = {
  type: 'product',
  nameOf: ({ name }) => name,
  held: (state) => state.products.product,
  // An id wins when the ref has both. Without one the slug goes in its place, and the second
  // argument true tells the action so.
  load: ({ id, idSlug = '' }) =>
    id === undefined ? products.getProduct(idSlug, true) : products.getProduct(id),
  clean: products.cleanProduct,
  toggleLike: products.toggleLike,
  report: products.report,
  reported: infoModals.PRODUCT_REPORTED,
  reactivate: products.reactivate,
  edit: (product) => push('PublishProductIndex', { product }),
  deletion: modalCatalogue.PRODUCT_DELETE,
  delete: products.delete,
  isClosed: ({ status }) => status === PRODUCT.ARCHIVED,
};

export const wish: ItemKind<Wish> = {
  type: 'wish',
  nameOf: ({ title }) => title,
  held: (state) => state.wishes.wish,
  load: ({ id, idSlug = '' }) =>
    id === undefined ? wishes.getWish(idSlug, true) : wishes.getWish(id),
  clean: wishes.cleanWish,
  toggleLike: wishes.toggleLike,
  report: wishes.report,
  reported: infoModals.WISH_REPORTED,
  reactivate: wishes.reactivate,
  // The wish travels under the key product, as a gift does, so the parameter keeps that name
  // though it holds a Wish.
  edit: (product) => push('PublishWishIndex', { product }),
  deletion: modalCatalogue.WISH_DELETE,
  delete: wishes.delete,
  // Any one of the three closes a wish: one that is archived stays closed even while openForOffers
  // is true. A gift is closed by ARCHIVED alone.
  isClosed: ({ openForOffers, status }) =>
    !openForOffers || status === PRODUCT.ARCHIVED || status === PRODUCT.ASSIGNED,
};
