import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { Unread } from '../../components/basics/Unread';
import { ItemInfo } from '../../components/items/ItemInfo';
import type { RequestListEntry } from '../../core/records';
import { timeUntilToday } from '../../core/relativeTime';
import { useNavigation } from '../../navigation/screen';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

/** A chat in a list. */
export function ChatRow({
  chatId,
  product,
  user,
  chat,
  statusGroup,
  lastMessageAt,
  now,
}: RequestListEntry & { now: number }) {
  const { navigate } = useNavigation();
  const isOver = statusGroup === 'completed' || statusGroup === 'cancelled';
  const { unread } = chat;
  return (
    <Touchable
      onPress={() => navigate('Chat', { chatId })}
      style={[styles.row, isOver && styles.over]}
    >
      <ItemInfo product={product} user={user} />
      <Box types="align-right" style={styles.news}>
        <SText cls={unread > 0 ? 'size14 accent' : 'size14 secondary'}>
          {timeUntilToday(lastMessageAt, now)}
        </SText>
        {unread > 0 && <Unread count={unread} />}
      </Box>
      <Icon name="chevron-right" size={12} color={Colors.darkgray} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: Metrics.scale.horizontal(70),
    paddingHorizontal: Metrics.grid.baseSpacing,
  },
  news: { gap: 4 },
  over: { opacity: 0.7 },
});
