import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useNow } from '../../components/basics/useNow';
import { Register } from '../../components/dialogs/Register';
import { ItemThumbnail } from '../../components/items/ItemThumbnail';
import { ListItemSeparator } from '../../components/lists/ListItemSeparator';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import { listProps } from '../../components/lists/listProps';
import { MasonryGrid } from '../../components/lists/MasonryGrid';
import { NoResults } from '../../components/lists/NoResults';
import { RefreshControl } from '../../components/lists/RefreshControl';
import { SkeletonDiscoverScreen } from '../../components/lists/skeletons/SkeletonListScreen';
import { SkeletonChatList } from '../../components/lists/skeletons/SkeletonRows';
import { usePagedList } from '../../components/lists/usePagedList';
import type { ActivityItem } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useFocus, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import requests, { getProductsByGroups, getWishesByGroups } from '../../state/requests';
import requestsV2 from '../../state/requestsV2';
import { Colors } from '../../theme/colors';
import { ChatRow } from './ChatRow';
import { type ChatList, chatLists, detailOf, targetOf } from './chatLists';

/** What the member is in touch about with others: one of the tabs with gifts or with wishes. */
export default function ChatListScreen() {
  const { routeName } = useNavigation();
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  if (isGuest) return <Register />;
  const list = chatLists[routeName as keyof typeof chatLists];
  return list.slice === 'requests' ? <Rows list={list} /> : <Tiles list={list} />;
}

/** The chats in sections. */
function Rows({ list }: { list: ChatList }) {
  const sections = useSelector(list.side === 'Products' ? getProductsByGroups : getWishesByGroups);
  const { list: chats, refreshControl } = useChats(list, sections);
  const now = useNow();
  if (chats.isLoading && !sections.length) return <SkeletonChatList />;
  return (
    <SectionList
      {...listProps(chats, <NoResults title={trans('sorry')} />)}
      refreshControl={refreshControl}
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section }) => (
        <ListSectionHeader uppercase title={trans(`chats.sections.${section.title}`)} />
      )}
      renderItem={({ item }) => (item.product ? <ChatRow {...item} now={now} /> : null)}
      ItemSeparatorComponent={ListItemSeparator}
      style={styles.list}
    />
  );
}

/** The gifts or wishes with running exchanges. */
function Tiles({ list }: { list: ChatList }) {
  const isOfGifts = list.side === 'Products';
  const items = useSelector(({ requestsV2 }) =>
    isOfGifts ? requestsV2.products : requestsV2.wishes,
  );
  const { list: chats, refreshControl } = useChats(list, items);
  if (chats.isLoading && !items.length) {
    return (
      <>
        <View style={styles.top} />
        <SkeletonDiscoverScreen />
      </>
    );
  }
  return (
    <MasonryGrid
      {...listProps(chats, <NoItems side={list.side} />)}
      refreshControl={refreshControl}
      data={items}
      keyExtractor={({ type, id }) => `${type} ${id}`}
      renderItem={isOfGifts ? drawGift : drawWish}
      ListHeaderComponent={<View style={styles.top} />}
      style={styles.list}
    />
  );
}

const drawGift = ({ item }: { item: ActivityItem }) => <ChatTile item={item} side="Products" />;
const drawWish = ({ item }: { item: ActivityItem }) => <ChatTile item={item} side="Wishes" />;

function ChatTile({ item, side }: { item: ActivityItem; side: ChatList['side'] }) {
  const { navigate } = useNavigation();
  const { price, defaultImage, title, reserved, multiple, photo, lastChatId } = item;
  const open = {
    RequestList: () => navigate('RequestList', { product: item }),
    OffersList: () => navigate('OffersList', { wish: item }),
    Chat: () => lastChatId && navigate('Chat', { chatId: lastChatId }),
  };
  return (
    <ItemThumbnail
      data={{
        price,
        defaultImage,
        name: title,
        picture: photo,
        detail: detailOf(item, side),
        ...(side === 'Products' && { reserved, multiple }),
      }}
      notifications={item.notifications}
      onPress={open[targetOf(item, side)]}
    />
  );
}

const invitations = {
  Products: { texts: 'chat.emptyList.gift', publish: 'PublishProductIndex' },
  Wishes: { texts: 'chat.emptyList.wish', publish: 'PublishWishIndex' },
} as const;

function NoItems({ side }: { side: ChatList['side'] }) {
  const { navigate } = useNavigation();
  const { texts, publish } = invitations[side];
  return (
    <NoResults
      hideImage
      {...titled(texts)}
      btnOk={trans(`${texts}.action`)}
      action={() => navigate(publish)}
    />
  );
}

/** One of the lists, loaded whenever it comes into view. */
function useChats<Row>({ slice, side, refresh }: ChatList, rows: Row[]) {
  const { noMore } = useSelector((state) => state[slice][`pagination${side}`]);
  const loadMore = { requests, requestsV2 }[slice][`loadMore${side}`];
  const list = usePagedList({ rows, noMore, get: () => refresh(), loadMore: () => loadMore() });
  useFocus(() => void list.load());

  const [isPulled, setPulled] = useState(false);
  const pull = () => {
    setPulled(true);
    list.load().then(() => setPulled(false));
  };
  return { list, refreshControl: <RefreshControl refreshing={isPulled} onRefresh={pull} /> };
}

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.background },
  top: { height: 15 },
});
