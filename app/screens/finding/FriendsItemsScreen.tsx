import { useRef } from 'react';
import { Loading } from '../../components/basics/Loading';
import { Spacer } from '../../components/basics/Spacer';
import type { GridHandle } from '../../components/lists/MasonryGrid';
import { NoResults } from '../../components/lists/NoResults';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import { useFocus, useNavigation } from '../../navigation/screen';
import friendsProducts from '../../state/friendsProducts';
import type { RootState } from '../../state/root';
import { FeedGrid } from './FeedGrid';
import { gifts, type Item, wishes } from './feeds';
import { useOpening } from './useOpening';

const friendsGifts = {
  open: gifts.open,
  drop: friendsProducts.dropProducts,
  select: (state: RootState) => state.friendsProducts.products,
  get: friendsProducts.getProducts,
  loadMore: friendsProducts.loadMoreProducts,
};
const friendsWishes = {
  open: wishes.open,
  drop: friendsProducts.dropWishes,
  select: (state: RootState) => state.friendsProducts.wishes,
  get: friendsProducts.getWishes,
  loadMore: friendsProducts.loadMoreWishes,
};

/** What the member's friends give away or, on a route of its own, wish for. Nothing opens it yet. */
export default function FriendsItemsScreen() {
  const { routeName } = useNavigation();
  return routeName === 'FriendsWishes' ? <Items {...friendsWishes} /> : <Items {...friendsGifts} />;
}

type Props<Row extends Item> = Parameters<typeof useOpening<Row>>[0] &
  Pick<Parameters<typeof usePagedList<Row>>[0], 'get' | 'loadMore'> & {
    select: Parameters<typeof useRows<Row>>[0];
  };

function Items<Row extends Item>({ select, get, loadMore, ...source }: Props<Row>) {
  const openItem = useOpening(source);
  const list = usePagedList({ ...useRows(select), get, loadMore, pause: 500 });
  const grid = useRef<GridHandle>(null);
  const isAsked = useRef(false);
  useFocus(() => {
    grid.current?.scrollToTop();
    if (!isAsked.current || !list.rows.length) list.load();
    isAsked.current = true;
  });
  if (list.isLoading) return <Loading active opacity={1} />;
  return (
    <FeedGrid
      ref={grid}
      list={list}
      onOpen={openItem}
      header={<Spacer heightSpacing={1} />}
      nothing={<NoResults />}
    />
  );
}
