import {
  type ComponentProps,
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
} from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Metrics } from '../../theme/metrics';
import { oneByOne } from './listProps';

export interface GridHandle {
  scrollToTop: () => void;
}

type Props<Item> = Pick<
  ComponentProps<typeof FlatList<Item>>,
  | 'style'
  | 'refreshControl'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ListEmptyComponent'
> & {
  ref?: Ref<GridHandle>;
  data: Item[];
  keyExtractor: (item: Item) => string;
  /** Draws a card. One that stays the same function spares the cards that stand already. */
  renderItem: (given: { item: Item }) => ReactElement;
  /** Of each row, when all have the same: the list then needs not measure them. */
  itemFixedHeight?: number;
  /** Is told how far the list is scrolled. */
  onOffset?: (offset: number) => void;
};

/** Cards in two columns that scroll together. */
export function MasonryGrid<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  itemFixedHeight,
  onOffset,
  ...props
}: Props<Item>) {
  const list = useRef<FlatList<Pair<Item>>>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));
  const placeRow = itemFixedHeight
    ? (_: unknown, index: number) => ({
        length: itemFixedHeight,
        offset: index * itemFixedHeight,
        index,
      })
    : undefined;
  return (
    <FlatList
      {...props}
      ref={list}
      data={inPairs(data)}
      keyExtractor={({ left }) => keyExtractor(left)}
      renderItem={({ item }) => <Row {...item} draw={renderItem as Draw} />}
      getItemLayout={placeRow}
      CellRendererComponent={placeRow && PlacedRow}
      onScroll={onOffset && (({ nativeEvent }) => onOffset(nativeEvent.contentOffset.y))}
      scrollEventThrottle={16}
      {...oneByOne}
    />
  );
}

/**
 * The cell of a list that is told the place of each row: nothing is measured, for which browsers
 * would lay out the page once more.
 */
export const PlacedRow = ({ children }: { children?: ReactNode }) => children;

type Pair<Item> = { left: Item; right?: Item };
// A list with columns of its own makes new pairs, and so draws all rows, whenever its window moves.
const inPairs = <Item,>(items: Item[]) =>
  items.flatMap((left, at): Pair<Item>[] => (at % 2 ? [] : [{ left, right: items[at + 1] }]));

type Draw = (given: { item: unknown }) => ReactElement;

/** Stays as it is while the list moves. */
const Row = memo(({ left, right, draw }: { left: unknown; right?: unknown; draw: Draw }) => (
  <View style={styles.row}>
    {draw({ item: left })}
    {right !== undefined && draw({ item: right })}
  </View>
));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.grid.baseSpacing,
  },
});
