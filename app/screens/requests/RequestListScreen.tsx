import { StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { Loading } from '../../components/basics/Loading';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { useLoad } from '../../components/basics/useLoad';
import { ItemThumbnail } from '../../components/items/ItemThumbnail';
import { ListItemV2 } from '../../components/lists/ListItemV2';
import { listProps } from '../../components/lists/listProps';
import { MasonryGrid } from '../../components/lists/MasonryGrid';
import { NoResults } from '../../components/lists/NoResults';
import { usePagedList } from '../../components/lists/usePagedList';
import { analytics } from '../../core/analytics/analytics';
import { type Id, type ProductRequest, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useFocus, useNavigation } from '../../navigation/screen';
import { useSelector, useStore } from '../../state/hooks';
import products from '../../state/products';
import type { RootState } from '../../state/root';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Missing } from '../item/Missing';
import { requestsOf, toOpen } from './requestRules';

const { trackEvent, events } = analytics;
const { giftProcess } = events;

/** The members who want one of the member's gifts. */
export default function RequestListScreen({ params }: ScreenProps<'RequestList'>) {
  const { navigate, replace, setParams, isFocused } = useNavigation<'RequestList'>();
  const giftId = params.product.id ?? '';
  const { getState } = useStore();
  const { load: loadGift, answer } = useLoad(() => products.getProduct(giftId));
  const requests = requestsOf(
    useSelector((state) => state.products.requests),
    giftId,
  );
  const list = usePagedList({
    rows: requests,
    noMore: true,
    get: () => products.getRequests(giftId),
  });

  async function load() {
    const [isDone] = await Promise.all([list.load(), loadGift()]);
    if (isDone && isFocused()) openTheOne();
    return isDone;
  }
  /** The member may have come for a certain request, or find but one. */
  function openTheOne() {
    const found = toOpen(requestsOf(getState().products.requests, giftId), params.request);
    if (params.request) setParams({ request: null });
    if (found) open(found.request, found.isOnlyOne);
  }
  function open({ id }: ProductRequest, isOnlyOne: boolean) {
    trackEvent(giftProcess.showRequest);
    const way = isOnlyOne ? replace : navigate;
    way('Request', { requestId: id, uniqueRequest: isOnlyOne });
  }
  useFocus(() => void load());

  if (answer === 'gone') return <Missing type="product" />;
  if (!requests.length && list.isLoading) return <Loading active opacity={1} />;
  const nothing = (
    <NoResults
      transparent
      hideText
      image="gifts"
      title={trans('requestList.numRequests', { count: 0 })}
    />
  );
  return (
    <MasonryGrid
      {...listProps({ ...list, load, retry: load }, nothing)}
      data={requests}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Requester request={item} onPress={() => open(item, false)} />}
      ListHeaderComponent={requests.length ? <Heading /> : undefined}
      ListFooterComponent={
        requests[0]?.chat.subject.product.overRequested ? <Further giftId={giftId} /> : undefined
      }
      style={styles.list}
    />
  );
}

const Heading = () => (
  <View style={styles.text}>
    <SText role="heading" cls="size20 bold mb5">
      {trans('requestList.headerTitle')}
    </SText>
    <SText cls="secondary">{trans('requestList.text')}</SText>
  </View>
);

function Requester({ request, onPress }: { request: ProductRequest; onPress: () => void }) {
  const { navigate } = useNavigation();
  const { user, price, wishId, status, chat } = request;
  return (
    <ItemThumbnail
      data={{
        ...user,
        chat,
        price,
        offering: Boolean(wishId),
        reserved: status === 'accepted',
      }}
      notifications={chat.unread}
      submit={chat.seen ? () => navigate('Chat', { chatId: chat.id }) : undefined}
      onPress={onPress}
    />
  );
}

/** A gift that very many want shows the best of them first: the giver may see more, or no more. */
function Further({ giftId }: { giftId: Id }) {
  const gift = useSelector(({ products: { product } }: RootState) =>
    sameId(product?.id, giftId) ? product : null,
  );
  const [send, isBusy] = useCommand({ tells: true });
  const isBlocked = Boolean(gift?.blockedRequests);
  function toggle() {
    trackEvent(giftProcess.blockedRequests, { blockedRequests: !isBlocked });
    send(products.updateBlockedRequests(!isBlocked));
  }
  function approve() {
    trackEvent(giftProcess.approveRequests);
    send(products.approveAllRequests(giftId));
  }
  return (
    <View style={styles.text}>
      <Box types="white rounded pa-spacing mb-spacing">
        <Box types="row-top" style={styles.info}>
          <LinearGradient style={styles.sign}>
            <Icon name="infoEmpty" size={16} color={Colors.white} />
          </LinearGradient>
          <SText cls="grow size14">{trans('requestList.tooManyRequests')}</SText>
        </Box>
        {gift && (
          <ListItemV2
            noWrapperStyle
            title={trans('requestList.blockMoreRequests')}
            checkbox
            checked={isBlocked}
            disabled={isBusy}
            onPressCheckbox={toggle}
          />
        )}
      </Box>
      <RoundButton
        types="outline semibold"
        text={trans('requestList.showMore')}
        busy={isBusy}
        onPress={approve}
      />
    </View>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  list: { backgroundColor: Colors.lightergray },
  text: { padding: baseSpacing },
  info: { gap: 10 },
  sign: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
  },
});
