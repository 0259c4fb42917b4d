import { useEffect, useEffectEvent, useState } from 'react';
import { usePagedList } from '../../components/lists/usePagedList';
import type { Id } from '../../core/records';
import { useSelector } from '../../state/hooks';
import profileItems, { getProfileItems, getProfileList } from '../../state/profileItems';
import type { ItemsTab } from './activityRules';
import { firstFilter } from './profileRules';

interface Start {
  tab: ItemsTab;
  filter?: string;
  isMine: boolean;
  isReady: boolean;
}

/** The gifts or wishes of a member, as one of the filters leaves them. */
export function useMemberItems(userId: Id = '', { isMine, isReady, ...start }: Start) {
  const items = useSelector((state) => getProfileItems(state, userId));
  const { summary } = items;
  const [shown, setShown] = useState({ tab: start.tab, filter: start.filter ?? '' });
  const list = usePagedList({
    rows: getProfileList(items, shown.tab, shown.filter),
    noMore: true,
    get(search = '') {
      const [tab, filter] = search.split(' ');
      return profileItems.getItems(userId, filter, tab);
    },
    query: () => String(userId),
  });

  function show(tab: ItemsTab, filter = firstFilter(tab, isMine, summary)) {
    setShown({ tab, filter });
    return list.load(`${tab} ${filter}`);
  }
  const begin = useEffectEvent(() => void show(start.tab, start.filter));
  useEffect(() => {
    if (isReady) begin();
  }, [isReady]);
  return { ...shown, summary, list, show, reload: () => show(shown.tab, shown.filter) };
}
