import { type ReactElement, type ReactNode, useCallback, useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { RefreshControl } from '../../components/lists/RefreshControl';
import type { ActivityItem } from '../../core/records';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { type ItemProps, ItemRow } from './ItemRow';
import { ItemTile } from './ItemTile';

export type Look = 'list' | 'grid';
/** One item, or the two that stand side by side in the grid. */
type Row = ActivityItem[] | ReactNode;

interface Props extends Omit<ItemProps, 'item'> {
  items: ActivityItem[];
  look: Look;
  owner?: Parameters<typeof ItemTile>[0]['owner'];
  /** Scrolls away with the items. */
  header?: ReactElement;
  /** Stays at the top once the header has gone. */
  bar?: ReactNode;
  /** Stands over the first items. */
  notice?: ReactNode;
  /** Stands where there are no items. */
  nothing: ReactNode;
  onRefresh: () => void;
}

/** The gifts or wishes of a member, or those that the member likes. */
export function ItemList({
  items,
  look,
  list,
  actions,
  hasProgress,
  owner,
  header,
  bar,
  notice,
  nothing,
  onRefresh,
}: Props) {
  const drawn = useMemo(() => inRows(items, look === 'grid' ? 2 : 1), [items, look]);
  const rows = useMemo<Row[]>(() => [bar, notice, ...drawn], [bar, notice, drawn]);
  const drawRow = useCallback(
    ({ item: row }: { item: Row }) => {
      if (!Array.isArray(row)) return <View style={styles.ground}>{row}</View>;
      const shared = { list, actions };
      const draw = (item: ActivityItem) =>
        look === 'list' ? (
          <ItemRow key={item.id} item={item} hasProgress={hasProgress} {...shared} />
        ) : (
          <ItemTile key={item.id} item={item} owner={owner} {...shared} />
        );
      return <View style={look === 'grid' && styles.tiles}>{row.map(draw)}</View>;
    },
    [look, list, actions, hasProgress, owner],
  );
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={drawRow}
      ListHeaderComponent={header}
      stickyHeaderIndices={header ? stickyUnderHeader : sticky}
      ListFooterComponent={<View style={styles.foot}>{items.length === 0 && nothing}</View>}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      initialNumToRender={4}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      style={styles.ground}
    />
  );
}

const [sticky, stickyUnderHeader] = [[0], [1]];

/** An item may come twice. */
const keyOf = (row: Row, index: number) =>
  Array.isArray(row) ? `${row.map(({ id }) => id)} ${index}` : `over ${index}`;

const inRows = (items: ActivityItem[], width: number) =>
  Array.from({ length: Math.ceil(items.length / width) }, (_, at) =>
    items.slice(at * width, (at + 1) * width),
  );

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white },
  tiles: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.grid.baseSpacing,
  },
  foot: { paddingBottom: 50 },
});
