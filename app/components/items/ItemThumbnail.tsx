import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatPrice } from '../../core/format';
import { rankOf } from '../../core/karma';
import { trans } from '../../core/texts/trans';
import { Picture } from '../../platform/Picture';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { Unread } from '../basics/Unread';
import { KarmaLevel } from '../members/KarmaLevel';
import { labelOf, pictureOf, type Tile } from './tile';

type Props = {
  data: Tile;
  onPress?: () => void;
  /** Replaces the size and the margins that a tile has in a grid. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows the gift that is asked for or offered, not the member. */
  showProductPhoto?: boolean;
  namePrefix?: string;
  /** Stands beside the label of the status. */
  label?: ReactNode;
  /** Unread messages. */
  notifications?: number;
  /** Opens the chat; without it there is no button. */
  submit?: () => void;
  /** A button of its own over the corner: an iPhone's screen reader finds none within another. */
  button?: ReactNode;
};

/** A gift, a wish or a request in a grid. Feeds hold hundreds: it is drawn with few elements. */
export function ItemThumbnail({
  data,
  onPress,
  containerStyle = styles.inGrid,
  showProductPhoto = false,
  namePrefix = '',
  label,
  notifications = 0,
  submit,
  button,
}: Props) {
  const { name, karmaLevel, detail = karmaLevel, price = 0 } = data;
  const status = labelOf(data);
  const hasCorner = Boolean(data.thumbnail || karmaLevel);
  const isFace = data.defaultImage && !showProductPhoto;
  return (
    <View style={containerStyle}>
      <Touchable onPress={onPress} style={styles.tile}>
        <View style={[styles.picture, isFace && styles.ground]}>
          <Picture
            source={{ uri: pictureOf(data, showProductPhoto) }}
            style={isFace ? styles.face : styles.photo}
          />
          {Boolean(status || label) && (
            <View style={[styles.labels, (submit || notifications > 0) && styles.labelsLeft]}>
              {status && (
                <Label
                  small
                  text={trans(`product.${status.status}`)}
                  color={status.color}
                  icon={status.status === 'urgent'}
                />
              )}
              {label}
            </View>
          )}
          {price > 0 && (
            <SText cls="size14 semibold" style={styles.price}>
              {formatPrice(price)}
            </SText>
          )}
        </View>
        <View style={[styles.bar, !hasCorner && styles.plain, price > 0 && styles.priced]}>
          <SText cls="size14 semibold" numberOfLines={detail ? 1 : 2}>
            {namePrefix + name}
          </SText>
          {Boolean(detail) && (
            <SText cls="size12 secondary" numberOfLines={1}>
              {detail}
            </SText>
          )}
          {hasCorner && <Corner {...data} />}
        </View>
      </Touchable>
      {submit && (
        <Touchable aria-label={trans('spoken.openChat')} onPress={submit} style={styles.chat}>
          <View style={styles.sign}>
            <Icon name="question-answer" color={Colors.red} />
          </View>
        </Touchable>
      )}
      {button && <View style={styles.button}>{button}</View>}
      {notifications > 0 && (
        <View style={styles.unread}>
          <Unread count={notifications} />
        </View>
      )}
    </View>
  );
}

/** The owner with their karma over the edge of the picture; a member's tile has the karma alone. */
function Corner({ thumbnail, karmaLevel }: Tile) {
  const level = rankOf(karmaLevel);
  if (!thumbnail) return <KarmaLevel level={level} across={corner} style={styles.corner} />;
  return (
    <>
      <Picture source={{ uri: thumbnail }} style={styles.corner} />
      {karmaLevel && <KarmaLevel level={level} across={horizontal(22)} style={styles.karma} />}
    </>
  );
}

const { horizontal } = Metrics.scale;
const width = Metrics.screenWidth / 2 - horizontal(23);
/** Of a tile in a grid. */
export const tilePlace = { width, height: 1.2 * width, marginTop: 2, marginBottom: 13 };
/** Of a row of tiles, which a grid needs not measure then. */
export const tileRowHeight = tilePlace.height + tilePlace.marginTop + tilePlace.marginBottom;

const corner = horizontal(34);
/** Browsers then neither lay out nor paint the tiles that are out of sight. */
const web = { contentVisibility: 'auto' };
const styles = StyleSheet.create({
  inGrid: tilePlace,
  tile: {
    flex: 1,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.default,
    ...web,
  },
  picture: { flex: 1, backgroundColor: Colors.gray },
  photo: { width: '100%', height: '100%' },
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightRed1 },
  face: BasicStyles.sizeRounded(90),
  labels: { position: 'absolute', top: 8, right: 8, gap: 5, alignItems: 'flex-end' },
  labelsLeft: { right: undefined, left: 8, alignItems: 'flex-start' },
  price: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: Colors.lightRed1,
  },
  // The name starts below the owner's picture, and so has the whole width.
  bar: { height: horizontal(52), paddingTop: horizontal(12), paddingHorizontal: horizontal(8) },
  plain: { justifyContent: 'center', paddingTop: 0 },
  priced: { backgroundColor: Colors.lightRed1 },
  corner: {
    ...BasicStyles.sizeRounded(corner, undefined, true),
    position: 'absolute',
    top: -horizontal(24),
    right: horizontal(8),
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.gray,
  },
  karma: { position: 'absolute', top: -horizontal(11), right: horizontal(3) },
  chat: { position: 'absolute', top: 0, right: 0, padding: 8 },
  sign: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  button: { position: 'absolute', top: 8, right: 8 },
  // A touch there is for what it lies on.
  unread: { position: 'absolute', top: 5, right: 5, pointerEvents: 'none' },
});
