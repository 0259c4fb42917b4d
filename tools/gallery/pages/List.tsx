/*
 * Shows the paginated list with search, loading, failure and retry, without a server. useSample
 * imitates the list object that FlatListPaginated takes: it filters and slices a fixed set of
 * names, and timers stand for the waiting. Rows are derived on each render from the search term
 * and the page count, so only those two decide what is visible.
 */
import { useState } from 'react';
import { Box } from '../../../app/components/basics/Box';
import { SText } from '../../../app/components/basics/SText';
import { FlatListPaginated } from '../../../app/components/lists/FlatListPaginated';
import { NoResults } from '../../../app/components/lists/NoResults';
import { SkeletonUserGift } from '../../../app/components/lists/skeletons/SkeletonRows';
import { Avatar } from '../../../app/components/members/Avatar';
import { faces, gifts } from './photos';

/**
 * The running number makes each name unique, which List relies on when it uses the name as key.
 * Sixty names make three full pages.
 */
const all = Array.from({ length: 60 }, (_, at) => `${gifts[at % gifts.length]?.[0]} ${at}`);

/** Loads like the store: after a while, twenty rows a page. Every other page fails at first. */
function useSample() {
  const [{ searchTerm, pages, underWay, hasFailed }, set] = useState({
    searchTerm: '',
    pages: 1,
    underWay: 0,
    hasFailed: false,
  });
  // Matching is case-sensitive, and an empty term matches everything.
  const found = all.filter((name) => name.includes(searchTerm));
  const rows = found.slice(0, pages * 20);
  // Runs one load in two steps: it marks the page as under way, then settles it after 700 ms. For
  // example, loadMore on page 1 calls take(2, term, true), which ends with pages still 1 and
  // hasFailed set; retry then calls take(2), which succeeds and gives 40 rows.
  const take = (page: number, term = searchTerm, fails = false) => {
    // A first page sets pages to 0, which empties the rows during the wait; later pages keep the
    // rows already there.
    set({ searchTerm: term, pages: page === 1 ? 0 : pages, underWay: page, hasFailed: false });
    setTimeout(() => {
      set({ searchTerm: term, pages: fails ? pages : page, underWay: 0, hasFailed: fails });
    }, 700);
  };
  return {
    rows,
    searchTerm,
    noMore: rows.length === found.length,
    isLoading: underWay === 1,
    isLoadingMore: underWay > 1,
    hasFailed,
    isCurrent: () => true,
    // Resolves at once, before the timer has brought the rows.
    load: async (term = '') => {
      take(1, term);
      return true;
    },
    loadMore: () => {
      // Ignores calls during a load, after a failure and at the end of the list. After a failure
      // only retry or a new load goes on.
      if (!underWay && !hasFailed && rows.length < found.length) {
        // Only the step from page 1 to page 2 is made to fail; going on to page 3 succeeds
        // directly.
        take(pages + 1, searchTerm, pages === 1);
      }
    },
    retry: () => take(pages + 1),
  };
}

/**
 * The picture depends on the length of the name, so a row keeps its face however the list is
 * filtered.
 */
export const List = () => (
  <FlatListPaginated
    list={useSample()}
    searchPlaceholder="Buscar"
    keyExtractor={(name) => name}
    renderItem={({ item }) => (
      <Box types="row-top white pa-spacing hr-b" style={{ gap: 10 }}>
        <Avatar image={faces[item.length % 3]} />
        <SText>{item}</SText>
      </Box>
    )}
    ListSkeletonItemComponent={<SkeletonUserGift />}
    ListEmptyComponent={<NoResults text="Prueba con otra palabra" />}
  />
);
