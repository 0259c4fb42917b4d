import { useEffect, useEffectEvent, useRef } from 'react';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import { useFocus } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { useStore } from '../../state/hooks';
import { queryOf } from './feedRules';
import type { Feed, Found, Item } from './feeds';

/** The rows of a feed, loaded anew on a return with another search than they answer. */
export function useFeed<Row extends Item, State extends Found<Row>>(feed: Feed<Row, State>) {
  const { actions, isFirst, select } = feed;
  const { getState } = useStore();
  const list = usePagedList({
    ...useRows<Row>(select),
    get: actions.get,
    loadMore: actions.loadMore,
    query: () => queryOf(select(getState()).search, getMainAddress(getState())),
    pause: 1000,
  });
  const start = useEffectEvent(() => isFirst && list.load());
  useEffect(() => void start(), []);
  const isAsked = useRef(isFirst);
  useFocus(() => {
    const isUnderWay = list.isLoading && isAsked.current;
    isAsked.current = true;
    if (!list.isCurrent() || !(list.rows.length || isUnderWay)) list.load();
  });
  return list;
}
