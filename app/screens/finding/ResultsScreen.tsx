import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { SText } from '../../components/basics/SText';
import { NoNearbyResults } from '../../components/lists/NoNearbyResults';
import { SkeletonDiscoverScreen } from '../../components/lists/skeletons/SkeletonListScreen';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import { Metrics } from '../../theme/metrics';
import { FeedGrid } from './FeedGrid';
import { tagsOf } from './feedRules';
import { type Feed, type Found, gifts, type Item, wishes } from './feeds';
import { NothingFound } from './NothingFound';
import { useResults } from './useFeed';
import { useOpening } from './useOpening';

/** What the finder has found: gifts or, on a route of their own, wishes. */
export default function ResultsScreen() {
  const { routeName } = useNavigation();
  return routeName === 'WishesResults' ? <Results feed={wishes} /> : <Results feed={gifts} />;
}

function Results<Row extends Item, State extends Found<Row>>({ feed }: { feed: Feed<Row, State> }) {
  const dispatch = useDispatch();
  const list = useResults(feed);
  const openItem = useOpening(feed);
  const note = feed.note(useSelector(feed.select));
  const params = { wishes: feed.routeName === 'DiscoverWishes' };
  const goOn = () => dispatch(navigation.resetAndNavigate({ target: 'Finder', params }));
  return (
    <Box types="grow white">
      {list.isLoading ? (
        <>
          <Tags />
          <SkeletonDiscoverScreen />
        </>
      ) : (
        <FeedGrid
          list={list}
          onOpen={openItem}
          header={
            <>
              <Tags />
              {note && <NoNearbyResults {...note} />}
            </>
          }
          nothing={
            <NothingFound
              feed={feed}
              image={feed.finder.image}
              btnDismiss={trans('finder.products.notResults.btnDismiss')}
              dismiss={goOn}
            />
          }
        />
      )}
    </Box>
  );
}

/** What was searched for. */
function Tags() {
  const home = useSelector(getMainAddress);
  const tags = tagsOf(
    useSelector(({ search }) => search),
    home,
  );
  return (
    <View style={styles.tags}>
      {tags.map((tag) => (
        <LinearGradient key={tag} types="horizontal" style={styles.tag}>
          <SText cls="size13 semibold white" numberOfLines={1}>
            {tag}
          </SText>
        </LinearGradient>
      ))}
    </View>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: baseSpacing },
  tag: {
    maxWidth: '100%',
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
  },
});
