/*
 * Shows a member's picture, name, karma, bio and marks on one card, for one's own profile or
 * another's. The isMyProfile flag swaps parts: one's own shows the balance, another's shows the
 * distance, common friends and friendship control. Data flows in through the profile, and presses
 * go out through optional handlers, except that common friends open their own page and the bio
 * keeps its own open state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../components/basics/Box';
import { Card } from '../components/basics/Card';
import { Icon } from '../components/basics/Icon';
import { SText } from '../components/basics/SText';
import { TagButton } from '../components/basics/TagButton';
import { Touchable } from '../components/basics/Touchable';
import { Avatar } from '../components/members/Avatar';
import { FriendRequest, type RequestAnswers } from '../components/members/FriendRequest';
import {
  FriendshipControl,
  type FriendshipHandlers,
} from '../components/members/FriendshipControl';
import { Rating } from '../components/members/Rating';
import { cutText, formatDistance } from '../core/format';
import { rankOf } from '../core/karma';
import { push } from '../core/navigator/navigator';
import { faceOf } from '../core/pictures';
import type { Id, UserProfile } from '../core/records';
import { trans } from '../core/texts/trans';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';

/**
 * The friendship handlers are gathered by the rest parameter and passed on whole to
 * FriendshipControl, so any prop added here but not taken out by name would end up there too.
 */
type Props = FriendshipHandlers & {
  data: UserProfile;
  isMyProfile?: boolean;
  onPressAvatar?: () => void;
  onPressBadge?: () => void;
  onPressMyPoints?: () => void;
  /** Is given the member's id, or null for one's own. */
  onPressProfileHandshakes?: (of: { id: Id | null }) => void;
  /**
   * Its presence is what adds the request at the foot of the card; the answers are handed on to
   * FriendRequest.
   */
  pendingRequest?: RequestAnswers;
};

/** The head of a profile in short: who it is, and what others think of them. */
export function ProfileUserGlance({
  data,
  isMyProfile = false,
  onPressAvatar,
  onPressBadge,
  onPressMyPoints,
  onPressProfileHandshakes,
  pendingRequest,
  ...friendship
}: Props) {
  // Both karmaLevel and distance may be missing. The level then reads 'Karma 1', and the distance
  // '?'. A distance of 0 is a real value and is still formatted.
  const { id, fullname, karmaLevel, distance, rating, ratingCount, thanksCount } = data;
  // Either sign is enough to fade the whole card to an opacity of 0.8. Its buttons are not
  // disabled by this.
  const isWaiting = data.isOnList || data.friendshipStatus === 'requested';
  return (
    <Card style={isWaiting && styles.waiting}>
      {!isMyProfile && (
        <Box types="row hr-b padded-horizontal">
          <CommonFriends member={data} />
          <FriendshipControl {...friendship} member={data} />
        </Box>
      )}
      <Box types="align-center" style={styles.member}>
        <Avatar
          types="profile bottom"
          image={{ uri: faceOf(data) }}
          label={onPressAvatar && fullname}
          rank={rankOf(karmaLevel)}
          onPressImage={onPressAvatar}
          onPressBadge={onPressBadge}
        />
        <SText role="heading" cls="size20 bold" numberOfLines={1}>
          {fullname}
        </SText>
        <Box types="row-center" style={styles.facts}>
          <SText cls="bold">{karmaLevel ?? 'Karma 1'}</SText>
          {isMyProfile ? (
            <TagButton
              label={trans('profile.availableBalance', { count: data.availableBalance })}
              onPress={onPressMyPoints}
            />
          ) : (
            <Box types="row" style={styles.place}>
              <Icon name="map-marker" size={14} color={Colors.darkgray} />
              <SText cls="size14 secondary">
                {distance == null ? '?' : formatDistance(distance)}
              </SText>
            </Box>
          )}
        </Box>
        <Bio {...data} />
        <Touchable
          onPress={() => onPressProfileHandshakes?.({ id: isMyProfile ? null : id })}
          style={styles.marks}
        >
          <Rating value={rating} iconWidth={13} iconMargin={5} />
          <SText cls="size14 secondary">{`${ratingCount} ${trans('profile.rates')}`}</SText>
          <SText cls="badge">{thanksCount}</SText>
          <SText cls="size14 secondary">{trans('userGlance.thanks')}</SText>
        </Touchable>
      </Box>
      {pendingRequest && <FriendRequest member={data} {...pendingRequest} />}
    </Card>
  );
}

function CommonFriends({ member }: { member: UserProfile }) {
  const dispatch = useDispatch();
  // A missing count is shown as 0, and at 0 the press is taken away, so an empty list of friends
  // is not opened from here.
  const count = member.commonFriendsCount ?? 0;
  // Passes the whole profile, not just the id, to the page it opens.
  const open = () => void dispatch(push('FriendsCommon', { user: member }));
  return (
    <Touchable onPress={count ? open : undefined} style={styles.common}>
      <SText cls="size14 secondary">{trans('userGlance.numCommonFriends', { count })}</SText>
    </Touchable>
  );
}

/** Opens and shortens at a press. */
function Bio({ bio, fullname }: UserProfile) {
  // Belongs to this one mounted bio and starts shortened; it is not kept in the store.
  const [isOpen, setOpen] = useState(false);
  // An empty bio gets a default sentence with the member's name, which has no press. The return
  // sits after useState, so the hook still runs on every render.
  if (!bio) return <SText cls="text">{trans('profile.defaultBio', { name: fullname })}</SText>;
  const beginning = cutText(bio, 55);
  // Length is judged by whether cutText changed anything, so the limit of 55 is written in one
  // place. If the text came back as it was, it is shown whole, without the 'more' ending and
  // without a press.
  const isLong = beginning !== bio;
  return (
    <SText cls="text" onPress={isLong ? () => setOpen(!isOpen) : undefined}>
      {isLong && !isOpen ? beginning + trans('profile.more') : bio}
    </SText>
  );
}

const { baseSpacing } = Metrics.grid;
/**
 * Rows that can be pressed, common and marks, keep a height of at least 44 so they stay easy to
 * hit; marks may wrap onto further lines on a narrow screen.
 */
const styles = StyleSheet.create({
  waiting: { opacity: 0.8 },
  common: { minHeight: 44, justifyContent: 'center' },
  member: { gap: 8, padding: baseSpacing },
  facts: { gap: 12 },
  place: { gap: 3 },
  marks: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
  },
});
