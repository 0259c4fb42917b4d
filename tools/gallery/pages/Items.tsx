/*
 * Shows product cards, thumbnails and group rows in many states. Each state is a small set of
 * overrides spread over one base record: variants over gift, groups over group, and the
 * thumbnails' flags over request. To show another state, add an entry with only the fields that
 * differ.
 */
import { StyleSheet } from 'react-native';
import { Box } from '../../../app/components/basics/Box';
import { SText } from '../../../app/components/basics/SText';
import { GroupItem } from '../../../app/components/items/GroupItem';
import { ItemInfo } from '../../../app/components/items/ItemInfo';
import { ItemThumbnail } from '../../../app/components/items/ItemThumbnail';
import { ProductCard } from '../../../app/components/items/ProductCard';
import type { Tile } from '../../../app/components/items/tile';
import { feed, members, wish } from './samples';

const nothing = () => {};
/**
 * The page needs at least one entry in feed, since Items reads gift.photos directly and would
 * throw if gift were undefined.
 */
const gift = feed[0] as (typeof feed)[0];
/**
 * Skips two entries and takes the third member.
 */
const [, , member] = members;
const long = 'Una mesa de comedor extensible con seis sillas tapizadas';
/**
 * Each entry is spread after gift, so its fields win: photos: [] removes the gift's pictures and
 * price: 15 sets its price, while fields not named stay the gift's. The serialized entry is the
 * React key, so no two entries may be equal, and each must be something JSON can hold, including
 * the member in the last one.
 */
const variants = [
  { urgent: true },
  { reserved: true, urgent: true },
  { reserved: true, multiple: true, urgent: true, name: 'Con varias unidades' },
  { completed: true, reserved: true },
  { price: 15, name: long },
  { price: 1250, reserved: true, name: long },
  { name: long, defaultImage: true, photos: [] },
  { requiredPoints: 0, name: 'Sin llaves', user: member as typeof gift.user },
];
/**
 * A tile made of a person with the gift nested under chat.subject.product. The offering sample
 * sets showProductPhoto on this same record, so the nested product has to stay.
 */
const request = {
  ...member,
  chat: { subject: { product: gift } },
} as Tile;

/**
 * Base for the rows below. Its onPress is left out of their keys, because JSON.stringify drops
 * functions.
 */
const group = { name: long, admin: { id: 1, name: 'Lucía' }, private: false, onPress: nothing };
/**
 * Rows must differ in some field other than a function, or their keys would clash. The const
 * assertion keeps each status as a literal type.
 */
const groups = [
  { ...group, status: 'accepted' },
  { ...group, status: 'invited', name: 'Madrid en bici' },
  { ...group, private: true },
  { ...group, showActions: false, checked: true },
] as const;

export function Items() {
  return (
    <Box types="row wrap" style={styles.grid}>
      <Box types="row" style={styles.line}>
        <ItemInfo product={{ ...gift, name: long }} user={member} onPress={nothing} />
      </Box>
      <ProductCard item={gift} onPress={nothing} />
      <ProductCard item={feed[1] as typeof gift} onPress={nothing} />
      {variants.map((variant) => (
        <ProductCard
          key={JSON.stringify(variant)}
          item={{ ...gift, ...variant }}
          showKeysLess
          onPress={nothing}
        />
      ))}
      <ProductCard item={wish} onPress={nothing} />
      <ItemThumbnail data={{ name: long, picture: gift.photos?.[0]?.image.url }} />
      <ItemThumbnail data={request} notifications={3} submit={nothing} />
      <ItemThumbnail data={{ ...request, reserved: true }} onPress={nothing} />
      <ItemThumbnail
        data={{ ...request, offering: true }}
        showProductPhoto
        namePrefix="De: "
        notifications={12}
        submit={nothing}
      />
      <ItemThumbnail data={request} label={<SText cls="badge">Nuevo</SText>} />
      <Box style={styles.groups}>
        {groups.map((one) => (
          <GroupItem key={JSON.stringify(one)} image={gift.photos?.[0]?.image.url} {...one} />
        ))}
      </Box>
    </Box>
  );
}

/**
 * The full width of line and groups makes each take a whole line of the wrapping grid, apart from
 * the cards.
 */
const styles = StyleSheet.create({
  grid: { alignItems: 'flex-start' },
  line: { width: '100%' },
  groups: { width: '100%', gap: 12 },
});
