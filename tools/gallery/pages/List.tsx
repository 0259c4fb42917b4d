import { useState } from 'react';
import { Box } from '../../../app/components/basics/Box';
import { SText } from '../../../app/components/basics/SText';
import { FlatListPaginated } from '../../../app/components/lists/FlatListPaginated';
import { NoResults } from '../../../app/components/lists/NoResults';
import { SkeletonUserGift } from '../../../app/components/lists/skeletons/SkeletonRows';
import { Avatar } from '../../../app/components/members/Avatar';
import { PAGINATION, paginationStartFetching } from '../../../app/core/pagination';
import { faces, gifts } from './photos';

const all = Array.from({ length: 60 }, (_, at) => `${gifts[at % gifts.length]?.[0]} ${at}`);

/** Answers like the store: after a while, twenty rows a page. */
function useRows() {
  const [rows, setRows] = useState(all.slice(0, 20));
  const [pagination, setPagination] = useState(PAGINATION({ status: 'IDLE', total: 60 }));
  function fetch({ searchTerm, page = 1 }: { searchTerm?: string; page?: number }) {
    setPagination(paginationStartFetching(pagination, { searchTerm, page }));
    setTimeout(() => {
      const found = all.filter((name) => name.includes(searchTerm ?? ''));
      setRows(found.slice(0, page * 20));
      const status = found.length > page * 20 ? 'IDLE' : 'EVERYTHING_LOADED';
      setPagination((before) => ({ ...before, status }));
    }, 700);
  }
  return { rows, pagination, fetch };
}

export function List() {
  const { rows, pagination, fetch } = useRows();
  return (
    <FlatListPaginated
      data={rows}
      pagination={pagination}
      onFetch={fetch}
      keyExtractor={(name) => name}
      renderItem={({ item }) => (
        <Box types="row-top white pa-spacing hr-b" style={{ gap: 10 }}>
          <Avatar image={faces[item.length % 3]} />
          <SText>{item}</SText>
        </Box>
      )}
      ListSkeletonItemComponent={<SkeletonUserGift />}
      ListSearchNoResultsComponent={<NoResults text="Prueba con otra palabra" />}
    />
  );
}
