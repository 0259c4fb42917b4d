import { type ReactNode, useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { type ImageName, imageNamed } from '../../assets/images';
import { formatDistance } from '../../core/format';
import { rankOf } from '../../core/karma';
import { faceOf } from '../../core/pictures';
import type { UserProfile, UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { IconRing } from '../basics/IconRing';
import { LinearGradient } from '../basics/LinearGradient';
import { RoundButton } from '../basics/RoundButton';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { ModalImageViewer } from '../dialogs/ModalImageViewer';
import { Balloon } from './Balloon';
import { Figures } from './Figures';
import { KarmaLevel } from './KarmaLevel';
import { type RewardHandlers, Rewards } from './Rewards';

type Member = UserSummary & Partial<UserProfile>;
type Props = RewardHandlers & {
  user?: Member;
  itsMe?: boolean;
  /** The big picture, where it isn't the member's own. */
  image?: string;
  imageStyle?: StyleProp<ImageStyle>;
  /** A small one beside the name. */
  picture?: string;
  /** Stands in a balloon over the big picture. */
  message?: string;
  messagePosition?: keyof typeof corners;
  /** Adds the own keys, or how far away the member lives, to the karma. */
  showUserInfo?: boolean;
  showRewards?: boolean;
  showHistory?: boolean;
  friendshipComponent?: () => ReactNode;
  onPressFriends?: () => void;
  onPressCommonFriends?: () => void;
  onPressMyPoints?: () => void;
  onPressBadge?: () => void;
  onPressProfessionalInfo?: () => void;
  onPressProfessionalWebsite?: () => void;
  onPressProfessionalPromo?: () => void;
};

/** All that one member should know of another before they agree on something. */
export function UserResume(props: Props) {
  const { user, image, itsMe = false, showRewards = false, showHistory = false } = props;
  if (!user) return null;
  const photo = image ?? faceOf(user);
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        {user.professional && (
          <View style={styles.cover}>
            <Image source={{ uri: photo }} style={styles.photo} />
            <LinearGradient types="vertical" colors={Colors.blurGradient} style={styles.fade} />
          </View>
        )}
        <Box types="row" style={styles.head}>
          <Name {...props} user={user} />
          <Karma {...props} user={user} />
        </Box>
        <Photo {...props} user={user} photo={photo} />
        {user.professional && <Professional {...props} user={user} />}
      </View>
      {showRewards && <Rewards {...props} user={user} />}
      {showHistory && (
        <Box types="hr-t" style={styles.history}>
          <Figures member={user} />
          {!itsMe && (
            <Box types="row push-left" style={styles.distance}>
              <Icon name="map-marker" size={16} color={Colors.darkgray} />
              <SText cls="size14 secondary">{distanceText(user)}</SText>
            </Box>
          )}
        </Box>
      )}
    </View>
  );
}

type Part = Props & { user: Member };

const distanceText = ({ distance }: Member) =>
  distance
    ? trans('userGlance.userResume.distance', { distance: formatDistance(distance) })
    : 'A ? km';

/** A line of text is too low for a finger. */
const beside = { top: 10, bottom: 16 };

function Name({ user, itsMe, picture, onPressFriends, onPressCommonFriends }: Part) {
  const { name, friendCount, commonFriendsCount = 0 } = user;
  const hasCommon = !itsMe && commonFriendsCount > 0;
  const common = trans('userGlance.userResume.common', { count: commonFriendsCount });
  return (
    <Box types="grow row push-left" style={styles.name}>
      {picture && <Image source={{ uri: picture }} style={styles.picture} />}
      <Box types="grow">
        <SText role="heading" cls="size18 bold" numberOfLines={1}>
          {name}
        </SText>
        {friendCount !== undefined && (
          <Box types="row push-left wrap" style={styles.friends}>
            <Touchable hitSlop={beside} onPress={onPressFriends}>
              <SText cls="size14 secondary">
                {trans('userGlance.userResume.friends', { count: friendCount })}
                {hasCommon && ','}
              </SText>
            </Touchable>
            {hasCommon && (
              <Touchable hitSlop={beside} onPress={onPressCommonFriends}>
                {/* Its comma ends the line above where both don't fit on one. */}
                <SText cls="size14 secondary">{common.replace(/^, /, '')}</SText>
              </Touchable>
            )}
          </Box>
        )}
      </Box>
    </Box>
  );
}

function Karma({ user, itsMe, showUserInfo, onPressMyPoints, friendshipComponent }: Part) {
  const { karmaLevel = 'Karma 1', availableBalance = 0, isFriend } = user;
  const friend = isFriend && (
    <View accessible role="img" aria-label={trans('spoken.friend')} style={styles.friend}>
      <IconRing name="isfriend" width={38} height={34} size={18} />
    </View>
  );
  return (
    <Box types="row" style={styles.pill}>
      <Touchable onPress={itsMe ? onPressMyPoints : undefined} style={styles.karma}>
        <KarmaLevel level={rankOf(karmaLevel)} across={horizontal(34)} />
        <View>
          <SText cls="size14 bold">{karmaLevel}</SText>
          {showUserInfo && (
            <SText cls="size12 secondary">
              {itsMe
                ? trans('profile.availableBalance', { count: availableBalance })
                : distanceText(user)}
            </SText>
          )}
        </View>
      </Touchable>
      {friendshipComponent ? friendshipComponent() : friend}
    </Box>
  );
}

/** The picture, to be opened, and what lies over it. */
function Photo({
  user: { professional, badge, name },
  photo,
  image,
  imageStyle,
  message,
  messagePosition = 'bottomLeft',
  onPressBadge,
}: Part & { photo: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[styles.frame, !professional && styles.framed]}>
      <Touchable
        aria-label={trans('spoken.openPhoto')}
        onPress={() => setOpen(true)}
        style={styles.photo}
      >
        {!professional && (
          <Image
            source={{ uri: photo }}
            aria-label={name}
            style={[image ? styles.photo : styles.face, imageStyle]}
          />
        )}
      </Touchable>
      {badge && (
        <Touchable onPress={onPressBadge} style={styles.badge}>
          <Image source={imageNamed(badge as ImageName)} style={styles.photo} />
        </Touchable>
      )}
      {message && <Balloon direction text={message} style={corners[messagePosition]} />}
      <ModalImageViewer
        images={[{ url: photo }]}
        visible={isOpen}
        hideCounter
        dismiss={() => setOpen(false)}
      />
    </View>
  );
}

