import { Spacer } from '../../components/basics/Spacer';
import { useCleanUp } from '../../components/basics/useCleanUp';
import { useCommand } from '../../components/basics/useCommand';
import { usePressGuard } from '../../components/basics/usePressGuard';
import { doubleTap } from '../../components/basics/useSettled';
import { Register } from '../../components/dialogs/Register';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { NoResults } from '../../components/lists/NoResults';
import { SkeletonDiscoverScreen } from '../../components/lists/skeletons/SkeletonListScreen';
import { usePagedList } from '../../components/lists/usePagedList';
import type { ActivityItem, Id } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { useFocus, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myFavorites from '../../state/myFavorites';
import type { RootState } from '../../state/root';
import { ItemList } from './ItemList';
import { useItemActions } from './useItemActions';

const gifts = {
  get: myFavorites.getGifts,
  remove: myFavorites.removeFavoriteProduct,
  idsIn: ({ myFavorites }: RootState) => myFavorites.giftsIds,
  byIdIn: ({ myFavorites }: RootState) => myFavorites.giftsById,
  nothing: titled('myFavorites.emptyScreenProducts'),
  list: { tab: 'gifts', filter: '', isMine: false },
} as const;
const wishes = {
  get: myFavorites.getWishes,
  remove: myFavorites.removeFavoriteWish,
  idsIn: ({ myFavorites }: RootState) => myFavorites.wishesIds,
  byIdIn: ({ myFavorites }: RootState) => myFavorites.wishesById,
  nothing: titled('myFavorites.emptyScreenWishes'),
  list: { tab: 'wishes', filter: '', isMine: false },
} as const;

/** The gifts or the wishes that the member likes. */
export default function FavoritesScreen() {
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  const { routeName } = useNavigation();
  if (isGuest) return <Register />;
  return <Favorites kind={routeName === 'MyFavoritesWishes' ? wishes : gifts} />;
}

function Favorites({ kind }: { kind: typeof gifts | typeof wishes }) {
  const [send] = useCommand();
  const ids: Id[] = useSelector(kind.idsIn);
  const byId = useSelector(kind.byIdIn);
  const rows = ids.flatMap((id) => byId[id] ?? []);
  const list = usePagedList({ rows, noMore: true, get: kind.get });
  useFocus(() => void list.load());
  useCleanUp(myFavorites.clean);

  // The second touch of a double tap isn't for the item that moves up; others soon after it count.
  const unlike = usePressGuard(({ id }: ActivityItem) => void send(kind.remove(id)), doubleTap);
  const touches = useItemActions(kind.list, { send });
  const actions = { open: touches.open, unlike };
  return (
    <ItemList
      items={rows}
      look="grid"
      list={kind.list}
      actions={actions}
      onRefresh={list.load}
      notice={<Spacer heightSpacing={1} />}
      nothing={
        list.isLoading ? (
          <SkeletonDiscoverScreen />
        ) : list.hasFailed ? (
          <LoadFailed onRetry={list.retry} />
        ) : (
          <NoResults transparent image="noResultsProducts" {...kind.nothing} />
        )
      }
    />
  );
}
