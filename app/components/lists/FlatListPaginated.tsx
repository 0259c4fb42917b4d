import {
  type ComponentProps,
  Fragment,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { DEFAULT_PAGINATION, type Pagination } from '../../core/pagination';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Loading } from '../basics/Loading';
import { InputBar } from '../forms/InputBar';
import { InfiniteLoading } from './InfiniteLoading';
import { RefreshControl } from './RefreshControl';

type Slot = ReactElement | (() => ReactElement);
const fill = (slot?: Slot) => (typeof slot === 'function' ? slot() : slot);

export type FlatListPaginatedHandle = {
  scrollToTop: () => void;
  /** For the screen to call whenever it comes into focus. */
  refresh: () => void;
};

type Props<Row> = Omit<
  ComponentProps<typeof FlatList<Row>>,
  'ref' | 'data' | 'ListHeaderComponent' | 'ListFooterComponent' | 'ListEmptyComponent'
> & {
  ref?: Ref<FlatListPaginatedHandle>;
  data?: Row[];
  pagination?: Pagination;
  /** Asks the owner for rows; without a `page` it is a new search. */
  onFetch: (wanted: { searchTerm?: string; page?: number }) => void;
  searchPlaceholder?: string;
  /** Searches a second after the last letter, instead of at the return key. */
  searchWhilstTextChanges?: boolean;
  /** Keeps the search bar above a list that has nothing to search. */
  inputBarAlwaysShown?: boolean;
  InitialComponent?: Slot;
  ListHeaderComponent?: Slot;
  ListFooterComponent?: Slot;
  ListLoadingComponent?: Slot;
  /** A row of the first load. */
  ListSkeletonItemComponent?: Slot;
  ListSkeletonNumItems?: number;
  ListInfiniteLoadingComponent?: Slot;
  ListEmptyComponent?: ReactElement;
  ListSearchNoResultsComponent?: ReactElement;
  ListErrorComponent?: ReactElement;
};

/** A list that the store loads page by page, under a bar that searches it. */
export function FlatListPaginated<Row>({
  ref,
  data = [],
  pagination = DEFAULT_PAGINATION,
  onFetch,
  searchPlaceholder = trans('search.placeholder'),
  searchWhilstTextChanges = false,
  inputBarAlwaysShown = false,
  InitialComponent,
  ListHeaderComponent,
  ListFooterComponent,
  ListLoadingComponent,
  ListSkeletonItemComponent,
  ListSkeletonNumItems = 10,
  ListInfiniteLoadingComponent,
  ListEmptyComponent,
  ListSearchNoResultsComponent = ListEmptyComponent,
  ListErrorComponent,
  ...props
}: Props<Row>) {
  const list = useRef<FlatList<Row>>(null);
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  const { typed, type, search } = useSearch(searchWhilstTextChanges, (searchTerm) => {
    scrollToTop();
    onFetch({ searchTerm });
  });

  const { status, searchTerm, page } = pagination;
  const isFirstLoad = status === 'INITIAL' || status === 'FETCHING';
  const isEmpty = status !== 'REFRESHING' && !searchTerm && !data.length;

  const refresh = () => onFetch({ searchTerm: typed || undefined, page: 1 });
  // What is being typed isn't yet what the list shows.
  const fetchMore = () => onFetch({ searchTerm, page: page + 1 });
  useImperativeHandle(ref, () => ({ scrollToTop, refresh: () => isFirstLoad || refresh() }));

  const header = isEmpty ? undefined : fill(ListHeaderComponent);
  const footer = (
    <>
      {fill(ListFooterComponent)}
      {status === 'FETCHING_MORE' &&
        (fill(ListInfiniteLoadingComponent) ?? <InfiniteLoading active style={styles.more} />)}
    </>
  );

  let content: ReactNode;
  if (InitialComponent && status === 'INITIAL') {
    content = fill(InitialComponent);
  } else if (isFirstLoad) {
    if (ListLoadingComponent) return fill(ListLoadingComponent);
    if (!ListSkeletonItemComponent) return <FullLoading />;
    content = (
      <View pointerEvents="none" style={styles.skeleton}>
        {header}
        {Array.from({ length: ListSkeletonNumItems }, (_, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: all are alike
          <Fragment key={row}>{fill(ListSkeletonItemComponent)}</Fragment>
        ))}
        {footer}
      </View>
    );
  } else {
    const noRows = searchTerm ? ListSearchNoResultsComponent : ListEmptyComponent;
    content = (
      <FlatList
        onEndReachedThreshold={0.2}
        {...props}
        ref={list}
        data={data}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        ListEmptyComponent={status === 'ERROR' ? ListErrorComponent : noRows}
        contentContainerStyle={[styles.content, props.contentContainerStyle]}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        onEndReached={status === 'IDLE' ? fetchMore : undefined}
      />
    );
  }
  return (
    <View style={[styles.frame, !isEmpty && !data.length && styles.white]}>
      {(!isEmpty || inputBarAlwaysShown) && (
        <InputBar
          label={searchPlaceholder}
          icon={typed ? 'delete' : 'magnifier'}
          iconSize={typed ? 22 : 27}
          autoCapitalize="none"
          value={typed}
          onChangeText={type}
          onSubmit={searchWhilstTextChanges ? undefined : () => search(typed)}
          onPressIcon={typed ? () => search('') : undefined}
        />
      )}
      {content}
    </View>
  );
}

/** The text in the search bar, and the search for it, a second after the last letter if wished. */
function useSearch(whileTyping: boolean, start: (term?: string) => void) {
  const [typed, setTyped] = useState('');
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);
  function search(text: string) {
    clearTimeout(pause.current);
    setTyped(text);
    start(text || undefined);
  }
  function type(text: string) {
    setTyped(text);
    clearTimeout(pause.current);
    if (whileTyping) pause.current = setTimeout(() => search(text), 1000);
  }
  return { typed, type, search };
}

const FullLoading = () => (
  <View style={styles.skeleton}>
    <Loading active opacity={1} />
  </View>
);

const styles = StyleSheet.create({
  frame: { flex: 1, paddingTop: 20, backgroundColor: Colors.lightergray },
  white: { backgroundColor: Colors.white },
  skeleton: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1 },
  more: { backgroundColor: 'transparent' },
});
