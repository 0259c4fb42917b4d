import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { analytics } from '../../core/analytics/analytics';
import type { Confirmation } from '../../core/dialogs/dialog';
import global from '../../core/global';
import type { Product } from '../../core/records';
import { type TextKey, trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { modalCatalogue } from '../../state/dialogs/questions';
import { useSelector } from '../../state/hooks';
import { obstacleOf, type Warning } from './giftRules';

const { trackEvent, events } = analytics;

/** Asks the member to think again. */
const questionOf = (
  { title, text, goOn, stop }: Warning,
  name: string,
  action: () => void,
): Confirmation => ({
  title: title && trans(title),
  text: trans(text as TextKey, { name }),
  okText: trans(goOn),
  action,
  ...(stop ? { secondary: true, cancelText: trans(stop) } : { hideCancel: true }),
});

/** What the button does that asks for a gift, and whether a guest has to sign up first. */
export function useGiftRequest(gift: Product) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const [isRegisterOpen, setRegisterOpen] = useState(false);

  function goOn() {
    trackEvent(events.giftProcess.clickRequestGift);
    navigate('RequestProduct', { product: gift });
  }
  function request() {
    if (!me) return;
    const obstacle = obstacleOf(gift, me);
    if (!obstacle) return goOn();
    const { event, warning } = obstacle;
    if (event) trackEvent(event);
    if (obstacle.name === 'anonymous') return setRegisterOpen(true);
    const question = warning
      ? questionOf(warning, gift.user.name, goOn)
      : modalCatalogue.USER_CANT_REQUEST;
    dispatch(global.modalRequest(question));
  }
  return { request, register: { visible: isRegisterOpen, dismiss: () => setRegisterOpen(false) } };
}
