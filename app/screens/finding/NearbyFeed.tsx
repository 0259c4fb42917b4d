import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { LinkButton } from '../../components/basics/LinkButton';
import { CategorySelector } from '../../components/dialogs/Selectors';
import { InputBar } from '../../components/forms/InputBar';
import { tileRowHeight } from '../../components/items/ItemThumbnail';
import { ProductCard } from '../../components/items/ProductCard';
import { InfiniteLoading } from '../../components/lists/InfiniteLoading';
import { MasonryGrid } from '../../components/lists/MasonryGrid';
import { NoNearbyResults } from '../../components/lists/NoNearbyResults';
import { NoResults } from '../../components/lists/NoResults';
import { RefreshControl } from '../../components/lists/RefreshControl';
import { SkeletonDiscoverScreen } from '../../components/lists/skeletons/SkeletonListScreen';
import { sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { type Category, categoryAll, foodCategory } from '../../state/categories';
import { useSelector } from '../../state/hooks';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Chips } from './Chips';
import { placeOf } from './feedRules';
import type { Feed, Found, Item } from './feeds';
import { useRows } from './useRows';
import { useTown } from './useTown';

/** What the neighbourhood gives away or wishes for, under the bar that searches it. */
export function NearbyFeed<Row extends Item, State extends Found<Row>>({
  feed,
}: {
  feed: Feed<Row, State>;
}) {
  const { actions, open, nothing } = feed;
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const state = useSelector(feed.select);
  const { ids, byId, search, isFetching, isFetchingLoadmore } = state;
  const me = useSelector(({ myProfile }) => myProfile.profile?.id);
  const { load, loadMore, hasFailed } = useRows(feed);
  const town = useTown(placeOf(search, useSelector(getMainAddress)));
  const [isChoosing, setChoosing] = useState(false);
  const category = feed.categoryOf(state);

  const type = (text: string) => void dispatch(actions.updateText(text));
  function clear() {
    type('');
    load();
  }
  function choose(chosen: Category) {
    dispatch(actions.updateCategory(chosen));
    load();
  }
  const press = {
    filters: () => navigate('FinderFilters'),
    category: () => setChoosing(true),
    food: () => choose(category.id === foodCategory.id ? categoryAll : foodCategory),
    location: () => dispatch(feed.openMap()),
  };

  const rows = useMemo(() => ids.map((id) => byId[id] as Row), [ids, byId]);
  const openItem = useCallback(
    (item: Row) => {
      const drop = () => void dispatch(actions.drop(item.id));
      dispatch(open(item, sameId(item.user.id, me), drop));
    },
    [dispatch, actions, open, me],
  );
  const drawCard = useCallback(
    ({ item }: { item: Row }) => <ProductCard item={item} showKeysLess onPress={openItem} />,
    [openItem],
  );
  const note = feed.note(state);
  const isAmongFriends = feed.isAmongFriends(state);
  return (
    <Box types="grow white">
      <InputBar
        label={isAmongFriends ? '' : trans(feed.question)}
        icon={isAmongFriends ? undefined : search.text ? 'delete' : 'magnifier-glass'}
        value={search.text}
        editable={!isAmongFriends}
        autoCapitalize="none"
        onChangeText={type}
        onSubmit={load}
        onPressIcon={search.text ? clear : load}
        containerStyle={isAmongFriends && styles.locked}
      />
      <Chips chips={feed.chips(state, town)} press={press} />
      {isFetching ? (
        <SkeletonDiscoverScreen />
      ) : (
        <MasonryGrid
          data={rows}
          keyExtractor={({ id }) => String(id)}
          renderItem={drawCard}
          itemFixedHeight={tileRowHeight}
          onEndReachedThreshold={1}
          onEndReached={loadMore}
          refreshControl={<RefreshControl refreshing={false} onRefresh={load} />}
          ListHeaderComponent={note && <NoNearbyResults {...note} />}
          ListEmptyComponent={
            <NoResults
              image={nothing.image}
              height={110}
              title={trans(nothing.title)}
              titleStyle="size26 mt20 mb10 semibold"
              text={trans(nothing.text)}
              textStyle="center"
              {...(hasFailed
                ? { btnOk: retry, action: load }
                : {
                    btnOk: trans(nothing.button),
                    btnOkLeftIcon: 'plus',
                    action: () => dispatch(feed.convert()),
                  })}
            />
          }
          ListFooterComponent={
            // Its height stays, or the list would take itself for a new one whose end is reached.
            <View style={styles.foot}>
              <InfiniteLoading active={isFetchingLoadmore} />
              {hasFailed && rows.length > 0 && (
                <LinkButton cls="accent semibold center ps" text={retry} onPress={loadMore} />
              )}
            </View>
          }
        />
      )}
      <CategorySelector
        visible={isChoosing}
        selected={category}
        onSelect={choose}
        onDismiss={() => setChoosing(false)}
      />
    </Box>
  );
}

const retry = trans('system.unavailable.button');
const styles = StyleSheet.create({
  locked: { borderColor: Colors.gray },
  foot: { height: Metrics.scale.vertical(100) },
});
