/*
 * Draws the rows of a paged list together with its search bar, and chooses what stands there while
 * rows are missing. Text typed in the bar goes through `useSearch`, which decides when to search;
 * the search then scrolls to the top and calls `list.load`. The rows and the current search term
 * come back through `list`, and from them each render works out whether to show placeholders, the
 * list or one of the two empty notices.
 */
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
import { Colors } from '../../theme/colors';
import { Loading } from '../basics/Loading';
import { InputBar } from '../forms/InputBar';
import { ListFooter, listProps } from './listProps';
import type { List } from './usePagedList';

type Slot = ReactElement | (() => ReactElement);
/**
 * Lets a slot be given as an element or as a function that makes one.
 */
const fill = (slot?: Slot) => (typeof slot === 'function' ? slot() : slot);

/**
 * Left out are the props that this component fills itself or takes in a narrower form.
 */
type Props<Row> = Omit<
  ComponentProps<typeof FlatList<Row>>,
  'ref' | 'data' | 'ListHeaderComponent' | 'ListFooterComponent' | 'ListEmptyComponent'
> & {
  ref?: Ref<{ scrollToTop: () => void }>;
  list: List<Row>;
  /** Of the search bar. Without it there is none, for a list whose commands take no search. */
  searchPlaceholder?: string;
  /** Searches a second after the last letter, instead of at the return key. */
  searchWhilstTextChanges?: boolean;
  /** Keeps the search bar above a list that has nothing to search. */
  inputBarAlwaysShown?: boolean;
  ListHeaderComponent?: Slot;
  ListFooterComponent?: Slot;
  ListLoadingComponent?: Slot;
  /** A row of the first load. */
  ListSkeletonItemComponent?: Slot;
  ListSkeletonNumItems?: number;
  /**
   * Also stands in for a search without results if no component is given for that.
   */
  ListEmptyComponent: ReactElement;
  ListSearchNoResultsComponent?: ReactElement;
};

/** A list that comes in pages, under a bar that searches it if it can be searched. */
export function FlatListPaginated<Row>({
  ref,
  list,
  searchPlaceholder,
  searchWhilstTextChanges = false,
  inputBarAlwaysShown = false,
  ListHeaderComponent,
  ListFooterComponent,
  ListLoadingComponent,
  ListSkeletonItemComponent,
  ListSkeletonNumItems = 10,
  ListEmptyComponent,
  ListSearchNoResultsComponent = ListEmptyComponent,
  ...props
}: Props<Row>) {
  // Null while placeholders stand in for the list, so `scrollToTop` then does nothing.
  const drawn = useRef<FlatList<Row>>(null);
  const scrollToTop = () => drawn.current?.scrollToOffset({ offset: 0, animated: false });
  useImperativeHandle(ref, () => ({ scrollToTop }));
  const { typed, type, search } = useSearch(searchWhilstTextChanges, (searchTerm) => {
    scrollToTop();
    list.load(searchTerm);
  });

  // `searchTerm` is what the list was loaded with; `typed` may already be ahead of it.
  const { rows, searchTerm, isLoading } = list;
  const hasRows = rows.length > 0;
  // Nothing there and nothing searched for. A search without results does not count, so it keeps
  // the header and the bar.
  const isEmpty = !searchTerm && !hasRows;
  const header = isEmpty ? undefined : fill(ListHeaderComponent);
  const footer = (
    <>
      {fill(ListFooterComponent)}
      <ListFooter list={list} />
    </>
  );

  let content: ReactNode;
  // Only a load without rows gets here; with rows on screen the list stays while it loads.
  if (isLoading && !hasRows) {
    // This and the next line return without the frame and the bar. What was typed survives, as its
    // state lives in this component and not in the bar.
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
    // Order matters: the caller's props may override `listProps` and the threshold, but not the
    // ref, the rows, the header or the footer set after them.
    content = (
      <FlatList
        {...listProps(list, searchTerm ? ListSearchNoResultsComponent : ListEmptyComponent)}
        onEndReachedThreshold={0.2}
        {...props}
        ref={drawn}
        data={rows}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        contentContainerStyle={[styles.content, props.contentContainerStyle]}
      />
    );
  }
  // The white ground is for a search that has no rows, be it loading or done.
  return (
    <View style={[styles.frame, !isEmpty && !hasRows && styles.white]}>
      {searchPlaceholder && (!isEmpty || inputBarAlwaysShown) && (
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
  // Stops a waiting search from starting once the list is gone.
  useEffect(() => () => clearTimeout(pause.current), []);
  // Searches at once and drops a waiting search, so the same text is not searched twice. Empty
  // text becomes `undefined`, which means no search.
  function search(text: string) {
    clearTimeout(pause.current);
    setTyped(text);
    start(text || undefined);
  }
  // Each change cancels the pause before it. Without `whileTyping` only the text changes, and the
  // return key has to call `search`.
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
  frame: { flex: 1, paddingTop: 4, backgroundColor: Colors.lightergray },
  white: { backgroundColor: Colors.white },
  skeleton: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1 },
});
