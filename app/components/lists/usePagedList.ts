import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import type { PagedRows } from '../../core/pagination';
import { useSelector } from '../../state/hooks';
import type { RootState } from '../../state/root';
import { useCommand } from '../basics/useCommand';
import { useNextPage } from './useNextPage';

interface Source<Row> {
  /** What the store holds; `useRows` reads it from a slice that is a paged list. */
  rows: Row[];
  noMore: boolean;
  /** The commands that load the first page and the next one. */
  get: (searchTerm?: string) => UnknownAction;
  loadMore?: (searchTerm?: string) => UnknownAction;
  /** Names the search that the store holds for the list: rows that answer another one don't show. */
  query?: () => string;
  /** Between two pages, in milliseconds. */
  pause?: number;
}

/** A list of the store as its screen draws it. */
export interface List<Row> {
  rows: Row[];
  /** The first page is on its way, or hasn't been asked for yet. */
  isLoading: boolean;
  isLoadingMore: boolean;
  /** The page asked for last didn't come. */
  hasFailed: boolean;
  noMore: boolean;
  /** What was searched for last. */
  searchTerm?: string;
  /** False once the search in the store is another one than the list was loaded for. */
  isCurrent: () => boolean;
  /** Loads the list anew. */
  load: (searchTerm?: string) => Promise<boolean>;
  /** Loads the next page, if there is one; one that has failed waits for `retry`. */
  loadMore: () => void;
  retry: () => void;
}

type Page = 'first' | 'next';

/**
 * All that a screen needs of a list that comes in pages, whatever goes wrong with one:
 *
 *     const friends = usePagedList({
 *       ...useRows((state) => state.friends.instances[routeKey]),
 *       get: () => friendsActions.get(routeKey, userId),
 *       loadMore: () => friendsActions.loadMore(routeKey, userId),
 *     });
 *     useFocus(() => void friends.load());
 *     return <FlatList {...listProps(friends, <NoFriends />)} renderItem={…} />;
 */
export function usePagedList<Row>({
  get,
  loadMore: getNext,
  query,
  pause,
  ...held
}: Source<Row>): List<Row> {
  const [send] = useCommand();
  const searchFor = (searchTerm = '') => ({ searchTerm, key: `${query?.()} ${searchTerm}` });
  const [first] = useState(searchFor);
  /** The newest search, and the one that the rows in the store answer. */
  const asked = useRef(first);
  const answered = useRef(query ? undefined : first.key);
  const [searchTerm, setSearchTerm] = useState('');
  const [isStale, setStale] = useState(Boolean(query));
  const [underWay, setUnderWay] = useState<Page | undefined>('first');
  const [failed, setFailed] = useState<Page>();

  async function take(page: Page, command: UnknownAction) {
    const { current } = asked;
    setUnderWay(page);
    setFailed(undefined);
    const isDone = (await send(command)) !== false;
    // The list has been asked for anew meanwhile.
    if (current !== asked.current) return false;
    setUnderWay(undefined);
    if (!isDone) setFailed(page);
    return isDone;
  }
  async function load(term?: string) {
    const mine = searchFor(term);
    asked.current = mine;
    setSearchTerm(mine.searchTerm);
    setStale(mine.key !== answered.current);
    const isDone = await take('first', get(term));
    if (isDone) {
      answered.current = mine.key;
      setStale(false);
    }
    return isDone;
  }
  const isCurrent = () => asked.current.key === searchFor(asked.current.searchTerm).key;
  function loadNext() {
    // What has been typed since, and not been sent, is another search.
    if (getNext && !underWay && isCurrent()) {
      take('next', getNext(asked.current.searchTerm || undefined));
    }
  }
  const nextPage = useNextPage(loadNext, pause);

  const rows = isStale ? none : held.rows;
  const canLoadMore = rows.length > 0 && !held.noMore && !underWay && !failed;
  /** A list tells its end only once, also while a page is under way; an empty one has none. */
  const isAtEnd = useRef(false);
  function loadMore() {
    isAtEnd.current = underWay !== undefined && rows.length > 0;
    if (canLoadMore) nextPage();
  }
  useEffect(() => {
    if (isAtEnd.current && canLoadMore) loadMore();
  });
  return {
    rows,
    noMore: held.noMore,
    searchTerm,
    isLoading: underWay === 'first',
    isLoadingMore: underWay === 'next',
    hasFailed: failed !== undefined,
    isCurrent,
    load,
    loadMore,
    retry: () => void (failed === 'next' ? loadNext() : load(searchTerm || undefined)),
  };
}
const none: never[] = [];

/** The rows of a slice that is a paged list, or of one of several lists in a slice. */
export function useRows<Row>(select: (state: RootState) => PagedRows<Row> | undefined) {
  const list = useSelector(select);
  const rows = list?.ids.map((id) => list.byId[id] as Row) ?? none;
  return { rows, noMore: list?.pagination.noMore ?? false };
}
