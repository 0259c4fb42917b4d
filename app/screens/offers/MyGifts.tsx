/*
 * Shows the member's gifts that can still be given as a grid, and hands the pressed one to the
 * caller. The ids and records come from the myProducts slice, and usePagedList runs the request
 * that refreshes them whenever the screen gains focus. The selection belongs to the caller: it
 * comes in as an id and only decides which tile bears the tick.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../components/basics/Icon';
import { Loading } from '../../components/basics/Loading';
import { ItemThumbnail } from '../../components/items/ItemThumbnail';
import { listProps } from '../../components/lists/listProps';
import { MasonryGrid } from '../../components/lists/MasonryGrid';
import { NoResults } from '../../components/lists/NoResults';
import { usePagedList } from '../../components/lists/usePagedList';
import { faceOf, photoOf } from '../../core/pictures';
import { type GiftToOffer, type Id, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useFocus } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myProducts from '../../state/myProducts';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';

interface Props {
  onPress: (gift: GiftToOffer) => void;
  /** The one that bears a tick. */
  selected?: Id | null;
}

/** The gifts of the member that can still be given, to choose one for a wish. */
export function MyGifts({ onPress, selected }: Props) {
  const { giveAvailableIds: ids, giveAvailableById: byId } = useSelector(
    (state) => state.myProducts,
  );
  const me = useSelector((state) => state.myProfile.profile);
  // The last id comes first. Since map makes a new array, reversing it in place leaves the store's
  // list alone.
  const rows = ids.map((id) => byId[id] as GiftToOffer).reverse();
  // With noMore fixed, the list counts as complete and has no further page to fetch.
  const list = usePagedList({ rows, noMore: true, get: myProducts.getGiveAvailable });
  // Loading on focus, not just on mounting, picks up gifts that changed while another screen was
  // open.
  useFocus(() => void list.load());
  // The loading sign is for an empty list only, so a refresh leaves the grid in view.
  if (!rows.length && list.isLoading) return <Loading active opacity={1} />;
  // One translated text holds both parts: the first line is the title, the second the explanation.
  // A translation without a line break leaves the explanation undefined.
  const [title, text] = trans('offer.product.noResult').split('\n');
  const nothing = <NoResults transparent image="gifts" title={title} text={text} />;
  return (
    <MasonryGrid
      {...listProps(list, nothing)}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ItemThumbnail
          data={tileOf(item, me ?? {})}
          onPress={() => onPress(item)}
          label={sameId(item.id, selected) && <Tick />}
        />
      )}
    />
  );
}

/** All of them are the member's, whose face stands in for a photo: only the name is to be told. */
function tileOf(gift: GiftToOffer, me: Parameters<typeof faceOf>[0]) {
  // Without a photo this is undefined, which both marks the tile as having a default image and
  // lets the member's face take its place.
  const photo = photoOf(gift)?.thumbnail.url;
  return { name: gift.name, defaultImage: !photo, avatar: { image: photo ?? faceOf(me) } };
}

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
