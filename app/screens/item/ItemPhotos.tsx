import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Images from '../../assets/images';
import { Label } from '../../components/basics/Label';
import { Slider } from '../../components/basics/Slider';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { formatPrice } from '../../core/format';
import type { Variants } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { type Item, labelOf } from './itemRules';

interface Props {
  photos: Variants[];
  /** It isn't known yet whether there are any. */
  isLoading?: boolean;
  /** What the labels tell of, once it is known. */
  item?: Item & { price: number; priceReason: string | null };
  /** Is given the place of the photo that was pressed. */
  onPress?: (at: number) => void;
}

/** The photos of an item, side by side. */
export function ItemPhotos({ photos, isLoading, item, onPress }: Props) {
  const [shown, setShown] = useState(0);
  const label = item && labelOf(item);
  return (
    <View>
      {photos.length ? (
        <Slider hidePaginator onChange={setShown}>
          {photos.map(({ image, thumbnail }, at) => (
            <Touchable
              key={image.url}
              aria-label={trans('spoken.photo', { at: at + 1, of: photos.length })}
              onPress={onPress && (() => onPress(at))}
            >
              {/* The feed has shown the small picture already: it is there at once. */}
              <View style={styles.photo}>
                <Image source={{ uri: thumbnail.url }} style={styles.fill} />
                <Image source={{ uri: image.url }} style={styles.fill} />
              </View>
            </Touchable>
          ))}
        </Slider>
      ) : (
        <Image source={isLoading ? undefined : Images.productDefault} style={styles.photo} />
      )}
      <View style={styles.labels}>
        {label && (
          <Label
            text={trans(label.text)}
            color={label.color}
            icon={label.text === 'product.urgent'}
          />
        )}
        {item && item.price > 0 && (
          <SText cls="size14 white right" style={styles.price}>
            {item.priceReason && `${item.priceReason} `}
            <SText cls="size14 bold white">{formatPrice(item.price)}</SText>
          </SText>
        )}
      </View>
      {photos.length > 1 && (
        // Android lets touches through boxes, never through texts.
        <View style={styles.count}>
          <SText cls="size12 semibold white">{`${shown + 1}/${photos.length}`}</SText>
        </View>
      )}
    </View>
  );
}

const { baseSpacing } = Metrics.grid;
const { screenWidth } = Metrics;
const styles = StyleSheet.create({
  photo: { width: screenWidth, height: 0.75 * screenWidth, backgroundColor: Colors.lightergray },
  fill: StyleSheet.absoluteFill,
  labels: {
    position: 'absolute',
    left: baseSpacing,
    right: baseSpacing,
    bottom: baseSpacing,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    pointerEvents: 'none',
  },
  price: {
    flexShrink: 1,
    marginLeft: 'auto',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: Colors.darkgray,
  },
  count: {
    position: 'absolute',
    top: 12,
    right: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'none',
  },
});
