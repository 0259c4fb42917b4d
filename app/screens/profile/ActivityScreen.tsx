import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Loading } from '../../components/basics/Loading';
import { TagButton } from '../../components/basics/TagButton';
import { type Clean, useCleanUp } from '../../components/basics/useCleanUp';
import { useCommand } from '../../components/basics/useCommand';
import { usePagedList } from '../../components/lists/usePagedList';
import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import global, { FLAG_STATUS } from '../../core/global';
import type { ActivityItem, Id, UserSummary } from '../../core/records';
import { type ScreenProps, useFocus, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myProducts from '../../state/myProducts';
import myWishes from '../../state/myWishes';
import products from '../../state/products';
import type { RootState } from '../../state/root';
import userProducts from '../../state/userProducts';
import wishes from '../../state/wishes';
import { Metrics } from '../../theme/metrics';
import { filterName, type ItemsTab, keeps, type ListOf, openFilter } from './activityRules';
import { ItemList } from './ItemList';
import { Nothing } from './Nothing';
import { useItemActions } from './useItemActions';

type RouteName = 'MyProducts' | 'MyWishes' | 'UserProductsGivelist' | 'UserProductsWishlist';
interface Kind {
  tab: ItemsTab;
  isMine: boolean;
  ids: (state: RootState) => Id[];
  byId: (state: RootState) => Record<Id, ActivityItem>;
  get: (user: UserSummary) => UnknownAction;
  clean: Clean;
  /** Shows on the tab. */
  setCount?: (count: number) => UnknownAction;
}
const kinds: Record<RouteName, Kind> = {
  MyProducts: {
    tab: 'gifts',
    isMine: true,
    ids: (state) => state.myProducts.giveIds,
    byId: (state) => state.myProducts.byId,
    get: () => myProducts.getGive(),
    clean: myProducts.clean,
    setCount: myProducts.setProductsCount,
  },
  MyWishes: {
    tab: 'wishes',
    isMine: true,
    ids: (state) => state.myWishes.ids,
    byId: (state) => state.myWishes.byId,
    get: () => myWishes.get(),
    clean: myWishes.clean,
    setCount: myWishes.setWishesCount,
  },
  UserProductsGivelist: {
    tab: 'gifts',
    isMine: false,
    ids: (state) => state.userProducts.giveIds,
    byId: (state) => state.userProducts.giveById,
    get: userProducts.getGive,
    clean: userProducts.clean,
  },
  UserProductsWishlist: {
    tab: 'wishes',
    isMine: false,
    ids: (state) => state.userProducts.wishIds,
    byId: (state) => state.userProducts.wishById,
    get: userProducts.getWish,
    clean: userProducts.clean,
  },
};
/** What changes the items of a tab, and the flag that has the list reloaded after it. */
const changes = {
  gifts: { ...products, flag: FLAG_STATUS.FETCH_MY_PRODUCTS },
  wishes: { ...wishes, flag: FLAG_STATUS.FETCH_MY_WISHES },
};

/** All gifts or all wishes of a member, with how far their exchanges have come. */
export default function ActivityScreen({ params }: ScreenProps<RouteName>) {
  const dispatch = useDispatch();
  const { routeName, setParams } = useNavigation<'UserProductsGivelist'>();
  const kind = kinds[routeName as RouteName];
  const { tab, isMine, clean, setCount } = kind;
  const given = 'user' in params ? params.user : undefined;
  const held = useSelector(({ userProducts }) => userProducts.user) ?? undefined;
  // Only one of the two lists is told whose they are; the other one keeps that, too.
  const user = given ?? held;
  const [send, isBusy] = useCommand({ tells: true });
  const ids = useSelector(kind.ids);
  const byId = useSelector(kind.byId);
  // An effect waits for new ones.
  const items = useMemo(() => ids.flatMap((id) => byId[id] ?? []), [ids, byId]);
  const list = usePagedList({
    rows: items,
    noMore: true,
    get: () => kind.get(user as UserSummary),
  });
  const hasOwner = isMine || user !== undefined;
  useFocus(() => {
    if (hasOwner) list.load();
  });
  useCleanUp(clean);
  useEffect(() => {
    if (setCount) dispatch(setCount(items.length));
  }, [dispatch, setCount, items]);
  const isNamed = isMine || !user || ('name' in params && params.name === user.name && given);
  useEffect(() => {
    // The bar above both lists names the member.
    if (!isNamed) setParams({ user, name: user.name });
  }, [setParams, isNamed, user]);

  const first = 'initialTab' in params ? params.initialTab : undefined;
  const [chosen, setFilter] = useState(first ?? openFilter[tab]);
  const hasExpired = items.some(({ expired }) => expired);
  const filter = chosen === 'expired' && !hasExpired ? openFilter[tab] : chosen;
  const shown = { tab, filter, isMine };
  function change(tool: 'delete' | 'reactivate', { id }: ActivityItem) {
    dispatch(global.setTrue(changes[tab].flag));
    return changes[tab][tool](id);
  }
  const actions = useItemActions(shown, { send, change });
  return (
    <>
      <ItemList
        items={items.filter((item) => keeps(item, shown))}
        look="list"
        list={shown}
        actions={actions}
        hasProgress={isMine}
        onRefresh={list.load}
        bar={<Filters {...shown} hasExpired={hasExpired} onPress={setFilter} />}
        nothing={<Nothing {...shown} list={list} look="list" />}
      />
      <Loading active={isBusy} />
    </>
  );
}

interface FiltersProps extends ListOf {
  hasExpired: boolean;
  onPress: (filter: string) => void;
}
function Filters({ tab, filter, isMine, hasExpired, onPress }: FiltersProps) {
  const { products: ofGifts, wishes: ofWishes } = analytics.events.activity;
  const events: Record<string, AnalyticsEvent> = (tab === 'gifts' ? ofGifts : ofWishes).filters;
  const names = [
    openFilter[tab],
    ...(isMine ? (['process'] as const) : []),
    'handshakes' as const,
    ...(isMine && hasExpired ? (['expired'] as const) : []),
  ];
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.filters}
    >
      {names.map((name) => (
        <TagButton
          key={name}
          label={filterName(tab, name)}
          selected={name === (filter === 'all' ? openFilter[tab] : filter)}
          onPress={() => {
            analytics.trackEvent(events[name] as AnalyticsEvent);
            onPress(name);
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  filters: { padding: Metrics.grid.baseSpacing, paddingVertical: 14 },
});
