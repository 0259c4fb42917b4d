import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import { useFocus, useNavigation } from '../../navigation/screen';
import friendsSuggestions, { type Behaviour } from '../../state/friendsSuggestions';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import type { MemberSearch } from './MemberSearchBar';

/** Members to choose from, and the search among them. */
export function useSuggestions(behaviour: Behaviour) {
  const dispatch = useDispatch();
  const { isFocused } = useNavigation();
  const { text, pagination } = useSelector((state) => state.friendsSuggestions);
  const list = usePagedList({
    ...useRows((state) => state.friendsSuggestions),
    get: (searchTerm) =>
      searchTerm
        ? friendsSuggestions.search(behaviour)
        : friendsSuggestions.cleanSearch({ behaviour }),
    loadMore: () => friendsSuggestions.loadMore(behaviour),
  });

  const start = useEffectEvent(() => void list.load());
  useEffect(() => {
    // Another screen may have left its own members there.
    dispatch(friendsSuggestions.clean());
    start();
    return () => {
      dispatch(myProfile.get());
      dispatch(friendsSuggestions.clean());
    };
  }, [dispatch]);
  // It takes all away as it closes, when this one may show again already. While covered, this one
  // doesn't see what it has loaded.
  const isTaken = pagination.page === 1 && !list.isLoading && !list.hasFailed;
  useEffect(() => {
    if (isTaken && isFocused()) start();
  }, [isTaken, isFocused]);
  useFocus(() => {
    if (isTaken) start();
  });

  const search: MemberSearch = {
    text,
    isShown: Boolean(list.searchTerm),
    type: (typed) => void dispatch(friendsSuggestions.updateText(typed)),
    start: () => void list.load(text),
    end: () => void list.load(),
  };
  // What has been typed since, and not been sent, is another search.
  const loadMore = () => text === list.searchTerm && list.loadMore();
  return { list: { ...list, loadMore }, search };
}
