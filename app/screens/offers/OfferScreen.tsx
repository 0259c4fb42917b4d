/*
 * Shows one offer at a time and lets the member move to its neighbours, reject it, look at the
 * gift, ask for it or open the chat. OfferScreen loads the offers and waits for them, Offers picks
 * the one to show, and Offer displays it with either the Carousel or the Options panel at its
 * foot. Which offer is shown lives in the route's offerId: moving sets that param, and the render
 * that follows picks the new offer. The offer's status decides whether the panel's main button
 * asks for the gift or opens the chat.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Carousel, fadePanels, Panel } from '../../components/basics/FootPanel';
import { Loading } from '../../components/basics/Loading';
import { useCommand } from '../../components/basics/useCommand';
import { useLoad } from '../../components/basics/useLoad';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { UserResume } from '../../components/members/UserResume';
import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import { filled } from '../../core/dialogs/dialog';
import global from '../../core/global';
import { photoOf, smallFaceOf } from '../../core/pictures';
import type { Id, ProductRequest } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useFocus, useHeader, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import requests from '../../state/requests';
import wishes from '../../state/wishes';
import { rejectedPage } from '../requests/answeredPages';
import { daysLeft } from '../requests/requestRules';
import { useRequestsFor, wishOffers } from '../requests/sides';
import { useShown } from '../requests/useShown';

const { trackEvent, events } = analytics;
const { wishProcess } = events;

/** One of the gifts that were offered for a wish of the member's. */
export default function OfferScreen({ params }: ScreenProps<'Offer'>) {
  const { wishId } = params;
  const offers = useRequestsFor(wishOffers, wishId);
  const { load, answer, hasFailed } = useLoad(() => wishes.getOffers(wishId));
  // One of the two may have ended it since, as in the chat.
  useFocus(load);
  // Offers that are already in the state are shown at once, while a fresh load may still be
  // running. An answer counts too, even if it brought no offers; in that case Offers has nothing
  // to show and the screen stays blank instead of loading on.
  if (offers.length || answer) return <Offers offers={offers} {...params} />;
  return hasFailed ? <LoadFailed onRetry={load} /> : <Loading active opacity={1} />;
}

type Params = ScreenProps<'Offer'>['params'];

function Offers({ offers, offerId, uniqueOffer }: Params & { offers: ProductRequest[] }) {
  const { setParams } = useNavigation<'Offer'>();
  // Writes to the params of this same screen, so moving between offers adds no screen to go back
  // through.
  const show = (id: Id) => setParams({ offerId: id });
  const { shown: offer, left, right, moveOn } = useShown(wishOffers, offers, offerId, show);
  if (!offer) return null;
  // Builds the handler for one direction. Without a neighbour it returns undefined, so that onLeft
  // or onRight is missing; with one, a press tracks the direction and the showing, then changes
  // the param.
  function moveTo(other: ProductRequest | undefined, event: AnalyticsEvent) {
    if (!other) return undefined;
    return () => {
      trackEvent(event);
      trackEvent(wishProcess.showOffer);
      show(other.id);
    };
  }
  // The key gives each offer its own Offer instance. Moving from one to another mounts a new one,
  // so an open options panel doesn't carry over.
  return (
    <Offer
      key={offer.id}
      offer={offer}
      isAlone={uniqueOffer}
      onRejected={moveOn}
      onLeft={moveTo(left, wishProcess.showLeftOffer)}
      onRight={moveTo(right, wishProcess.showRightOffer)}
    />
  );
}

interface Props {
  offer: ProductRequest;
  /**
   * Called after the server has accepted a rejection, to leave the rejected offer.
   */
  onRejected: () => void;
  /** There is no other one. */
  isAlone?: boolean;
  onLeft?: () => void;
  onRight?: () => void;
}

/**
 * What is left in ways, namely isAlone, onLeft and onRight, goes to the Carousel as it is.
 */
