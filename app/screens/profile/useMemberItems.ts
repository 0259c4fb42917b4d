import { useEffectEvent, useLayoutEffect, useState } from 'react';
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
  /** All is known that the first filter depends on. */
  isReady: boolean;
}
interface Shown {
  tab: ItemsTab;
  /** Nothing is loaded before there is one. */
  filter?: string;
}

/** The gifts or wishes of a member, as one of the filters leaves them. */
export function useMemberItems(userId: Id = '', { isMine, isReady, ...start }: Start) {
  const items = useSelector((state) => getProfileItems(state, userId));
  const { summary } = items;
  const [shown, setShown] = useState<Shown>({ tab: start.tab });
  const { tab, filter } = shown;
  const list = usePagedList({
    rows: getProfileList(items, tab, filter),
    noMore: true,
    get: () => profileItems.getItems(userId, filter, tab),
    query: () => `${userId} ${tab} ${filter}`,
  });

  const show = (next: ItemsTab, chosen = firstFilter(next, isMine, summary)) =>
    setShown({ tab: next, filter: chosen });
  if (isReady && filter === undefined) show(tab, start.filter);
  const load = useEffectEvent(() => void list.load());
  // Also when the same is chosen again. No frame shows what the store holds of an earlier visit.
  useLayoutEffect(() => {
    if (shown.filter !== undefined) load();
  }, [shown]);
  return {
    tab,
    filter: filter ?? '',
    summary,
    list,
    show,
    reload: () => setShown((now) => ({ ...now })),
  };
}
