import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Carousel, fadePanels, Panel, type PanelButton } from '../../components/basics/FootPanel';
import { useCommand } from '../../components/basics/useCommand';
import { UserResume } from '../../components/members/UserResume';
import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import global from '../../core/global';
import { type ProductRequest, sameId } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useFocus, useHeader, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import products from '../../state/products';
import requests from '../../state/requests';
import { acceptedPage, rejectedPage } from './answeredPages';
import { deadlineOf, isTaken } from './requestRules';
import { giftRequests, useRequestsFor } from './sides';
import { useShown } from './useShown';

const { trackEvent, events } = analytics;
const { giftProcess } = events;

/** One of the members who want a gift, as its owner sees them. */
export default function RequestScreen({ params }: ScreenProps<'Request'>) {
  const { requestId, uniqueRequest } = params;
  const { setParams } = useNavigation<'Request'>();
  const dispatch = useDispatch();
  const giftId = useSelector(
    ({ products }) =>
      products.requests.find(({ id }) => sameId(id, requestId))?.chat.subject.product.id,
  );
  const all = useRequestsFor(giftRequests, giftId);
  const { shown, ...ways } = useShown(giftRequests, all, requestId, (id) =>
    setParams({ requestId: id }),
  );

  // One of the two may have ended it since, as in the chat.
  useFocus(() => void (giftId && dispatch(products.getRequests(giftId))));

  if (!shown) return null;
  return <Requester key={shown.id} request={shown} isAlone={uniqueRequest} {...ways} />;
}

interface Props extends Omit<ReturnType<typeof useShown>, 'shown'> {
  request: ProductRequest;
  /** Nobody else wants the gift. */
  isAlone?: boolean;
}

function Requester({ request, ...props }: Props) {
  const { id, user, message, wishId } = request;
  const dispatch = useDispatch();
  // The back-end calls it seen from now on, but the member is still looking.
  const [seen] = useState(request.seen);
  useHeader({
    title: trans(wishId ? 'requestList.requester.offerTitle' : 'requestList.requester.title', {
      name: user.name,
    }),
  });
  useEffect(() => {
    if (!seen) dispatch(requests.seen(id));
  }, [dispatch, id, seen]);
  return (
    <Box types="grow white">
      <ScrollView>
        <UserResume user={user} message={message} showHistory showRewards />
      </ScrollView>
      <Choices request={request} seen={seen} {...props} />
    </Box>
  );
}

/** What the giver can do about the request, and the way to the others. */
function Choices(props: Props & { seen?: boolean }) {
  const { request, seen = false, isAlone, left, right, moveOn } = props;
  const { id, user, chat, status, wishId } = request;
  const gift = chat.subject.product;
  const dispatch = useDispatch();
  const { isFocused, navigate, push, setParams } = useNavigation<'Request'>();
  const [send, isSending] = useCommand({ tells: true });
  const [panel, setPanel] = useState(isAlone && !seen && !wishId ? 'first' : '');

  function show(next: typeof panel) {
    fadePanels();
    setPanel(next);
  }
  function moveTo(other: ProductRequest | undefined, event: AnalyticsEvent) {
    if (!other) return undefined;
    return () => {
      trackEvent(event);
      setParams({ requestId: other.id });
    };
  }

  function openProfile() {
    trackEvent(giftProcess.clickRequestProfile);
    push('Profile', { profile: { id: user.id } });
  }
  function openChat() {
    trackEvent(giftProcess.clickRequestChat);
    navigate('Chat', { chatId: chat.id });
    setPanel('');
  }
  async function give() {
    if (!(await send(requests.accept(id, { productId: gift.id })))) return;
    trackEvent(giftProcess.acceptRequest);
    setPanel('');
    if (isFocused()) dispatch(global.modalRequest(acceptedPage(request)));
  }
  async function reject(reason: string, alreadyGiven: boolean, system: boolean) {
    const data = { message: reason, productId: gift.id, system };
    if (!(await send(requests.reject(id, data)))) return false;
    moveOn();
    trackEvent(giftProcess.discardRequest, { message: reason });
    if (alreadyGiven) dispatch(global.modalRequest(rejectedPage(gift, 'request')));
    return true;
  }
  function discard() {
    trackEvent(giftProcess.clickDiscardRequest);
    navigate('RequestReject', {
      request,
      onSubmit: (reason, alreadyGiven, _, system) => reject(reason, alreadyGiven, system),
    });
  }

  if (panel === 'first') {
    return <Panel {...titled('requestList.requester.uniqueRequest')} onClose={() => show('')} />;
  }
  if (panel === 'options') {
    const canGive = status === 'requested' && !isTaken(request, gift);
    const buttons: PanelButton[] = [
      { text: trans('requestList.requester.profile'), onPress: openProfile },
      { text: trans('requestList.requester.discard'), onPress: discard },
      { text: trans('requestList.requester.chat'), onPress: openChat, isMain: !canGive },
    ];
    if (canGive) {
      const text = trans('requestList.requester.give');
      buttons.push({ text, onPress: give, isMain: true, busy: isSending });
    }
    return (
      <Panel
        title={trans(wishId ? 'requestList.requester.offer' : 'requestList.requester.request')}
        text={deadlineOf(request)}
        onClose={() => show('')}
        buttons={buttons}
      />
    );
  }
  return (
    <Carousel
      text={trans(seen ? 'requestList.requester.chat' : 'requestList.requester.options')}
      onPress={seen ? openChat : () => show('options')}
      isAlone={isAlone}
      onLeft={moveTo(left, giftProcess.showLeftRequest)}
      onRight={moveTo(right, giftProcess.showRightRequest)}
    />
  );
}
