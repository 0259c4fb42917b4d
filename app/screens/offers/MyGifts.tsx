import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../components/basics/Icon';
import { Loading } from '../../components/basics/Loading';
import { ItemThumbnail } from '../../components/items/ItemThumbnail';
import { listProps } from '../../components/lists/listProps';
import { MasonryGrid } from '../../components/lists/MasonryGrid';
import { NoResults } from '../../components/lists/NoResults';
import { usePagedList } from '../../components/lists/usePagedList';
import { photoOf } from '../../core/pictures';
import { type Id, type ProductSummary, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useFocus } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myProducts from '../../state/myProducts';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';

interface Props {
  onPress: (gift: ProductSummary) => void;
  /** The one that bears a tick. */
  selected?: Id | null;
}

/** The gifts of the member that can still be given, to choose one for a wish. */
export function MyGifts({ onPress, selected }: Props) {
  const { giveAvailableIds: ids, giveAvailableById: byId } = useSelector(
    (state) => state.myProducts,
  );
  const rows = useMemo(() => ids.map((id) => byId[id] as ProductSummary).reverse(), [ids, byId]);
  const list = usePagedList({ rows, noMore: true, get: myProducts.getGiveAvailable });
  useFocus(() => void list.load());
  if (!rows.length && list.isLoading) return <Loading active opacity={1} />;
  const [title, text] = trans('offer.product.noResult').split('\n');
  const nothing = <NoResults transparent image="gifts" title={title} text={text} />;
  return (
    <MasonryGrid
      {...listProps(list, nothing)}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ItemThumbnail
          data={tileOf(item)}
          onPress={() => onPress(item)}
          label={sameId(item.id, selected) && <Tick />}
        />
      )}
    />
  );
}

/** All of them are the member's: there is nothing to tell but the name. */
const tileOf = ({ name, defaultImage, user, photos, photo }: ProductSummary) => ({
  name,
  defaultImage,
  avatar: defaultImage ? user.avatar : undefined,
  picture: photoOf({ photos, photo })?.thumbnail.url,
});

const Tick = () => (
  <View style={styles.tick}>
    <Icon name="check" size={16} color={Colors.white} />
  </View>
);

const styles = StyleSheet.create({
  tick: {
    ...BasicStyles.sizeRounded(28),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.red,
  },
});