function Offer({ offer, onRejected, ...ways }: Props) {
  const { user, message, product } = offer;
  const [isOpen, setOpen] = useState(false);
  useHeader({ title: trans('offerList.offerer.title', { name: user.name }) });
  // Carousel and Options take turns at the foot. Opening and closing both go through here, so that
  // fadePanels runs before the state change that swaps them.
  function show(isShown: boolean) {
    fadePanels();
    setOpen(isShown);
  }
  return (
    <Box types="grow white">
      <ScrollView>
        <UserResume
          user={user}
          picture={smallFaceOf(user)}
          image={photoOf(product)?.image.url}
          // Once the member has asked for the gift, the message is their own.
          message={isOffering(offer) ? message : undefined}
          messagePosition="topLeft"
          showHistory
          showRewards
        />
      </ScrollView>
      {isOpen ? (
        <Options offer={offer} onRejected={onRejected} onClose={() => show(false)} />
      ) : (
        <Carousel text={trans('offerList.offerer.options')} onPress={() => show(true)} {...ways} />
      )}
    </Box>
  );
}

/**
 * Decides two things: whether the message is shown as the other member's, and whether the gift can
 * still be asked for.
 */
const isOffering = ({ status }: ProductRequest) => status === 'offering';

/** What the member can do about an offer. */
function Options({
  offer,
  onRejected,
  onClose,
}: Pick<Props, 'offer' | 'onRejected'> & { onClose: () => void }) {
  const { id, user, chat, wishId = '', wish, seen, remainingDays } = offer;
  const gift = chat.subject.product;
  const dispatch = useDispatch();
  const { navigate, push } = useNavigation();
  const [send] = useCommand({ tells: true });
  const isOpen = isOffering(offer);

  // Runs when the reject screen submits. The result tells that screen how it went: false if the
  // command failed, with nothing else done, and true otherwise. Moving on and tracking come after
  // the command, so a failed rejection is neither left nor counted.
  async function reject(message: string, alreadyGiven: boolean) {
    if (!(await send(requests.reject(id, { message, wishId })))) return false;
    onRejected();
    trackEvent(wishProcess.discardOffer, { message });
    // If the offer carries no wish record, one with just the id stands in for it.
    if (alreadyGiven) dispatch(global.modalRequest(rejectedPage(wish ?? { id: wishId }, 'offer')));
    return true;
  }
  function discard() {
    trackEvent(wishProcess.clickDiscardOffer);
    navigate('RequestReject', { request: offer, offering: true, onSubmit: reject });
  }
  function openGift() {
    trackEvent(wishProcess.clickOfferDetails);
    push('Product', { product: gift });
  }
  // Closes the panel as well, so that the member finds the Carousel on coming back. An offer that
  // was seen before isn't marked again.
  function openChat() {
    trackEvent(wishProcess.clickOfferChat);
    navigate('Chat', { chatId: chat.id });
    onClose();
    if (!seen) dispatch(requests.seen(id));
  }
  // Opens the request form for the gift. The two product records are merged, and where both have a
  // field, the offer's own wins: { a: 1, b: 2 } with { b: 3 } gives { a: 1, b: 3 }.
  function take() {
    trackEvent(wishProcess.clickRequestOfferedGift);
    navigate('RequestProduct', {
      product: { ...gift, ...offer.product },
      isWish: true,
      // The form calls this with the id of the chat. OfferAccepted is imported when its dialog is
      // needed; name, chatId and wishId are the props it takes besides dismiss.
      onRequested(chatId) {
        trackEvent(wishProcess.requestOfferedGift);
        const { name } = user;
        const page = interactions.INTERACTION_OFFER_ACCEPTED(
          photoOf(gift)?.thumbnail.url,
          gift.name,
        );
        dispatch(
          global.modalRequest(
            filled(page, () => import('./OfferAccepted'), { name, chatId, wishId }),
          ),
        );
      },
    });
  }
  return (
    <Panel
      title={trans('offerList.offerer.noPoints')}
      text={isOpen ? daysLeft('offerList.offerer', remainingDays) : undefined}
      onClose={onClose}
      buttons={[
        { text: trans('offerList.offerer.discard'), onPress: discard },
        { text: trans('offerList.offerer.details'), onPress: openGift },
        isOpen
          ? { text: trans('offerList.offerer.request'), onPress: take, isMain: true }
          : { text: trans('offerList.offerer.chat'), onPress: openChat, isMain: true },
      ]}
    />
  );
}
