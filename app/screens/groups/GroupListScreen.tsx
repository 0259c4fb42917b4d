/*
 * Lists groups on two tabs with one component, where the route name picks the entry of lists that
 * says which rows and pagination to read and what to fetch. usePagedList takes these and drives
 * loading, searching and further pages. The handlers of a row send their command together with the
 * key of the tab's rows, after a question when the member is about to reject or quit. A guest gets
 * the registration instead, and none of this runs.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { useCleanUp } from '../../components/basics/useCleanUp';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { useStart } from '../../components/basics/useStart';
import { Register } from '../../components/dialogs/Register';
import { GroupItem } from '../../components/items/GroupItem';
import { FlatListPaginated } from '../../components/lists/FlatListPaginated';
import { NoResults } from '../../components/lists/NoResults';
import { SkeletonGroup } from '../../components/lists/skeletons/SkeletonRows';
import { usePagedList } from '../../components/lists/usePagedList';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useFocus, useNavigation } from '../../navigation/screen';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import groups, { type GroupItem as Group } from '../../state/groups';
import { useSelector } from '../../state/hooks';
import { Metrics } from '../../theme/metrics';
import { useFirstVisit } from '../friends/useFirstVisit';
import { AboutGroups } from './AboutGroups';

/** The two lists, each on a tab of its own. */
const lists = {
  MyGroups: {
    rows: 'groups',
    pagination: 'pagination',
    get: groups.fetchMyGroups,
    loadMore: groups.fetchMyGroups,
    leadsTo: 'GroupFinder',
  },
  GroupFinder: {
    rows: 'groupsFinder',
    pagination: 'paginationFinder',
    // An empty term counts as none, so clearing the search brings the suggestions back.
    get: (term?: string) => (term ? groups.search(term) : groups.suggestions()),
    loadMore: groups.search,
    leadsTo: 'CreateGroup',
  },
} as const;

/** The member's groups, or those that there are. */
export default function GroupListScreen() {
  // Undefined while there is no user, and then the list is shown. The check has a component of its
  // own so that the hooks of GroupList, loading among them, don't run for a guest.
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  return isGuest ? <Register /> : <GroupList />;
}

function GroupList() {
  const { push, routeName } = useNavigation();
  // The cast holds only for routes that are keys of lists. A further route for this screen needs
  // an entry there, or source is undefined and the next line throws.
  const source = lists[routeName as keyof typeof lists];
  // On GroupFinder this reads groupsFinder and paginationFinder, on MyGroups it reads groups and
  // pagination.
  const { [source.rows]: rows, [source.pagination]: pagination } = useSelector(
    (state) => state.groups,
  );
  const suggestions = useSelector((state) => state.groups.suggestionsText);
  const list = usePagedList({
    rows,
    noMore: pagination.status === 'EVERYTHING_LOADED',
    get: (term) => source.get(term),
    // The page comes from the store, not from a counter here: with page 2 stored, 3 is asked for.
    loadMore: (term) => source.loadMore(term, pagination.page + 1),
  });
  // Loads again with the search that is in force, so returning to the screen doesn't lose it. An
  // empty term becomes undefined.
  const load = () => void list.load(list.searchTerm || undefined);
  useStart(load);
  useCleanUp(groups.clean);
  // Groups change on other screens.
  useFocus(() => list.isLoading || load());
  // GroupsWelcomeScreen gives the same key to useWelcomed, so the two must be changed together.
  useFirstVisit('firstMyGroups');

  const actionsOf = useActions(source.rows);
  const isFinder = routeName === 'GroupFinder';
  // The place is part of the row key, so a group that comes twice still has two keys: id 7 at
  // places 0 and 4 gives "7 0" and "7 4".
  return (
    <FlatListPaginated
      list={list}
      searchPlaceholder={trans('groups.finder.searchPlaceholder')}
      inputBarAlwaysShown={list.isLoading}
      keyExtractor={({ id }, place) => `${id} ${place}`}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <GroupItem
            {...item}
            {...actionsOf(item)}
            onPress={() => push('DiscoverGroupGifts', { groupId: item.id, navTitle: item.name })}
          />
        </View>
      )}
      ListHeaderComponent={
        isFinder && suggestions ? (
          <SText cls="size14 secondary" style={styles.suggestions}>
            {suggestions}
          </SText>
        ) : undefined
      }
      ListSkeletonItemComponent={<SkeletonGroup style={styles.row} />}
      ListEmptyComponent={<AboutGroups leadsTo={source.leadsTo} />}
      ListSearchNoResultsComponent={
        <NoResults image="friendsSuggestion" {...titled('groups.notResults')} />
      }
    />
  );
}

/** What the member can do about a group of the list. */
function useActions(tab: 'groups' | 'groupsFinder') {
  const dispatch = useDispatch();
  const ask = useQuestion();
  const [send] = useCommand({ tells: true });
  // The hooks above run once for the list, and this function then makes the handlers for one row.
  return ({ id, name }: Group) => {
    async function enter(call: 'accept' | 'join') {
      const isDone = await send(groups[call](id, tab));
      // Joining from the finder doesn't lead to the prompt, while accepting does on either tab.
      // Nothing is prompted after a failed command.
      if (isDone && (call === 'accept' || tab === 'groups')) promptAllowPushNotifications(dispatch);
    }
    async function leave(call: 'reject' | 'quit') {
      // The name of the call is part of the key: quit reads groups.quitModal, with .ok and .cancel
      // for the buttons.
      const texts = `groups.${call}Modal` as const;
      const question = {
        ...titled(texts, { name }),
        okText: trans(`${texts}.ok`),
        cancelText: trans(`${texts}.cancel`),
      };
      if (await ask(question)) send(groups[call](id, tab));
    }
    return {
      onAccept: () => enter('accept'),
      onJoin: () => enter('join'),
      onReject: () => leave('reject'),
      onQuit: () => leave('quit'),
    };
  };
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  row: { marginVertical: 6, marginHorizontal: baseSpacing },
  suggestions: { marginTop: 6, marginHorizontal: baseSpacing },
});
