import type { UnknownAction } from '@reduxjs/toolkit';
import type { IconName } from '../../assets/glyphs';
import type { ImageName } from '../../assets/images';
import type { Clean } from '../../components/basics/useCleanUp';
import { navigate } from '../../core/navigator/navigator';
import type { RouteName } from '../../core/navigator/tree';
import type { Address, Id, ProductSummary, WishSummary } from '../../core/records';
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
    set: (ids: Id[], byId: Record<Id, Row>) => UnknownAction;
    updateText: (text: string) => UnknownAction;
    updateCategory: (category: Category) => UnknownAction;
    updateAddress: (address: Partial<Address>) => UnknownAction;
    updateRadius: (radius: number) => UnknownAction;
    updateMyFriends: (isOn: boolean) => UnknownAction;
    clean: Clean;
  };
  routeName: RouteName;
  /** Loads before the member comes to see it. */
  isFirst: boolean;
  categoryOf: (state: State) => Category;
  /** The search is for what friends have, whatever its words. */
  isAmongFriends: (state: State) => boolean;
  chips: (state: State, town?: string) => Chip[];
  openMap: () => UnknownAction;
  drop: (id: Id) => UnknownAction;
  /** `refresh` is called once the item is no longer on offer. */
  open: (item: Row, refresh: () => void) => UnknownAction;
  /** Stands above what was found. */
  note: (state: State) => ReturnType<typeof farAwayNote>;
  /** What the empty search bar asks. */
  question: TextKey;
  nothing: { image: ImageName; title: TextKey; text: TextKey; button: TextKey };
  /** Makes of a search without a result an item of the other kind. */
  convert: () => UnknownAction;
  finder: Finder;
}
/** What the finder has of its own for each kind. */
interface Finder {
  name: TextKey;
  glyph: IconName;
  /** How the chosen kind looks. */
  types: 'orange-secondary' | 'pink-secondary';
  button: TextKey;
  showResults: () => UnknownAction;
  /** Stands where nothing was found. */
  image: ImageName;
  /** Between two pages of results, in milliseconds. */
  pause: number;
}

export const gifts: Feed<ProductSummary, RootState['searchProducts']> = {
  select: (state) => state.searchProducts,
  actions: searchProducts,
  routeName: 'DiscoverProducts',
  isFirst: true,
  categoryOf: ({ search }) => search.filters.category,
  isAmongFriends: ({ search }) => search.filters.myFriends,
  chips: giftChips,
  openMap: () => navigate('FinderMap', { slice: 'searchProducts' }),
  drop: searchProducts.drop,
  open: (product, refresh) => navigate('Product', { product, refresh }),
  note: farAwayNote,
  question: 'discover.gifts',
  nothing: {
    image: 'noResults',
    title: 'finder.products.notResults.title',
    text: 'finder.products.notResults.text',
    button: 'finder.products.notResults.btnOk',
  },
  convert: () => navigate('PublishWishIndex'),
  finder: {
    name: 'finder.product',
    glyph: 'gift',
    types: 'orange-secondary',
    button: 'finder.searchProducts',
    showResults: () => navigation.searchProducts(),
    image: 'noResultsWish',
    pause: 1500,
  },
};

export const wishes: Feed<WishSummary, RootState['searchWishes']> = {
  select: (state) => state.searchWishes,
  actions: searchWishes,
  routeName: 'DiscoverWishes',
  isFirst: false,
  categoryOf: ({ search }) => search.category,
  isAmongFriends: () => false,
  chips: wishChips,
  openMap: () => navigate('FinderMap'),
  drop: searchWishes.drop,
  open: (wish, refresh) => navigate('Wish', { wish, refresh }),
  note: () => undefined,
  question: 'discover.wishes',
  nothing: {
    image: 'noResultsProducts',
    title: 'finder.wishes.notResults.title',
    text: 'finder.wishes.notResults.text',
    button: 'finder.wishes.notResults.btnOk',
  },
  convert: () => navigation.publishProduct(),
  finder: {
    name: 'finder.wish',
    glyph: 'wish',
    types: 'pink-secondary',
    button: 'finder.searchWishes',
    showResults: () => navigation.searchWishes(),
    image: 'noResultsProducts',
    pause: 500,
  },
};
