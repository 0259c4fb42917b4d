/*
 * Lays out the sample feed as product cards in a masonry grid, with a section header above and a
 * loading indicator below that stays active. Ids become string keys, so they have to be unique
 * within feed.
 */
import { tileRowHeight } from '../../../app/components/items/ItemThumbnail';
import { ProductCard } from '../../../app/components/items/ProductCard';
import { InfiniteLoading } from '../../../app/components/lists/InfiniteLoading';
import { MasonryGrid } from '../../../app/components/lists/MasonryGrid';
import { GridSectionHeader } from '../../../app/unused/GridSectionHeader';
import { feed } from './samples';

const nothing = () => {};

/** What has to scroll smoothly, however long it is. */
export const Feed = () => (
  <MasonryGrid
    data={feed}
    keyExtractor={({ id }) => String(id)}
    itemFixedHeight={tileRowHeight}
    renderItem={draw}
    ListHeaderComponent={
      <GridSectionHeader
        title="Cerca de ti, con un título que no cabe entero"
        rightButton={{ title: 'Ver todo', onPress: nothing }}
      />
    }
    ListFooterComponent={<InfiniteLoading active />}
  />
);
/**
 * Feed reads this only when it renders, after the module has loaded, so declaring it further down
 * works. Being outside the component, it also keeps the same identity between renders.
 */
const draw = ({ item }: { item: (typeof feed)[number] }) => (
  <ProductCard item={item} onPress={nothing} />
);
