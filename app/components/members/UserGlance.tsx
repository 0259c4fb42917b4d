import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { formatDistance } from '../../core/format';
import { rankOf } from '../../core/karma';
import { push } from '../../core/navigator/navigator';
import { faceOf } from '../../core/pictures';
import type { Id, UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { Card } from '../basics/Card';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { Avatar } from './Avatar';
import { Figures } from './Figures';
import { FriendRequest, type RequestAnswers } from './FriendRequest';
import { FriendshipControl, type FriendshipHandlers } from './FriendshipControl';

type Props = FriendshipHandlers & {
  data: UserSummary;
  /** The friends list that the member's profile is opened from. */
  mineKeyInstanceId?: string;
  /** Adds how far the member lives and, with `onPressChat`, their last message. */
  showFooter?: boolean;
  onPressChat?: (chatId: Id) => void;
  /** The member has asked for the friendship: what its three buttons do. */
  pendingRequest?: RequestAnswers;
};

/** A member in a list; a press opens their profile. It stays as it is while the list moves. */
export const UserGlance = memo(function UserGlance({
  data,
  mineKeyInstanceId,
  showFooter = false,
  onPressChat,
  pendingRequest,
  ...friendship
}: Props) {
  const dispatch = useDispatch();
  const params = { profile: data, mineKeyInstanceId };
  const open = () => void dispatch(push('Profile', params));
  const isWaiting = data.isOnList || data.friendshipStatus === 'requested';
  return (
    <Card style={isWaiting && styles.waiting}>
      <Touchable onPress={open} style={styles.member}>
        <Box types="row push-left" style={styles.head}>
          <View aria-hidden>
            <Avatar
              types="user-glance bottom"
              image={{ uri: faceOf(data) }}
              rank={rankOf(data.karmaLevel)}
            />
          </View>
          <View style={styles.names}>
            <SText cls="size16 bold" numberOfLines={1}>
              {data.name}
            </SText>
            <SText cls="size14 secondary">{data.karmaLevel ?? 'Karma 1'}</SText>
            {showFooter && <Distance metres={data.distance} />}
          </View>
        </Box>
        <View style={styles.figures}>
          <Figures member={data} />
        </View>
      </Touchable>
      <View style={styles.friendship}>
        <FriendshipControl {...friendship} member={data} />
      </View>
      {showFooter && <LastMessage chat={data.chat} onPress={onPressChat} />}
      {pendingRequest && <FriendRequest member={data} {...pendingRequest} />}
    </Card>
  );
});

const Distance = ({ metres }: { metres?: number | null }) => (
  <Box types="row push-left" style={styles.distance}>
    <Icon name="map-marker" size={14} color={Colors.darkgray} />
    <SText cls="size14 secondary">
      {metres == null
        ? '?'
        : trans('userGlance.userResume.distance', { distance: formatDistance(metres) })}
    </SText>
  </Box>
);

function LastMessage({ chat, onPress }: { chat: UserSummary['chat']; onPress?: (id: Id) => void }) {
  if (!chat?.lastMessage || !onPress) return null;
  return (
    <Touchable onPress={() => onPress(chat.id)} style={styles.message}>
      <Icon name="feed" size={16} color={Colors.darkgray} />
      <SText cls="grow size14" numberOfLines={1}>
        {chat.lastMessage.text}
      </SText>
      <Icon name="chevron-right" size={12} color={Colors.darkgray} />
    </Touchable>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  waiting: { opacity: 0.8 },
  member: { gap: 12, padding: baseSpacing },
  head: { gap: 12 },
  // Leaves room for the friendship.
  names: { flex: 1, gap: 2, marginRight: 54 },
  distance: { gap: 3 },
  figures: { ...BasicStyles.border.hr.top, paddingTop: 12 },
  friendship: { position: 'absolute', top: baseSpacing, right: baseSpacing - 2 },
  message: {
    ...BasicStyles.border.hr.top,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: baseSpacing,
  },
});
