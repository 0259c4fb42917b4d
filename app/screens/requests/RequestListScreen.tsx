import { StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { ListItemV2 } from '../../components/lists/ListItemV2';
import { NoResults } from '../../components/lists/NoResults';
import { analytics } from '../../core/analytics/analytics';
import { type Id, type ProductRequest, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import products from '../../state/products';
import type { RootState } from '../../state/root';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { RequestGrid, useRequestList } from './RequestGrid';
import { giftRequests } from './sides';

const { trackEvent, events } = analytics;
const { giftProcess } = events;

/** The members who want one of the member's gifts. */
export default function RequestListScreen({ params }: ScreenProps<'RequestList'>) {
  const { push, replace, setParams } = useNavigation<'RequestList'>();
  const giftId = params.product.id ?? '';
  function open({ id }: ProductRequest, isOnlyOne: boolean) {
    trackEvent(giftProcess.showRequest);
    const way = isOnlyOne ? replace : push;
    way('Request', { requestId: id, uniqueRequest: isOnlyOne });
  }
  /** The member may have come for a certain request, once. */
  function takeWanted() {
    const { request } = params;
    if (request) setParams({ request: null });
    return request;
  }
  const list = useRequestList(giftRequests, giftId, open, takeWanted);
  return (
    <RequestGrid
      list={list}
      tileOf={({ wishId, status }) => ({
        offering: Boolean(wishId),
        reserved: status === 'accepted',
      })}
      heading={{ title: trans('requestList.headerTitle'), text: trans('requestList.text') }}
      nothing={
        <NoResults
          transparent
          hideText
          image="gifts"
          title={trans('requestList.numRequests', { count: 0 })}
        />
      }
      footer={
        list.rows[0]?.chat.subject.product.overRequested ? <Further giftId={giftId} /> : undefined
      }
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
