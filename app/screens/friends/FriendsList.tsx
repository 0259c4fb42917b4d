import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { listProps, oneByOne } from '../../components/lists/listProps';
import { SkeletonUserFriends } from '../../components/lists/skeletons/SkeletonRows';
import type { List } from '../../components/lists/usePagedList';
import type { RequestAnswers } from '../../components/members/FriendRequest';
import type { FriendshipHandlers } from '../../components/members/FriendshipControl';
import { UserGlance } from '../../components/members/UserGlance';
import type { UserSummary } from '../../core/records';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { type MemberSearch, MemberSearchBar } from './MemberSearchBar';

interface Props extends FriendshipHandlers {
  list: List<UserSummary>;
  /** Puts a bar over the list that searches it. */
  search?: MemberSearch;
  /** The friends list that the profiles are opened from. */
  mineKeyInstanceId?: string;
  /** Stands over the rows, where there are some. */
  header?: ReactElement;
  nothing: ReactElement;
  /** What can be answered to those who ask for friendship. */
  requestOf?: (member: UserSummary) => RequestAnswers | undefined;
}

/** Members, a card each. */
export function FriendsList({ list, search, header, nothing, requestOf, ...cards }: Props) {
  const { rows, isLoading } = list;
  const hasRows = rows.length > 0;
  return (
    <View style={[styles.page, search?.isShown && !hasRows && !isLoading && styles.white]}>
      {search && <MemberSearchBar {...search} />}
      {isLoading && !hasRows ? (
        <View style={styles.loading}>
          <SkeletonUserFriends />
        </View>
      ) : (
        <FlatList
          // What is found shows from its start.
          key={search?.isShown ? 'found' : 'all'}
          {...listProps(list, nothing)}
          {...oneByOne}
          data={rows}
          // The back-end may repeat a row.
          keyExtractor={({ id }, index) => `${id} ${index}`}
          renderItem={({ item }) => (
            <UserGlance data={item} pendingRequest={requestOf?.(item)} {...cards} />
          )}
          ListHeaderComponent={hasRows ? header : undefined}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={hasRows ? styles.rows : styles.nothing}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightergray },
  white: { backgroundColor: Colors.white },
  loading: { flex: 1, overflow: 'hidden' },
  rows: { gap: 12, padding: Metrics.grid.baseSpacing },
  nothing: { flexGrow: 1 },
});
