import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { RoundButton } from '../../components/basics/RoundButton';
import { TagButton } from '../../components/basics/TagButton';
import { useStart } from '../../components/basics/useStart';
import { NoResults } from '../../components/lists/NoResults';
import { SkeletonDiscoverScreen } from '../../components/lists/skeletons/SkeletonListScreen';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import type { Id } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useFocus, useNavigation, useTabScroll } from '../../navigation/screen';
import { showGroupWelcomeHelp } from '../../state/dialogs/prompts';
import discover from '../../state/discover';
import { useSelector } from '../../state/hooks';
import { Metrics } from '../../theme/metrics';
import { FeedGrid } from './FeedGrid';
import type { Item } from './feeds';
import { type GroupFeed, groupGifts, groupWishes, nothingIn } from './groupFeeds';
import { useOpening } from './useOpening';

type Params = ScreenProps<'DiscoverGroupGifts' | 'DiscoverGroupWishes'>['params'];

/** What a group, or the member's friends, give away or wish for. */
export default function GroupFeedScreen({ params }: { params: Params }) {
  const dispatch = useDispatch();
  const { routeName } = useNavigation();
  const isOfFriends = routeName.startsWith('DiscoverFriends');
  const held = useSelector((state) => state.discover.group);
  const [first] = useState(held);
  // A tab that names nobody goes on with whom another one has named.
  const isNamed = Boolean(params.groupId || params.myFriends || isOfFriends);
  const { groupId, myFriends = isOfFriends } = isNamed ? params : first;
  const [isOpen, setOpen] = useState(!isNamed);
  const isHeld = nameOf(held) === nameOf({ groupId, myFriends });
  const open = () => void dispatch(discover.setGroupParams(groupId, myFriends));
  const start = useEffectEvent(() => isNamed && open());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link may name others meanwhile
  useEffect(() => {
    start();
    setOpen(true);
  }, [groupId, myFriends]);
  // Other feeds may have been open over these.
  useFocus(() => isHeld || open());
  useEffect(() => void showGroupWelcomeHelp(dispatch, params), [dispatch, params]);

  if (!isOpen || !isHeld) return <SkeletonDiscoverScreen />;
  return routeName.endsWith('Wishes') ? (
    <Feed key={nameOf(held)} feed={groupWishes} />
  ) : (
    <Feed key={nameOf(held)} feed={groupGifts} />
  );
}
/** Whose feeds these are. */
const nameOf = ({ groupId, myFriends }: Params) => (myFriends ? 'friends' : `group ${groupId}`);

function Feed<Row extends Item>({ feed }: { feed: GroupFeed<Row> }) {
  const { type, filters, publish } = feed;
  const dispatch = useDispatch();
  const circle = useSelector((state) => state.discover.group);
  const { group } = circle;
  const openItem = useOpening(feed);
  const list = usePagedList({
    ...useRows(feed.select),
    get(filter) {
      if (filter) return discover.filterGroupProducts(type, filter);
      return group ? discover.refreshGroupProducts(type) : discover.getGroupProducts(type);
    },
    loadMore: () => discover.getMoreGroupProducts(type),
    pause: 100,
  });
  useStart(() => list.load());
  const scroll = useTabScroll();

  const chosen = list.searchTerm || 'all';
  const nothing = nothingIn(type, chosen, circle);
  const header = (
    <View style={filters.length ? styles.filters : styles.gap}>
      {filters.map((filter) => (
        <TagButton
          key={filter}
          label={trans(`filters.${filter}`)}
          selected={filter === chosen}
          onPress={() => list.load(filter === 'all' ? undefined : filter)}
        />
      ))}
    </View>
  );
  const preSelectedGroup = group ? { id: group.id as Id, name: group.name } : undefined;
  return (
    <Box types="grow white">
      {list.isLoading ? (
        <>
          {header}
          <SkeletonDiscoverScreen />
        </>
      ) : (
        <FeedGrid
          list={list}
          onOpen={openItem}
          header={header}
          onOffset={scroll}
          nothing={
            <NoResults
              hideImage
              title={nothing.title}
              text={nothing.text}
              hideText={!nothing.text}
            />
          }
        />
      )}
      {nothing.button && (
        <Footer>
          <RoundButton
            types="stretch semibold pb0"
            text={nothing.button}
            onPress={() => dispatch(publish({ preSelectedGroup }))}
          />
        </Footer>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', flexWrap: 'wrap', padding: Metrics.grid.baseSpacing },
  gap: { height: Metrics.grid.baseSpacing },
});
