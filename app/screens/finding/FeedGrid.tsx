import type { ReactElement, Ref } from 'react';
import { tileRowHeight } from '../../components/items/ItemThumbnail';
import { ProductCard } from '../../components/items/ProductCard';
import { listProps } from '../../components/lists/listProps';
import { type GridHandle, MasonryGrid } from '../../components/lists/MasonryGrid';
import type { List } from '../../components/lists/usePagedList';
import type { Item } from './feeds';

interface Props<Row extends Item> {
  ref?: Ref<GridHandle>;
  list: List<Row>;
  /** A function that stays the same spares the cards that stand already. */
  onOpen: (item: Row) => void;
  showKeysLess?: boolean;
  /** Stands above the items and scrolls with them. */
  header?: ReactElement;
  nothing: ReactElement;
  onOffset?: (offset: number) => void;
}

/** Gifts or wishes in two columns. */
export function FeedGrid<Row extends Item>({
  ref,
  list,
  onOpen,
  showKeysLess,
  header,
  nothing,
  onOffset,
}: Props<Row>) {
  return (
    <MasonryGrid
      ref={ref}
      {...listProps(list, nothing)}
      data={list.rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ProductCard item={item} showKeysLess={showKeysLess} onPress={onOpen} />
      )}
      itemFixedHeight={tileRowHeight}
      ListHeaderComponent={header}
      onOffset={onOffset}
    />
  );
}
