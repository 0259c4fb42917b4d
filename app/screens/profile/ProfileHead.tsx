import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { SText } from '../../components/basics/SText';
import { FriendRequest, type RequestAnswers } from '../../components/members/FriendRequest';
import { FriendshipControl } from '../../components/members/FriendshipControl';
import { UserResume } from '../../components/members/UserResume';
import { analytics } from '../../core/analytics/analytics';
import type { Id, UserProfile } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import navigation from '../../state/navigation';
import { friendOf } from './profileRules';

interface Props extends RequestAnswers {
  member: UserProfile;
  isMine: boolean;
  onFollow: (reason?: string) => unknown;
  onUnfollow: () => void;
}

/** Who a member is, what others think of them, and how the signed-in member stands to them. */
export function ProfileHead({ member, isMine, onFollow, onUnfollow, ...answers }: Props) {
  const dispatch = useDispatch();
  const { push } = useNavigation();
  const { events, trackEvent } = analytics;
  const { id, friendshipStatus, bio, fullname, website, promotionLink, badgeLink } = member;
  const openHistory =
    (route: 'ProfileRatings' | 'ProfileThanks' | 'ProfileReports') => (of: { id: Id | null }) => {
      trackEvent(route === 'ProfileReports' ? events.profileReports : events.profileHandshakes);
      push(route, of);
    };
  const follow = (link?: string) => link && (() => void dispatch(navigation.followLink(link)));
  return (
    <Box types="white">
      {!isMine && friendshipStatus === 'received' && (
        <>
          <SText cls="center" style={styles.note}>
            {trans('profile.received')}
          </SText>
          <FriendRequest member={member} {...answers} />
        </>
      )}
      {!isMine && friendshipStatus === 'pending' && (
        <SText cls="accent center" style={styles.note}>
          {trans('profile.pending')}
        </SText>
      )}
      <UserResume
        user={member}
        itsMe={isMine}
        message={bio || trans('profile.defaultBio', { name: fullname })}
        showRewards
        showUserInfo
        friendshipComponent={() =>
          !isMine && (
            <FriendshipControl
              member={friendOf(member)}
              onFollow={friendshipStatus === null ? (_, reason) => onFollow(reason) : undefined}
              onDelete={onUnfollow}
            />
          )
        }
        onPressFriends={() => push('UserFriends', { user: member, areMine: false })}
        onPressCommonFriends={() => push('FriendsCommon', { user: member })}
        onPressMyPoints={() => dispatch(navigation.karma())}
        onPressRatings={openHistory('ProfileRatings')}
        onPressThanks={openHistory('ProfileThanks')}
        onPressReports={openHistory('ProfileReports')}
        onPressProfessionalInfo={() => push('ProfessionalInfo', { profileId: id })}
        onPressProfessionalWebsite={() =>
          website && dispatch(navigation.externalLink({ target: { url: website } }))
        }
        onPressProfessionalPromo={follow(promotionLink) || undefined}
        onPressBadge={follow(badgeLink) || undefined}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  note: { padding: 15, paddingBottom: 5 },
});
