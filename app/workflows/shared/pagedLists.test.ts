/*
 * Puts every paged list in the table through one scenario: load the first page, fail once on the
 * next, go on to the end, then do it all again. Each row gives the path to fail, the actions for
 * the first and for further pages, the expected page size, and a reader that brings the slice's
 * state into the common shape `Held`. The lists keep their rows and cursors differently, so the
 * assertions go through that reader alone.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { Id } from '../../core/records';
import discover from '../../state/discover';
import friends from '../../state/friends';
import friendsProducts from '../../state/friendsProducts';
import groups from '../../state/groups';
import handshakes from '../../state/handshakes';
import notification from '../../state/notification';
import points from '../../state/points';
import products from '../../state/products';
import ranking from '../../state/ranking';
import type { RootState } from '../../state/root';
import searchProducts from '../../state/searchProducts';
import searchWishes from '../../state/searchWishes';
import wishes from '../../state/wishes';
import { discoverWorkers } from '../discover';
import { friendsWorkers } from '../friends';
import { friendsProductsWorkers } from '../friendsProducts';
import { groupsWorkers } from '../groups';
import { handshakesWorkers } from '../handshakes';
import { notificationWorkers } from '../notification';
import { pointsWorkers } from '../points';
import { productsWorkers } from '../products';
import { rankingWorkers } from '../ranking';
import { searchProductsWorkers } from '../searchProducts';
import { searchWishesWorkers } from '../searchWishes';
import { withWorkers } from '../testing';
import { wishesWorkers } from '../wishes';

const { next, signIn } = withWorkers(
  discoverWorkers,
  friendsWorkers,
  friendsProductsWorkers,
  groupsWorkers,
  handshakesWorkers,
  notificationWorkers,
  pointsWorkers,
  productsWorkers,
  rankingWorkers,
  searchProductsWorkers,
  searchWishesWorkers,
  wishesWorkers,
);

/**
 * The least a reader must give. Slices that keep whole rows or a status instead, such as groups
 * and points, are mapped to it in the table.
 */
interface Held {
  ids: Id[];
  pagination: { noMore: boolean };
}
/**
 * For slices that file lists by key. A row of the table loads a single key, so the first list is
 * the one; before loading there is none.
 */
const only = (lists: Record<Id, Held>) => Object.values(lists)[0];
const idsOf = (rows: { id: Id }[]) => rows.map(({ id }) => id);

// The test data must hold more than `size` rows for each list, or the check for a second page
// fails.
test.each<
  [path: string, UnknownAction, UnknownAction, size: number, (s: RootState) => Held | undefined]
>([
  [
    'user/friend/list',
    friends.get('list'),
    friends.loadMore('list'),
    10,
    (s) => only(s.friends.instances),
  ],
  [
    'user/friend/products/search',
    friendsProducts.getProducts(),
    friendsProducts.loadMoreProducts(),
    20,
    (s) => s.friendsProducts.products,
  ],
  [
    'user/friend/wishes/search',
    friendsProducts.getWishes(),
    friendsProducts.loadMoreWishes(),
    20,
    (s) => s.friendsProducts.wishes,
  ],
  [
    'product/search',
    discover.getGroupProducts(),
    discover.getMoreGroupProducts(),
    20,
    (s) => s.discover.group.gifts,
  ],
  [
    'wish/search',
    discover.getGroupProducts('wishes'),
    discover.getMoreGroupProducts('wishes'),
    20,
    (s) => s.discover.group.wishes,
  ],
  [
    'groups',
    groups.search(),
    groups.search(undefined, 2),
    20,
    ({ groups: { groupsFinder, paginationFinder } }) => ({
      ids: idsOf(groupsFinder),
      pagination: { noMore: paginationFinder.status === 'EVERYTHING_LOADED' },
    }),
  ],
  [
    'user/*/handshakes',
    handshakes.getList(1),
    handshakes.loadMore(1),
    10,
    (s) => only(s.handshakes.instances),
  ],
  [
    'user/*/handshakes/ratings',
    handshakes.getRatings(1),
    handshakes.loadMoreRatings(1),
    10,
    (s) => only(s.handshakes.ratingsInstances),
  ],
  [
    'user/*/handshakes/thanks',
    handshakes.getThanks(1),
    handshakes.loadMoreThanks(1),
    10,
    (s) => only(s.handshakes.thanksInstances),
  ],
  ['user/friend/handshake/ranking', ranking.get(), ranking.loadMore(), 10, (s) => s.ranking],
  ['product/search', products.get(), products.loadMore(), 20, (s) => s.products],
  ['wish/search', wishes.get(), wishes.loadMore(), 20, (s) => s.wishes],
  ['product/search', searchProducts.get(), searchProducts.loadMore(), 20, (s) => s.searchProducts],
  ['wish/search', searchWishes.get(), searchWishes.loadMore(), 20, (s) => s.searchWishes],
  ['feed', notification.get(), notification.loadMore(), 10, (s) => s.notification],
  [
    'user/point-transfer/list',
    points.get(),
    points.loadMore(),
    20,
    ({ points: { points: movements, pagination } }) => ({
      ids: idsOf([...movements.process, ...movements.historic]),
      pagination,
    }),
  ],
])(
  '%s: page after page to the end, past a failure, and anew',
  async (path, first, more, size, read) => {
    const lucia = await signIn('lucia@yorbel.test');
    lucia.dispatch(discover.setGroupParams(undefined, true));
    const list = () => {
      const held = read(lucia.state());
      // A list that isn't there yet reads as empty with `isComplete` undefined, which differs from
      // the `false` expected after the first page.
      return { ids: held?.ids ?? [], isComplete: held?.pagination.noMore };
    };

    // The second round starts from a completed list, so it shows that loading anew resets both the
    // cursor and the end mark.
    for (const _ of ['at first', 'and anew']) {
      expect(await lucia.run(first)).toBeTruthy();
      const firstPage = list();
      expect(firstPage).toMatchObject({ ids: { length: size }, isComplete: false });

      // Makes the next request to this path fail, between two good pages.
      await next({ path: `/api/${path}`, status: 500 });
      expect(await lucia.run(more)).toBe(false);
      // Neither rows nor end mark may change on a failure, so that the list can still go on from
      // where it was.
      expect(list()).toEqual(firstPage);

      // Page 1 is there already. The bound allows at most 18 more requests, so a list that never
      // ends fails the next check instead of hanging the test.
      for (let page = 2; page < 20 && !list().isComplete; page += 1) await lucia.run(more);
      const { ids, isComplete } = list();
      expect(isComplete).toBe(true);
      // Proves that further pages added rows, and that the end mark wasn't simply set on the first
      // page.
      expect(ids.length).toBeGreaterThan(size);
      // A set drops repeats, so equal sizes mean no id came twice, as would happen if a page were
      // asked for again and appended.
      expect(new Set(ids).size).toBe(ids.length);
    }
    // Slices spell this flag differently, so the whole state is searched: the pattern covers
    // `isFetchingMore` and `isFetchingLoadmore`, with any ending. One left at true after the
    // failure would show here.
    expect(JSON.stringify(lucia.state())).not.toMatch(/"isFetching(Load)?[mM]ore\w*":true/);
  },
);
