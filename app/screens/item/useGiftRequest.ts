import { useState } from 'react';
import { useQuestion } from '../../components/basics/useQuestion';
import { analytics } from '../../core/analytics/analytics';
import type { Question } from '../../core/dialogs/dialog';
import type { Product, UserProfile } from '../../core/records';
import { type TextKey, trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { modalCatalogue } from '../../state/dialogs/questions';
import { useSelector } from '../../state/hooks';
import { obstacleOf, type Warning } from './giftRules';

const { trackEvent, events } = analytics;

/** Asks the member to think again. */
const questionOf = ({ title, text, goOn, stop }: Warning, name: string): Question => ({
  title: title && trans(title),
  text: trans(text as TextKey, { name }),
  okText: trans(goOn),
  ...(stop ? { secondary: true, cancelText: trans(stop) } : { hideCancel: true }),
});

/** What the button does that asks for a gift, and whether a guest has to sign up first. */
export function useGiftRequest(gift: Product) {
  const ask = useQuestion();
  const { navigate } = useNavigation();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const [isRegisterOpen, setRegisterOpen] = useState(false);

  /** Whether nothing stands in the way, or the member goes on all the same. */
  async function isReady(member: UserProfile) {
    const obstacle = obstacleOf(gift, member);
    if (!obstacle) return true;
    const { name, event, warning } = obstacle;
    if (event) trackEvent(event);
    if (warning) return ask(questionOf(warning, gift.user.name));
    if (name === 'anonymous') setRegisterOpen(true);
    else ask(modalCatalogue.USER_CANT_REQUEST);
    return false;
  }
  async function request() {
    if (!me || !(await isReady(me))) return;
    trackEvent(events.giftProcess.clickRequestGift);
    navigate('RequestProduct', { product: gift });
  }
  return { request, register: { visible: isRegisterOpen, dismiss: () => setRegisterOpen(false) } };
}
