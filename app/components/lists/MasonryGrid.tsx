import {
  type ComponentProps,
  memo,
  type ReactElement,
  type Ref,
  useCallback,
  useImperativeHandle,
  useRef,
} from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Metrics } from '../../theme/metrics';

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
  renderItem,
  itemFixedHeight,
  onOffset,
  ...props
}: Props<Item>) {
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));
  const drawCard = useCallback(
    ({ item }: { item: Item }) => <Card item={item} draw={renderItem as Draw} />,
    [renderItem],
  );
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
      numColumns={2}
      columnWrapperStyle={styles.row}
      renderItem={drawCard}
      getItemLayout={placeRow}
      CellRendererComponent={placeRow && PlacedRow}
      onScroll={onOffset && (({ nativeEvent }) => onOffset(nativeEvent.contentOffset.y))}
      scrollEventThrottle={16}
      initialNumToRender={4}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={5}
    />
  );
}

/**
 * The cell of a list that is told the place of each row: browsers would lay out the page once more
 * for every one of them.
 */
export const PlacedRow = ({
  children,
  style,
}: Pick<ComponentProps<typeof View>, 'children' | 'style'>) => (
  <View style={style}>{children}</View>
);

type Draw = (given: { item: unknown }) => ReactElement;

/** The list draws all its rows anew whenever its window moves; their cards stay as they are. */
const Card = memo(({ item, draw }: { item: unknown; draw: Draw }) => draw({ item }));

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', paddingHorizontal: Metrics.grid.baseSpacing },
});
