import { useState } from 'react';
import { Footer } from '../../components/basics/Footer';
import { fadePanels, Panel } from '../../components/basics/FootPanel';
import { RoundButton } from '../../components/basics/RoundButton';
import { Register } from '../../components/dialogs/Register';
import { analytics } from '../../core/analytics/analytics';
import type { Wish } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import { isMine } from './itemRules';

const { trackEvent, events } = analytics;
const { wishProcess } = events;

interface Props {
  wish: Wish;
}

/** The way to the offers for the member's own wish, or to an offer for somebody else's. */
export function WishFooter({ wish }: Props) {
  const me = useSelector(({ myProfile }) => myProfile.profile);
  return isMine(wish, me) ? <Offers wish={wish} /> : <Offer wish={wish} />;
}

function Offers({ wish }: Props) {
  const { navigate } = useNavigation();
  const { openForOffers, numOffers: count } = wish;
  if (!openForOffers || !count) return null;
  return (
    <Footer>
      <RoundButton
        types="stretch semibold pb0"
        text={trans('wish.numOffers', { count })}
        onPress={() => navigate('OffersList', { wish })}
      />
    </Footer>
  );
}

/** Asks which gift it shall be: one that stands already, or a new one. */
function Offer({ wish }: Props) {
  const { navigate, push } = useNavigation();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const [isChoosing, setChoosing] = useState(false);
  const [isRegisterOpen, setRegisterOpen] = useState(false);

  function show(isShown: boolean) {
    fadePanels();
    setChoosing(isShown);
  }
  function chooseGift() {
    setChoosing(false);
    trackEvent(wishProcess.clickOfferFromMyList);
    navigate('OfferFromMyList', { wish });
  }
  function publishGift() {
    setChoosing(false);
    trackEvent(wishProcess.clickOfferNewGift);
    push('PublishProductIndex', { wish, isPublishToWish: true });
  }
  if (isChoosing) {
    const [name = ''] = me?.name.split(' ') ?? [];
    return (
      <Panel
        title={trans('wish.request.goodAction', { name })}
        onClose={() => show(false)}
        buttons={[
          { text: trans('wish.request.oneOfYours'), onPress: chooseGift },
          { text: trans('wish.request.uploadNewOne'), onPress: publishGift, isMain: true },
        ]}
      />
    );
  }
  if (!wish.openForOffers) return null;
  return (
    <Footer>
      <RoundButton
        types="stretch semibold pb0"
        text={trans('wish.request.button')}
        onPress={() => (me?.anonymous ? setRegisterOpen(true) : show(true))}
      />
      <Register visible={isRegisterOpen} dismiss={() => setRegisterOpen(false)} />
    </Footer>
  );
}
