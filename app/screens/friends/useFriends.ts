import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useCleanUp } from '../../components/basics/useCleanUp';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import type { Id } from '../../core/records';
import { useNavigation } from '../../navigation/screen';
import friends from '../../state/friends';
import friendsCommon from '../../state/friendsCommon';
import { useSelector, useStore } from '../../state/hooks';
import searchFriends from '../../state/searchFriends';

const slices = { friends, friendsCommon };

/**
 * The friends of a member, of the signed-in one unless another is named, or those that both have in
 * common. Each screen has a list of its own.
 */
export function useFriends(name: keyof typeof slices, userId?: Id) {
  const dispatch = useDispatch();
  const { routeKey } = useNavigation();
  const { get, loadMore, cleanInstance } = slices[name];
  const list = usePagedList({
    ...useRows((state) => state[name].instances[routeKey]),
    get: () => get(routeKey, userId as Id),
    loadMore: () => loadMore(routeKey, userId as Id),
  });
  const start = useEffectEvent(list.load);
  // Whoever has been accepted on another screen belongs to the list, too.
  const count = useSelector(
    ({ myProfile }) => userId === undefined && myProfile.profile?.friendCount,
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the count says when
  useEffect(() => void start(), [count]);
  useEffect(
    () => () => void dispatch(cleanInstance(routeKey)),
    [dispatch, cleanInstance, routeKey],
  );
  return list;
}

/** The search among the member's own friends. */
export function useFriendSearch() {
  const { dispatch, getState } = useStore();
  const { text, total } = useSelector((state) => state.searchFriends.search);
  const [isShown, setShown] = useState(false);
  const list = usePagedList({
    ...useRows((state) => state.searchFriends),
    get: () => searchFriends.get(),
    loadMore: () => searchFriends.loadMore(),
    query: () => getState().searchFriends.search.text,
  });
  useCleanUp(searchFriends.clean);
  return {
    list,
    total,
    isShown,
    text,
    type: (typed: string) => void dispatch(searchFriends.updateText(typed)),
    start() {
      setShown(true);
      list.load();
    },
    end() {
      setShown(false);
      dispatch(searchFriends.updateText(''));
    },
  };
}
