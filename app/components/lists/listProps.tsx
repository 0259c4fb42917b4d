import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { trans } from '../../core/texts/trans';
import { Metrics } from '../../theme/metrics';
import { LinkButton } from '../basics/LinkButton';
import { InfiniteLoading } from './InfiniteLoading';
import { LoadFailed } from './LoadFailed';
import { RefreshControl } from './RefreshControl';
import type { List } from './usePagedList';

/** What a FlatList, a grid or a list in sections needs to load its pages and to tell how it stands. */
export const listProps = <Row,>(list: List<Row>, nothing: ReactElement) => ({
  onEndReachedThreshold: 1,
  onEndReached: list.loadMore,
  refreshControl: (
    <RefreshControl refreshing={false} onRefresh={() => list.load(list.searchTerm || undefined)} />
  ),
  ListEmptyComponent: list.hasFailed ? <LoadFailed onRetry={list.retry} /> : nothing,
  ListFooterComponent: <ListFooter list={list} />,
  contentContainerStyle: styles.content,
});

/** For lists of tall rows: one is drawn at a time, so that nothing the member does waits for ten. */
export const oneByOne = {
  initialNumToRender: 4,
  maxToRenderPerBatch: 1,
  updateCellsBatchingPeriod: 16,
  windowSize: 5,
} as const;

/** The end of a list: more is on its way, could not be loaded, or there is no more. */
export function ListFooter({
  list,
}: {
  list: Pick<List<unknown>, 'isLoadingMore' | 'hasFailed' | 'rows' | 'retry'>;
}) {
  const { isLoadingMore, hasFailed, rows, retry } = list;
  if (!rows.length) return null;
  return (
    // Its height stays, or the list would take itself for a new one whose end is reached.
    <View style={styles.foot}>
      <InfiniteLoading active={isLoadingMore} style={styles.more} />
      {hasFailed && (
        <LinkButton
          cls="accent semibold center ps"
          text={trans('system.unavailable.button')}
          onPress={retry}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // What stands in the place of the rows has the whole page.
  content: { flexGrow: 1 },
  foot: { height: Metrics.scale.vertical(100) },
  more: { backgroundColor: 'transparent' },
});
