import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { CategorySelector } from '../../components/dialogs/Selectors';
import { InputBar } from '../../components/forms/InputBar';
import type { GridHandle } from '../../components/lists/MasonryGrid';
import { NoNearbyResults } from '../../components/lists/NoNearbyResults';
import { SkeletonDiscoverScreen } from '../../components/lists/skeletons/SkeletonListScreen';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { type Category, categoryAll, foodCategory } from '../../state/categories';
import { useSelector } from '../../state/hooks';
import { Colors } from '../../theme/colors';
import { Chips } from './Chips';
import { FeedGrid } from './FeedGrid';
import { placeOf } from './feedRules';
import type { Feed, Found, Item } from './feeds';
import { NothingFound } from './NothingFound';
import { useFeed } from './useFeed';
import { useOpening } from './useOpening';
import { useTown } from './useTown';

/** What the neighbourhood gives away or wishes for, under the bar that searches it. */
export function NearbyFeed<Row extends Item, State extends Found<Row>>({
  feed,
}: {
  feed: Feed<Row, State>;
}) {
  const { actions } = feed;
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const state = useSelector(feed.select);
  const { search } = state;
  const grid = useRef<GridHandle>(null);
  const list = useFeed(feed, grid);
  const load = () => void list.load();
  const openItem = useOpening(feed);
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
      {list.isLoading ? (
        <SkeletonDiscoverScreen />
      ) : (
        <FeedGrid
          ref={grid}
          list={list}
          onOpen={openItem}
          showKeysLess
          header={note && <NoNearbyResults {...note} />}
          nothing={<NothingFound feed={feed} />}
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

const styles = StyleSheet.create({
  locked: { borderColor: Colors.gray },
});
