/*
 * Shows the feed of notifications kept in the store, as a paged list of cards. Each time the
 * screen gains focus it flags the known ones as read and then loads the list. A card offers one
 * button, which follows the deep link of its action through the store.
 */
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Card } from '../components/basics/Card';
import { RoundButton } from '../components/basics/RoundButton';
import { SText } from '../components/basics/SText';
import { listProps } from '../components/lists/listProps';
import { NoResults } from '../components/lists/NoResults';
import { SkeletonListScreen } from '../components/lists/skeletons/SkeletonListScreen';
import { usePagedList, useRows } from '../components/lists/usePagedList';
import type { FeedNotification } from '../core/records';
import { trans } from '../core/texts/trans';
import { useFocus, useHeader } from '../navigation/screen';
import navigation from '../state/navigation';
import notification from '../state/notification';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';

/** What has happened around the member. No route leads here yet. */
export function NotificationsScreen() {
  const dispatch = useDispatch();
  // Rows come from the store, while get and loadMore are the actions the list uses to fetch them;
  // the result also feeds listProps below.
  const list = usePagedList({
    ...useRows((state) => state.notification),
    get: notification.get,
    loadMore: notification.loadMore,
    pause: 1500,
  });
  useHeader({ title: trans('notifications.title'), navigationColor: 'red' });
  useFocus(() => {
    // What was new at the last visit has been seen by now.
    dispatch(notification.flagAsRead());
    // Asked for after the flagging, so that the flag is meant for what was listed before and not
    // for what this load brings.
    list.load();
  });
  // The skeleton stands in for the first load alone. A later load with rows at hand leaves them in
  // view. The return comes after all the hooks, whose order must not change between renders.
  if (list.isLoading && !list.rows.length) return <SkeletonListScreen />;
  return (
    <FlatList
      {...listProps(
        list,
        <NoResults title={trans('sorry')} hideText paddingTop={100} transparent />,
      )}
      data={list.rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Notice {...item} />}
      style={styles.page}
      contentContainerStyle={styles.rows}
    />
  );
}

/**
 * The card itself takes no press. An unread one differs by its border, and styles.unread comes
 * second in the array so that its red replaces the gray.
 */
function Notice({ read, image, text, action }: FeedNotification) {
  const dispatch = useDispatch();
  return (
    <Card style={[styles.notice, !read && styles.unread]}>
      <Image source={{ uri: image }} style={styles.picture} />
      <View style={styles.content}>
        <SText cls="size16">{text}</SText>
        <RoundButton
          types="outline small stretch pb0"
          text={action.label}
          onPress={() => dispatch(navigation.followLink(action.deepLink))}
        />
      </View>
    </Card>
  );
}

const { baseSpacing } = Metrics.grid;
const picture = Metrics.scale.horizontal(48);
/**
 * flexGrow lets the content fill the page when there are few rows or none.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  rows: { flexGrow: 1, gap: 12, padding: baseSpacing },
  notice: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.gray,
  },
  unread: { borderColor: Colors.red },
  picture: { width: picture, height: picture, borderRadius: 10 },
  content: { flex: 1, gap: 12 },
});
