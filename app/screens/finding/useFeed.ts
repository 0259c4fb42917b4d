import { type RefObject, useRef, useState } from 'react';
import { useCleanUp } from '../../components/basics/useCleanUp';
import { useStart } from '../../components/basics/useStart';
import type { GridHandle } from '../../components/lists/MasonryGrid';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import { useFocus } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { useStore } from '../../state/hooks';
import { queryOf } from './feedRules';
import type { Feed, Found, Item } from './feeds';

/** What a search has found. The rows of an earlier search don't show. */
function useFound<Row extends Item, State extends Found<Row>>(
  { actions, select }: Feed<Row, State>,
  pause: number,
) {
  const { getState } = useStore();
  return usePagedList({
    ...useRows<Row>(select),
    get: actions.get,
    loadMore: actions.loadMore,
    query: () => queryOf(select(getState()).search, getMainAddress(getState())),
    pause,
  });
}

/**
 * The rows of a feed, loaded anew on each visit, which a look at an item, or at the other feed, doesn't
 * end. Those of the last visit stay until the new ones are there, unless the search has changed.
 */
export function useFeed<Row extends Item, State extends Found<Row>>(
  feed: Feed<Row, State>,
  grid: RefObject<GridHandle | null>,
) {
  const { isFirst } = feed;
  const { getState } = useStore();
  const list = useFound(feed, 1000);
  useStart(() => isFirst && list.load());
  const isAsked = useRef(isFirst);
  const lastVisit = useRef<number>(undefined);
  const [isQuiet, setQuiet] = useState(false);
  useFocus(() => {
    const isUnderWay = list.isLoading && isAsked.current;
    isAsked.current = true;
    const { feedVisits } = getState().routeName;
    const isReturn = lastVisit.current === feedVisits;
    lastVisit.current = feedVisits;
    if (list.isCurrent() && (isUnderWay || (isReturn && list.rows.length))) return;
    grid.current?.scrollToTop();
    setQuiet(true);
    list.load();
  });
  function load() {
    setQuiet(false);
    return list.load();
  }
  return { ...list, load, isLoading: list.isLoading && !(isQuiet && list.rows.length) };
}

/** What the finder has found. It lies where the feed has its own rows, which are loaded anew then. */
export function useResults<Row extends Item, State extends Found<Row>>(feed: Feed<Row, State>) {
  const { actions, routeName, finder } = feed;
  const { getState } = useStore();
  const list = useFound(feed, finder.pause);
  useStart(() => list.load());
  // A link may have led straight to the feed, which goes on with this search.
  useCleanUp(actions.clean, () => getState().routeName.routeName === routeName);
  return list;
}
