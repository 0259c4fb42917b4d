/*
 * Holds the feeds of gifts and wishes around the member: in full for one group or for the member's
 * friends, and as loading flags for the feeds open to everybody. Opening a group with
 * `setGroupParams` throws away the former feeds, after which the other group actions fill in its
 * data and its two tabs. An action for a tab carries a `productType`, which `tabOf` turns into a
 * key and `withFeed` uses to rewrite that tab alone. The commands carry a request and have no
 * state change written here.
 */
import { defineSlice } from '../core/kit/slice';
import { noPages, type PagedRows, without } from '../core/pagination';
import type { Group, Id, ProductSummary, WishSummary } from '../core/records';
import { switches, within } from './shared/tableLines';

/** One tab of a feed. The `page` of its cursor is the last one loaded. */
interface Feed<Row> extends PagedRows<Row> {
  /** "all", "active" or "completed". */
  filter: string;
  /**
   * This flag and the next two are set one by one through their own actions; loading rows with
   * `setGroupProducts` clears none of them, so whoever raises a flag must also lower it.
   */
  isFetching: boolean;
  isFetchingMore: boolean;
  isRefreshing: boolean;
}
/**
 * The start of both tabs and the source of the cursor's defaults: with page 2 and `noMore` true,
 * `setGroupProducts` stores page 2, 20 per page and `noMore` true. `Feed<never>` lets the one
 * object serve gifts and wishes alike.
 */
const noFeed: Feed<never> = {
  ...noPages(20),
  filter: 'all',
  isFetching: false,
  isFetchingMore: false,
  isRefreshing: false,
};

/** What a group, or the member's friends, give and wish for near the member. */
interface GroupFeeds {
  /**
   * Survives `setGroupGone`, which empties the feeds but keeps the id, so the state still tells
   * which group is gone.
   */
  groupId?: Id;
  /** Null where it could not be loaded. */
  group?: Partial<Group> | null;
  /** The group is no more, or not for this member. */
  isGone?: boolean;
  /**
   * Chosen together with `groupId` by `setGroupParams`, and false when that action leaves it out.
   */
  myFriends: boolean;
  /**
   * `setGroupProducts` replaces `ids` and `byId` rather than adding to them, so a further page has
   * to arrive already joined to the earlier rows. `dropGroupProduct` takes the id out of `ids` and
   * leaves the row in `byId`; the list to show is therefore `ids`.
   */
  gifts: Feed<ProductSummary>;
  wishes: Feed<WishSummary>;
}
const noFeeds: GroupFeeds = { myFriends: false, gifts: noFeed, wishes: noFeed };

/** "wishes"; anything else stands for the gifts. */
type ProductType = string | undefined;
/**
 * Everything but the exact word "wishes", undefined included, leads to the gifts, so a misspelt
 * type changes the gifts without an error.
 */
export const tabOf = (productType: ProductType) => (productType === 'wishes' ? 'wishes' : 'gifts');

/**
 * Merges one level deep: fields that aren't named stay, but a nested one such as `pagination` is
 * replaced whole and must be passed complete. The other tab keeps its object, so what compares by
 * identity sees no change there.
 */
const withFeed = (
  feeds: GroupFeeds,
  productType: ProductType,
  fields: Partial<Feed<unknown>>,
): GroupFeeds => {
  const tab = tabOf(productType);
  return { ...feeds, [tab]: { ...feeds[tab], ...fields } };
};

interface DiscoverState {
  group: GroupFeeds;
  isSending: boolean;
  isFetching?: boolean;
  // The feeds for everybody keep their rows elsewhere.
  products: object;
  isProductsFetching: boolean;
  isProductsFetchingLoadmore: boolean;
  wishes: object;
  isWishesFetching: boolean;
  isWishesFetchingLoadmore: boolean;
}
/**
 * Both public feeds start, and are cleaned, with their fetching flag on, so they count as loading
 * before anybody has asked for rows.
 */
const noProducts = { products: {}, isProductsFetching: true, isProductsFetchingLoadmore: false };
const noWishes = { wishes: {}, isWishesFetching: true, isWishesFetchingLoadmore: false };
const initialState: DiscoverState = {
  group: noFeeds,
  isSending: false,
  ...noProducts,
  ...noWishes,
};

// `home` has the same prefix: it also obeys `clean` and `setFetching`.
const slice = defineSlice('HOME_', initialState, (kit) => {
  const ofType = kit.command((productType?: string) => ({ productType }));
  return {
    clean: kit.on(() => initialState),
    ...kit.patch({
      cleanDiscoverProducts: noProducts,
      cleanDiscoverWishes: noWishes,
    }),

    ...within(kit, 'group', ({ on, put }) => {
      // Makes the action and the state change for one field of a tab.
      // `setGroupDiscoverFilter('gifts', 'active')` thus writes `filter: 'active'` into the gifts
      // and touches nothing else; in particular it doesn't empty the rows found with the former
      // filter.
      const field = <Key extends 'filter' | 'isFetching' | 'isFetchingMore' | 'isRefreshing'>(
        key: Key,
      ) =>
        on(
          (productType: ProductType, value: Feed<unknown>[Key]) => ({ productType, value }),
          (feeds, { productType, value }) => withFeed(feeds, productType, { [key]: value }),
        );
      return {
        setGroupParams: on(
          (groupId?: Id, myFriends = false) => ({ groupId, myFriends }),
          (_, { groupId, myFriends }) => ({ ...noFeeds, groupId, myFriends }),
        ),
        setGroupData: put('group'),
        setGroupGone: on(({ groupId }) => ({ ...noFeeds, groupId, group: null, isGone: true })),
        setGroupStatus: on(
          (status: Group['status']) => ({ status }),
          (feeds, { status }) => ({ ...feeds, group: { ...feeds.group, status } }),
        ),
        setGroupProducts: on(
          (
            productType: ProductType,
            ids: Id[],
            byId: Record<Id, ProductSummary | WishSummary>,
            page: number,
            noMore: boolean,
          ) => ({ productType, ids, byId, page, noMore }),
          (feeds, { productType, ids, byId, ...place }) =>
            withFeed(feeds, productType, {
              ids,
              byId,
              pagination: { ...noFeed.pagination, ...place },
            }),
        ),
        /** Takes out a row that is no more. */
        dropGroupProduct: on(
          (productType: ProductType, id: Id) => ({ productType, id }),
          (feeds, { productType, id }) =>
            withFeed(feeds, productType, { ids: without(feeds[tabOf(productType)].ids, id) }),
        ),
        setGroupDiscoverFilter: field('filter'),
        setGroupFetching: field('isFetching'),
        setGroupFetchingMore: field('isFetchingMore'),
        setGroupRefreshing: field('isRefreshing'),
        // Nothing sends this one yet.
        cleanGroup: on(
          (productType: ProductType) => ({ productType }),
          (feeds, { productType }) => withFeed(feeds, productType, noFeed),
        ),
      };
    }),

    getGroupProducts: ofType,
    getMoreGroupProducts: ofType,
    refreshGroupProducts: ofType,
    filterGroupProducts: kit.command((productType: ProductType, filter: string) => ({
      productType,
      filter,
    })),

    // Nothing sends these yet.
    ...kit.patch({
      cleanProducts: { products: {} },
      cleanWishes: { wishes: {} },
      unsetFetching: { isFetching: false },
    }),
    setFetching: kit.command(),
    ...switches(
      kit,
      'Sending',
      'ProductsFetching',
      'ProductsFetchingLoadmore',
      'WishesFetching',
      'WishesFetchingLoadmore',
    ),
  };
});
export const { types: DiscoverTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
