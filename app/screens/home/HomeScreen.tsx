import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { SpokenHeading } from '../../components/basics/SpokenHeading';
import { Toast } from '../../components/basics/Toast';
import { InfiniteLoading } from '../../components/lists/InfiniteLoading';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { NoResults } from '../../components/lists/NoResults';
import { RefreshControl } from '../../components/lists/RefreshControl';
import { SkeletonHomeCards } from '../../components/lists/skeletons/SkeletonRows';
import { useNextPage } from '../../components/lists/useNextPage';
import { type Id, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useHeader, useSetup } from '../../navigation/screen';
import home from '../../state/home';
import { useSelector } from '../../state/hooks';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { cardActions } from './cardActions';
import { canLoadMore, rowsOf } from './deckRules';
import { HomeCard } from './HomeCard';
import { homeHeader } from './HomeHeader';
import { useWelcome } from './useWelcome';

/** The deck of cards that the back-end composes for the member. */
export default function HomeScreen() {
  const dispatch = useDispatch();
  const deck = useSelector(({ home }) => home);
  const { timeline, isFetchingMore, deletedCard, discardingCardId } = deck;
  const isFirstLoad = timeline.length === 0 && (deck.isFetching || deck.isScreenSpinnerVisible);
  useHeader(homeHeader);
  useSetup(home.fetch());
  const { isBrief, isNewMember } = useWelcome(timeline.length > 0);

  const [closed, setClosed] = useState<Id[]>([]);
  const [actions] = useState(() => cardActions(dispatch, setClosed));
  const [hasShown, setShown] = useState(false);
  const nextPage = useNextPage(() => void dispatch(home.fetchMore()), 500);
  useEffect(
    () => () => {
      actions.settle();
      dispatch(home.clean());
    },
    [actions, dispatch],
  );

  const reload = () => void dispatch(home.fetch());
  const rows = rowsOf(deck, closed);
  return (
    <Box types="grow" style={styles.page}>
      <SpokenHeading text={trans('navigationTabs.home')} />
      {(isFirstLoad || rows.length > 0) && <View style={styles.line} />}
      {isFirstLoad ? (
        <SkeletonHomeCards />
      ) : (
        <FlatList
          data={isBrief ? rows.slice(-2) : rows}
          keyExtractor={({ card }) => String(card.id)}
          renderItem={({ item, index }) => (
            <HomeCard
              {...item}
              actions={actions}
              isNew={hasShown}
              isLoading={isNewMember && index === 0}
            />
          )}
          initialNumToRender={inView}
          onLayout={() => setShown(true)}
          onEndReachedThreshold={1}
          onEndReached={() => canLoadMore(deck) && nextPage()}
          refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
          ListEmptyComponent={<NoCards hasFailed={deck.hasFailed} onRetry={reload} />}
          ListFooterComponent={<InfiniteLoading active={isFetchingMore} style={styles.more} />}
          contentContainerStyle={styles.deck}
        />
      )}
      <Toast
        visible={sameId(deletedCard?.id, discardingCardId)}
        leftText={trans('home.cardDeleted')}
        rightText={trans('home.undo')}
        onPressRight={actions.undo}
        containerStyle={styles.toast}
      />
    </Box>
  );
}

/** What stands in the place of the deck: nothing to read, or nothing that could be loaded. */
const NoCards = ({ hasFailed, onRetry }: { hasFailed: boolean; onRetry: () => void }) =>
  hasFailed ? (
    <LoadFailed onRetry={onRetry} />
  ) : (
    <NoResults transparent hideText image="gifts" title={trans('home.alreadyRead')} />
  );

/** What fits on the screen is drawn first. */
const inView = Math.ceil(Metrics.screenHeight / 118);

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 31,
    width: 0,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.darkiergray,
  },
  // The round button of the tab bar rises above the last card.
  deck: { flexGrow: 1, paddingTop: 10, paddingBottom: Metrics.scale.horizontal(45) },
  toast: { minHeight: 48 },
  more: { backgroundColor: 'transparent' },
});
