import type { UnknownAction } from '@reduxjs/toolkit';
import type { ImageName } from '../../assets/images';
import { navigate } from '../../core/navigator/navigator';
import type { Id, ProductSummary, WishSummary } from '../../core/records';
import type { TextKey } from '../../core/texts/trans';
import type { Category } from '../../state/categories';
import navigation from '../../state/navigation';
import type { RootState } from '../../state/root';
import searchProducts from '../../state/searchProducts';
import searchWishes from '../../state/searchWishes';
import type { PagedList } from '../../state/shared/lists';
import { type Chip, farAwayNote, giftChips, type Search, wishChips } from './feedRules';

export type Item = ProductSummary | WishSummary;
/** A slice that holds a search for items around a place, and what it found. */
export interface Found<Row extends Item> extends PagedList<Row> {
  search: Search;
}

/** What one kind of items has of its own in the feeds of the neighbourhood. */
export interface Feed<Row extends Item, State extends Found<Row>> {
  select: (state: RootState) => State;
  actions: {
    get: () => UnknownAction;
    loadMore: () => UnknownAction;
    drop: (id: Id) => UnknownAction;
    set: (ids: Id[], byId: Record<Id, Row>) => UnknownAction;
    updateText: (text: string) => UnknownAction;
    updateCategory: (category: Category) => UnknownAction;
  };
  /** Loads before the member comes to see it. */
  isFirst: boolean;
  categoryOf: (state: State) => Category;
  /** The search is for what friends have, whatever its words. */
  isAmongFriends: (state: State) => boolean;
  chips: (state: State, town?: string) => Chip[];
  openMap: () => UnknownAction;
  /** `refresh` is called once the item is no longer on offer. */
  open: (item: Row, mine: boolean, refresh: () => void) => UnknownAction;
  /** Stands above what was found. */
  note: (state: State) => ReturnType<typeof farAwayNote>;
  /** What the empty search bar asks. */
  question: TextKey;
  nothing: { image: ImageName; title: TextKey; text: TextKey; button: TextKey };
  /** Makes of a search without a result an item of the other kind. */
  convert: () => UnknownAction;
}

export const gifts: Feed<ProductSummary, RootState['searchProducts']> = {
  select: (state) => state.searchProducts,
  actions: searchProducts,
  isFirst: true,
  categoryOf: ({ search }) => search.filters.category,
  isAmongFriends: ({ search }) => search.filters.myFriends,
  chips: giftChips,
  openMap: () => navigate('FinderMap', { isProduct: true }),
  open: (product, mine, refresh) => navigate('Product', { product, mine, refresh }),
  note: farAwayNote,
  question: 'discover.gifts',
  nothing: {
    image: 'noResults',
    title: 'finder.products.notResults.title',
    text: 'finder.products.notResults.text',
    button: 'finder.products.notResults.btnOk',
  },
  convert: () => navigate('PublishWishIndex'),
};

export const wishes: Feed<WishSummary, RootState['searchWishes']> = {
  select: (state) => state.searchWishes,
  actions: searchWishes,
  isFirst: false,
  categoryOf: ({ search }) => search.category,
  isAmongFriends: () => false,
  chips: wishChips,
  openMap: () => navigate('FinderMap'),
  open: (wish, mine, refresh) => navigate('Wish', { wish, mine, refresh }),
  note: () => undefined,
  question: 'discover.wishes',
  nothing: {
    image: 'noResultsProducts',
    title: 'finder.wishes.notResults.title',
    text: 'finder.wishes.notResults.text',
    button: 'finder.wishes.notResults.btnOk',
  },
  convert: () => navigation.publishProduct(),
};
