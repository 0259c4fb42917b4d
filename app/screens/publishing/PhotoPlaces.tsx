import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { PhotoPlaceholder } from '../../components/forms/PhotoPlaceholder';
import { photoOf } from '../../core/pictures';
import type { Photo } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

interface Props {
  photos: Photo[];
  /** Is given the photo that was pressed, or nothing for a free place. */
  onPress: (photo?: Photo) => void;
}

/** The pictures of a gift, and the places for more. */
export const GiftPhotos = ({ photos, onPress }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.places}
  >
    {Array.from({ length: mostPhotos }, (_, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a place stays where it is
      <Place key={at} size={sizes.gift} photo={photos[at]} onPress={onPress} />
    ))}
  </ScrollView>
);
const mostPhotos = 4;

/** The one that a wish may have. */
export const WishPhoto = ({ photos: [photo], onPress }: Props) => (
  <View style={styles.single}>
    <Place size={sizes.wish} photo={photo} onPress={onPress} />
    <SText cls="semibold center mt10">{trans('publish.wish.upload')}</SText>
    <SText cls="size14 secondary center">{trans('publish.wish.uploadWishes')}</SText>
  </View>
);

interface PlaceProps {
  size: { width: number; height: number };
  photo?: Photo;
  onPress: Props['onPress'];
}

function Place({ size, photo, onPress }: PlaceProps) {
  if (!photo) {
    return <PhotoPlaceholder {...size} onPress={() => onPress()} />;
  }
  return (
    <Touchable aria-label={trans('spoken.changePhoto')} onPress={() => onPress(photo)}>
      <Image source={{ uri: photoOf({ photo })?.thumbnail.url }} style={[styles.photo, size]} />
      <View style={styles.edit}>
        <Icon name="edit" size={15} color={Colors.white} />
      </View>
    </Touchable>
  );
}

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const sizes = {
  gift: { width: horizontal(150), height: horizontal(100) },
  wish: { width: horizontal(180), height: horizontal(112) },
};
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  places: { gap: 10, padding: baseSpacing },
  single: { alignItems: 'center', padding: baseSpacing },
  photo: { borderRadius: 10, backgroundColor: Colors.gray },
  edit: {
    ...BasicStyles.sizeRounded(28),
    position: 'absolute',
    right: 6,
    top: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
