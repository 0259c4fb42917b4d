import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Images from '../../assets/images';
import { formatDate } from '../../core/format';
import { faceOf } from '../../core/pictures';
import type { Handshake, Id } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { badgesOf } from '../../core/thanks';
import { share } from '../../platform/share';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { Actions } from './Actions';
import { Avatar } from './Avatar';
import { BadgeThanks } from './BadgeThanks';
import { Rating } from './Rating';
import { thanksLabel } from './thanksLabel';

type Props = {
  item: Handshake;
  onPress?: () => void;
  /** A press on the gift's picture. */
  onPressItem?: () => void;
  toggleLike?: () => void;
  /** Says who gave to whom, as the signed-in member sees it. */
  status?: boolean;
  isMyProfile?: boolean;
  myId?: Id;
  /** The keys that it moved. */
  showAmount?: boolean;
  showType?: boolean;
  showRating?: boolean;
  showBadges?: boolean;
  style?: StyleProp<ViewStyle>;
};

const looks = {
  wish: { color: 'pink', icon: 'wish' },
  gift: { color: 'orange', icon: 'gift' },
} as const;

/** A handshake with what one side said of it. */
export function ThanksComment({
  item,
  onPress,
  onPressItem = onPress,
  toggleLike,
  status = false,
  isMyProfile,
  myId,
  showAmount = false,
  showType = false,
  showRating = false,
  showBadges = false,
  style,
}: Props) {
  const { judge, product, date, text, stars, likes, liked, url } = item;
  const { color, icon } = looks[item.type === 'wish' ? 'wish' : 'gift'];
  const badges = showBadges ? badgesOf(item.badges) : [];
  const hasSign = showAmount || showType;
  const amount = showAmount ? item.amount : 0;
  return (
    <View style={[styles.card, style]}>
      <Touchable onPress={onPress} style={styles.head}>
        <View style={hasSign && styles.signed}>
          <Avatar types="big" image={{ uri: faceOf(judge) }} />
          {hasSign && (
            <Box types={`center-all circle ${color}`} style={styles.sign}>
              {amount ? (
                <>
                  <SText cls="size14 bold white" style={styles.amount}>
                    {amount > 0 ? `+${amount}` : amount}
                  </SText>
                  <SText cls="size10 white" style={styles.unit}>
                    pts
                  </SText>
                </>
              ) : (
                <Icon name={icon} size={18} color={Colors.white} />
              )}
            </Box>
          )}
        </View>
        <Box types="grow">
          <SText cls="size18 semibold" numberOfLines={1}>
            {judge.name}
          </SText>
          <SText cls="size10 secondary">{formatDate(date).toUpperCase()}</SText>
        </Box>
      </Touchable>
      <Touchable onPress={onPressItem}>
        <Image
          source={product.photo ? { uri: product.photo } : Images.productDefault}
          style={styles.photo}
        />
        <Image source={Images.overlay} style={styles.overlay} />
        <View style={[styles.caption, badges.length > 0 && styles.overBadges]}>
          {status && <Label text={trans(thanksLabel(item, { isMyProfile, myId }))} color={color} />}
          <SText cls="size18 semibold white" numberOfLines={2}>
            {product.name}
          </SText>
        </View>
      </Touchable>
      {badges.length > 0 && (
        <Box types="row" style={styles.badges}>
          {badges.map(({ id, name }) => (
            <BadgeThanks key={id} small name={name} />
          ))}
        </Box>
      )}
      <Box types="row padded-horizontal">
        {showRating ? <Rating value={stars} /> : <View />}
        <Actions
          likes={likes}
          liked={liked}
          onLike={toggleLike}
          onShare={() =>
            void share(
              trans('handshakes.share.title'),
              trans('handshakes.share.description', { url }),
            )
          }
        />
      </Box>
      {text ? (
        <Touchable onPress={onPress} style={styles.text}>
          <SText cls="size14 secondary">{`"${text}"`}</SText>
        </Touchable>
      ) : null}
    </View>
  );
}

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: Colors.white, ...BasicStyles.shadow.default },
  head: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: baseSpacing },
  signed: { marginRight: 20 },
  sign: {
    position: 'absolute',
    right: -20,
    bottom: -6,
    width: 38,
    height: 38,
    borderWidth: 2,
    borderColor: Colors.white,
  },
  amount: { lineHeight: 15 },
  unit: { lineHeight: 11 },
  photo: { width: '100%', height: horizontal(185), backgroundColor: Colors.gray },
  overlay: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  caption: { position: 'absolute', left: baseSpacing, right: baseSpacing, bottom: 12, gap: 6 },
  overBadges: { bottom: 28 },
  badges: {
    alignSelf: 'center',
    gap: 10,
    marginTop: -20,
    padding: 5,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    ...BasicStyles.shadow.default,
  },
  text: { paddingHorizontal: baseSpacing, paddingBottom: baseSpacing },
});
