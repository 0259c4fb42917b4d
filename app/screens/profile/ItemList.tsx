import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { tileRowHeight } from '../../components/items/ItemThumbnail';
import { oneByOne } from '../../components/lists/listProps';
import { PlacedRow } from '../../components/lists/MasonryGrid';
import { RefreshControl } from '../../components/lists/RefreshControl';
import type { ActivityItem } from '../../core/records';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import type { ListOf } from './activityRules';
import { type ItemProps, ItemRow, itemRowHeight } from './ItemRow';
import { ItemTile } from './ItemTile';

export type Look = 'list' | 'grid';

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
  const drawn = inRows(items, look, list);
  const rows: Row[] = [{ ...noItems, over: bar }, { ...noItems, over: notice }, ...drawn];
  function drawRow({ item: row }: { item: Row }) {
    if ('over' in row) return <View style={styles.ground}>{row.over}</View>;
    const shared = { list, actions };
    const draw = (item: ActivityItem, at: number) =>
      look === 'list' ? (
        <ItemRow key={at} item={item} hasProgress={hasProgress} {...shared} />
      ) : (
        <ItemTile key={at} item={item} owner={owner} {...shared} />
      );
    return <View style={look === 'grid' && styles.tiles}>{row.items.map(draw)}</View>;
  }
  return (
    <FlatList
      data={rows}
      // An item may come twice.
      keyExtractor={(row, index) => `${row.items.map(({ id }) => id)} ${index}`}
      renderItem={drawRow}
      getItemLayout={(all, index) => ({ ...(all?.[index] ?? noItems), index })}
      CellRendererComponent={PlacedRow}
      ListHeaderComponent={header}
      stickyHeaderIndices={header ? underHeader : first}
      ListFooterComponent={<View style={styles.foot}>{items.length === 0 && nothing}</View>}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      {...oneByOne}
      style={styles.ground}
    />
  );
}
const [first, underHeader] = [[0], [1]];

/** One item, or the two that stand side by side in the grid; and where, below what lies over them. */
interface Row {
  items: ActivityItem[];
  length: number;
  offset: number;
  over?: ReactNode;
}
const noItems: Row = { items: [], length: 0, offset: 0 };

function inRows(items: ActivityItem[], look: Look, list: ListOf) {
  const rows: Row[] = [];
  const inRow = look === 'grid' ? 2 : 1;
  let offset = 0;
  for (const [at, item] of items.entries()) {
    if (at % inRow > 0) continue;
    const length = look === 'grid' ? tileRowHeight : itemRowHeight(item, list);
    rows.push({ items: items.slice(at, at + inRow), length, offset });
    offset += length;
  }
  return rows;
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white },
  tiles: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.grid.baseSpacing,
  },
  foot: { paddingBottom: 50 },
});
