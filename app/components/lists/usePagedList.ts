import type { UnknownAction } from '@reduxjs/toolkit';
import { useMemo, useState } from 'react';
import { noPages, type PagedRows } from '../../core/pagination';
import { useSelector } from '../../state/hooks';
import type { RootState } from '../../state/root';
import { useCommand } from '../basics/useCommand';
import { useNextPage } from './useNextPage';

interface Source<Row> {
  select: (state: RootState) => PagedRows<Row> | undefined;
  get: () => UnknownAction;
  loadMore: () => UnknownAction;
}
const nothing = noPages(0);

/** A paged list of the store as a screen needs it: its rows, how it stands, and what loads it. */
export function usePagedList<Row>({ select, get, loadMore }: Source<Row>) {
  const { ids, byId, pagination } = useSelector(select) ?? nothing;
  const [sendFirst, isLoading] = useCommand();
  const [sendNext, isLoadingMore] = useCommand();
  const [state, setState] = useState<'new' | 'loaded' | 'failed'>('new');
  async function load() {
    setState((await sendFirst(get())) ? 'loaded' : 'failed');
  }
  const next = useNextPage(async () => {
    if (ids.length === 0 || pagination.noMore || isLoading || isLoadingMore) return;
    if (!(await sendNext(loadMore()))) setState('failed');
  });
  const rows = useMemo(() => ids.map((id) => byId[id] as Row), [ids, byId]);
  return {
    rows,
    isLoading: isLoading || state === 'new',
    isLoadingMore,
    hasFailed: state === 'failed',
    load,
    loadMore: next,
  };
}