function Professional({
  user: { website, promotion, promotionLink },
  onPressProfessionalInfo,
  onPressProfessionalWebsite,
  onPressProfessionalPromo,
}: Part) {
  const buttons: [string | undefined, (() => void) | undefined][] = [
    [trans('profile.professional.moreInfo.action'), onPressProfessionalInfo],
    [website && trans('profile.professional.website'), onPressProfessionalWebsite],
    [promotionLink && promotion, onPressProfessionalPromo],
  ];
  return (
    <Box types="row-center wrap" style={styles.professional}>
      {buttons.map(
        ([text, onPress]) =>
          text && <RoundButton key={text} types="small pb0" text={text} onPress={onPress} />,
      )}
    </Box>
  );
}

const { baseSpacing } = Metrics.grid;
const { horizontal, vertical } = Metrics.scale;
const over = { position: 'absolute' as const, marginHorizontal: 0, maxWidth: '91%' as const };
// The balloon keeps some room above itself.
const [top, edge] = [10, 15];
const corners = {
  topLeft: { ...over, top, left: edge },
  topRight: { ...over, top, right: edge },
  bottomRight: { ...over, bottom: edge, right: edge },
  bottomLeft: { ...over, bottom: edge, left: edge },
};
const styles = StyleSheet.create({
  card: { gap: 15, padding: baseSpacing, backgroundColor: Colors.background },
  top: { gap: 15 },
  cover: {
    position: 'absolute',
    top: -baseSpacing,
    right: -baseSpacing,
    bottom: -baseSpacing,
    left: -baseSpacing,
  },
  fade: StyleSheet.absoluteFill,
  head: { gap: 10 },
  name: { gap: 8 },
  friends: { columnGap: 4 },
  picture: { ...BasicStyles.sizeRounded(45), borderWidth: 2, borderColor: Colors.white },
  pill: {
    minHeight: 44,
    borderRadius: 22,
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.medium,
  },
  karma: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 5, paddingRight: 12 },
  friend: { marginRight: 7 },
  frame: {
    height: Metrics.screenWidth / 2 + vertical(70),
  },
  framed: { borderRadius: 10, ...BasicStyles.shadow.light },
  photo: { width: '100%', height: '100%', borderRadius: 10, overflow: 'hidden' },
  // A square higher than its frame, which should not cut the hair.
  face: { top: -16, width: '100%', aspectRatio: 1 },
  badge: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: horizontal(60),
    height: horizontal(60),
  },
  professional: { gap: 10 },
  history: { gap: 12, paddingTop: baseSpacing },
  distance: { gap: 5 },
});
