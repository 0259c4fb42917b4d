import { type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '../../components/basics/Loading';
import { SText } from '../../components/basics/SText';
import { useLoad } from '../../components/basics/useLoad';
import { Missing } from '../../components/dialogs/Missing';
import { ItemThumbnail } from '../../components/items/ItemThumbnail';
import type { Tile } from '../../components/items/tile';
import { listProps } from '../../components/lists/listProps';
import { MasonryGrid } from '../../components/lists/MasonryGrid';
import { type List, usePagedList } from '../../components/lists/usePagedList';
import type { Id, ProductRequest } from '../../core/records';
import { useFocus, useNavigation } from '../../navigation/screen';
import { useStore } from '../../state/hooks';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { toOpen } from './requestRules';
import { type Side, useRequestsFor } from './sides';

type Open = (request: ProductRequest, isOnlyOne: boolean) => void;
interface RequestList extends List<ProductRequest> {
  side: Side;
  open: Open;
  /** What they are about is no more. */
  isGone: boolean;
}

/**
 * Loads the requests for a gift, or the offers for a wish, and opens the only one at once; `wanted`
 * gives the one that the member has come for.
 */
export function useRequestList(
  side: Side,
  itemId: Id,
  open: Open,
  wanted?: () => { id: Id } | null | undefined,
): RequestList {
  const { isFocused } = useNavigation();
  const { getState } = useStore();
  const { load: loadItem, answer } = useLoad(() => side.kind.load({ id: itemId }));
  const list = usePagedList({
    rows: useRequestsFor(side, itemId),
    noMore: true,
    get: () => side.get(itemId),
  });
  const wasSeen = useRef(false);
  async function load() {
    const [isDone] = await Promise.all([list.load(), loadItem()]);
    if (!isDone || !isFocused()) return isDone;
    const loaded = side.held(getState()).filter((request) => side.isAbout(request, itemId));
    const found = toOpen(loaded, wanted?.(), wasSeen.current);
    wasSeen.current = true;
    if (found) open(found.request, found.isOnlyOne);
    return isDone;
  }
  useFocus(() => void load());
  return {
    ...list,
    side,
    open,
    load,
    retry: () => void load(),
    isGone: answer === 'gone',
  };
}

interface Props {
  list: RequestList;
  /** What it tells of the other member. */
  tileOf: (request: ProductRequest) => Partial<Tile>;
  /** Shows what is offered in place of the member. */
  showsGift?: { namePrefix: string };
  heading: { title: string; text: string };
  nothing: ReactElement;
  footer?: ReactElement;
}

/** The members who want a gift, or offer one for a wish. */
export function RequestGrid({ list, tileOf, showsGift, heading, nothing, footer }: Props) {
  const { navigate } = useNavigation();
  const { rows, side, open } = list;
  if (list.isGone) return <Missing type={side.kind.type} />;
  if (!rows.length && list.isLoading) return <Loading active opacity={1} />;
  return (
    <MasonryGrid
      {...listProps(list, nothing)}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ItemThumbnail
          data={{ ...item.user, chat: item.chat, price: item.price, ...tileOf(item) }}
          showProductPhoto={showsGift !== undefined}
          {...showsGift}
          notifications={item.chat.unread}
          submit={item.chat.seen ? () => navigate('Chat', { chatId: item.chat.id }) : undefined}
          onPress={() => open(item, false)}
        />
      )}
      ListHeaderComponent={
        rows.length ? (
          <View style={styles.heading}>
            <SText role="heading" cls="size20 bold mb5">
              {heading.title}
            </SText>
            <SText cls="secondary">{heading.text}</SText>
          </View>
        ) : undefined
      }
      {...(footer && { ListFooterComponent: footer })}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.lightergray },
  heading: { padding: Metrics.grid.baseSpacing },
});
