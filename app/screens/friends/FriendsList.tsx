import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { InfiniteLoading } from '../../components/lists/InfiniteLoading';
import type { FriendshipHandlers } from '../../components/members/FriendshipControl';
import { UserGlance } from '../../components/members/UserGlance';
import type { UserSummary } from '../../core/records';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

interface Props extends Omit<FriendshipHandlers, 'isMemberAdding'> {
  rows: UserSummary[];
  /** The friends list that the profiles are opened from. */
  listKey: string;
  header?: ReactElement;
  nothing: ReactElement;
  isLoadingMore: boolean;
  onEndReached: () => void;
}

/** Members, a card each. */
export const FriendsList = ({
  rows,
  listKey,
  header,
  nothing,
  isLoadingMore,
  onEndReached,
  ...friendship
}: Props) => (
  <FlatList
    data={rows}
    keyExtractor={({ id }, index) => `${id} ${index}`}
    renderItem={({ item }) => (
      <UserGlance data={item} mineKeyInstanceId={listKey} {...friendship} />
    )}
    ListHeaderComponent={header}
    ListEmptyComponent={nothing}
    ListFooterComponent={
      <View style={styles.foot}>
        <InfiniteLoading active={isLoadingMore} style={styles.more} />
      </View>
    }
    onEndReachedThreshold={1}
    onEndReached={onEndReached}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.rows}
    style={rows.length > 0 ? styles.list : styles.empty}
  />
);

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.lightergray },
  empty: { backgroundColor: Colors.white },
  rows: { flexGrow: 1, gap: 15, padding: Metrics.grid.baseSpacing },
  foot: { height: Metrics.scale.vertical(100) },
  more: { backgroundColor: 'transparent' },
});
