/*
 * Shows a sideways list of product cards under an optional heading. With no products it shows a
 * dashed button instead, or nothing if there is no placeholder text either.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Box } from '../components/basics/Box';
import { RoundButton } from '../components/basics/RoundButton';
import { ProductCard } from '../components/items/ProductCard';
import type { ProductSummary, WishSummary } from '../core/records';
import { trans } from '../core/texts/trans';
import { Metrics } from '../theme/metrics';
import { GridSectionHeader } from './GridSectionHeader';

type Props<Item> = {
  products: Item[];
  onPress: (item: Item) => void;
  title?: string;
  /** Adds a way to see all of them. */
  onPressAll?: () => void;
  /** Invites to publish something while there is nothing. */
  placeholder?: string;
  onPressPlaceholder?: () => void;
  ListHeaderComponent?: ReactElement;
};

/** Gifts or wishes in a row that scrolls sideways. */
export function ListProducts<Item extends ProductSummary | WishSummary>({
  products,
  onPress,
  title,
  onPressAll,
  placeholder,
  onPressPlaceholder,
  ListHeaderComponent,
}: Props<Item>) {
  // An empty list ends here, so the title and ListHeaderComponent are not drawn either.
  if (!products.length) {
    return placeholder ? (
      <Box types="mt30">
        <RoundButton
          types="outline-dash"
          text={placeholder}
          leftIcon="plus"
          onPress={onPressPlaceholder}
        />
      </Box>
    ) : null;
  }
  // Stays undefined without onPressAll, and the heading then leaves out its right side.
  const all = onPressAll && { title: trans('home.viewAll'), onPress: onPressAll };
  return (
    <>
      {title && <GridSectionHeader title={title} rightButton={all} />}
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={products}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ProductCard item={item} onPress={onPress} containerStyle={styles.card} />
        )}
        ListHeaderComponent={ListHeaderComponent}
        contentContainerStyle={styles.row}
      />
    </>
  );
}

/**
 * Worked out once, when the module loads. On a screen 390 wide a card is 390 / 2 - 45 = 150 wide
 * and 1.2 * 150 = 180 high, so two whole cards and part of a third can show.
 */
const width = Metrics.screenWidth / 2 - 45;
const styles = StyleSheet.create({
  // The shadows of the cards need room.
  row: { gap: 15, paddingHorizontal: Metrics.grid.baseSpacing, paddingVertical: 5 },
  card: { width, height: 1.2 * width },
});
