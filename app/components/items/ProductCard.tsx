import type { StyleProp, ViewStyle } from 'react-native';
import type { ProductSummary, WishSummary } from '../../core/records';
import { ItemThumbnail } from './ItemThumbnail';
import { tileOf } from './tile';

type Props<Item> = {
  item: Item;
  /** Is given the item: a function that stays the same spares the cards that stand already. */
  onPress: (item: Item) => void;
  /** Marks the gifts that cost no key. */
  showKeysLess?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A gift or a wish in a feed. */
export function ProductCard<Item extends ProductSummary | WishSummary>({
  item,
  onPress,
  showKeysLess = false,
  containerStyle,
}: Props<Item>) {
  const keysLess = showKeysLess && 'requiredPoints' in item && item.requiredPoints === 0;
  return (
    <ItemThumbnail
      data={{ ...tileOf(item), keysLess }}
      onPress={() => onPress(item)}
      containerStyle={containerStyle}
    />
  );
}
