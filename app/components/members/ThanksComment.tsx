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
import { Card } from '../basics/Card';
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
    <Card style={[styles.card, style]}>
      <Touchable onPress={onPress} style={styles.head}>
        <View style={[styles.judge, hasSign && styles.signed]}>
          <Avatar types="user" image={{ uri: faceOf(judge) }} style={styles.face} />
          {hasSign && (
            <Box types={`center-all circle ${color}`} style={styles.sign}>
              {amount ? (
                <>
                  <SText cls="size18 bold white" style={styles.amount}>
                    {amount > 0 ? `+${amount}` : amount}
                  </SText>
                  <SText cls="size10 white" style={styles.unit}>
                    pts
                  </SText>
                </>
              ) : (
                <Icon name={icon} color={Colors.white} />
              )}
            </Box>
          )}
        </View>
        <Box types="grow">
          <SText cls="size18 semibold" numberOfLines={1}>
            {judge.name}
          </SText>
          <SText cls="size10 secondary" style={styles.date}>
            {formatDate(date).toUpperCase()}
          </SText>
        </Box>
      </Touchable>
      <Touchable onPress={onPressItem} style={styles.frame}>
        <Image
          source={product.photo ? { uri: product.photo } : Images.productDefault}
          style={styles.photo}
        />
        <Image source={Images.overlay} style={styles.overlay} />
        <View style={[styles.caption, badges.length > 0 && styles.overBadges]}>
          {status && (
            <Label small text={trans(thanksLabel(item, { isMyProfile, myId }))} color={color} />
          )}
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
      <Box types="row padded-horizontal" style={badges.length > 0 && styles.underBadges}>
        {showRating ? <Rating value={stars} iconWidth={18} iconMargin={5} /> : <View />}
        <Actions
          of={`${judge.name}, ${product.name}`}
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
    </Card>
  );
}

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const face = horizontal(80);
const ring = 3;
const styles = StyleSheet.create({
  // The judge looks over its edge.
  card: { marginTop: 20 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    height: horizontal(68),
    paddingHorizontal: baseSpacing,
  },
  judge: { alignSelf: 'flex-start', marginTop: -20 },
  signed: { marginRight: horizontal(20) },
  face: {
    margin: -ring,
    borderWidth: ring,
    borderColor: Colors.white,
    borderRadius: face / 2 + ring,
  },
  sign: {
    ...BasicStyles.sizeRounded(50),
    position: 'absolute',
    right: -horizontal(24),
    bottom: -4,
    borderWidth: ring,
    borderColor: Colors.white,
  },
  amount: { lineHeight: horizontal(19) },
  unit: { lineHeight: horizontal(10) },
  date: { letterSpacing: 0.5 },
  frame: {
    height: horizontal(185),
    marginHorizontal: baseSpacing,
    borderRadius: 10,
    overflow: 'hidden',
  },
  photo: { width: '100%', height: '100%', backgroundColor: Colors.gray },
  overlay: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  caption: { position: 'absolute', left: 14, right: 14, bottom: 12, gap: 6 },
  overBadges: { bottom: 40 },
  badges: {
    alignSelf: 'center',
    gap: 10,
    marginTop: -30,
    padding: 5,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.94)',
    ...BasicStyles.shadow.default,
  },
  underBadges: { marginTop: -6 },
  text: { paddingHorizontal: baseSpacing, paddingBottom: baseSpacing },
});
