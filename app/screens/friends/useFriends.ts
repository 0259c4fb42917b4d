import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import type { Id } from '../../core/records';
import friends from '../../state/friends';
import { useSelector } from '../../state/hooks';
import searchFriends from '../../state/searchFriends';

/** The friends of a member, page by page. */
export function useFriends(listKey: string, userId?: Id) {
  const dispatch = useDispatch();
  const list = usePagedList({
    ...useRows((state) => state.friends.instances[listKey]),
    get: () => friends.get(listKey, userId),
    loadMore: () => friends.loadMore(listKey, userId),
  });
  const start = useEffectEvent(list.load);
  useEffect(() => void start(), []);
  useEffect(() => () => void dispatch(friends.cleanInstance(listKey)), [dispatch, listKey]);
  return list;
}

/** The search among the member's own friends. */
export function useFriendSearch() {
  const dispatch = useDispatch();
  const search = useSelector(({ searchFriends }) => searchFriends.search);
  const [isShown, setShown] = useState(false);
  const list = usePagedList({
    ...useRows((state) => state.searchFriends),
    get: () => searchFriends.get(),
    loadMore: () => searchFriends.loadMore(),
  });
  return {
    ...search,
    ...list,
    isShown,
    isLoading: isShown && list.isLoading,
    type: (text: string) => void dispatch(searchFriends.updateText(text)),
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
